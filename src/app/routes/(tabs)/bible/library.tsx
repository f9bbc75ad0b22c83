import { BibleLibraryScreen } from "../../../../reader/library/library-screen";

export default BibleLibraryScreen;
