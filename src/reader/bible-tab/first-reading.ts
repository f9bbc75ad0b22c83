import type { ChapterLocation } from "../../core/books";

/** Where someone begins who has read nothing here yet. */
export const FIRST_READING: ChapterLocation = { book: "John", chapter: 3 };
