/** One or two sentences on every chapter, by the name of its book. */
export type ChapterTexts = Readonly<Record<string, Readonly<Record<number, string>>>>;
