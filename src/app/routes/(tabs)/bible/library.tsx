import { BibleLibraryScreen } from "../../../../reader/books/books-screen";

export default BibleLibraryScreen;
