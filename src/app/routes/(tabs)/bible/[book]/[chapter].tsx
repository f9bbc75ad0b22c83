import { BibleChapterScreen } from "../../../../../reader/chapter/chapter-screen";

export default BibleChapterScreen;
