import { BibleChapterScreen } from "../../../../../reader/plain-chapter/chapter-screen";

export default BibleChapterScreen;
