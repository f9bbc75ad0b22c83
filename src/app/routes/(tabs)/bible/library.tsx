import { BibleLibraryScreen } from "../../../../reader/plain-chapter/library-screen";

export default BibleLibraryScreen;
