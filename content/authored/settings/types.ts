import type { ChapterTable } from "../chapter-table";

/**
 * A chapter, or several in a row, and where it happens: the chief place first, four at most. A
 * prophecy stands at the place that all of it speaks of, a letter's first chapter where its readers
 * live. What a chapter only names is no setting, and most songs and letters have none. Ids go without
 * "place:".
 */
export type SettingTable = ChapterTable;
