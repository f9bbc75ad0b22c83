import type { BuildInput, PackKind, TableRow, TableRows } from "../pipeline/types";
import { findRelatedThemes } from "./related";
import { THEME_SOURCES } from "./theme-articles";
import type { Theme } from "./theme-index";
import {
  relatedThemeRows,
  themeDetailRows,
  themeEntryRows,
  themePassageRows,
} from "./theme-tables";
import { chapterThemeRows, findVerseThemes, verseThemeRows } from "./verse-themes";

/** Themes with their verses and chapters. */
export function buildThemeTables(
  input: BuildInput,
  themes: readonly Theme[],
): readonly TableRows[] {
  const { bible } = input;
  const byVerse = findVerseThemes(themes);
  const related = findRelatedThemes(themes, byVerse);
  const origins = new Set(themes.flatMap(({ articles }) => articles.map(({ origin }) => origin)));
  const sourceIds = Array.from(origins, (origin) => THEME_SOURCES[origin].id);
  const table = (pack: PackKind, name: string, rows: Iterable<TableRow>): TableRows => ({
    pack,
    table: name,
    sourceIds,
    rows,
  });
  return [
    table("core", "theme_entries", themeEntryRows(themes, related)),
    table("core", "chapter_theme_refs", chapterThemeRows(input, themes, byVerse)),
    table("study", "theme_detail_entries", themeDetailRows(themes)),
    table("study", "theme_related_refs", relatedThemeRows(related)),
    table("study", "theme_passage_refs", themePassageRows(themes)),
    table("study", "verse_theme_refs", verseThemeRows(bible, byVerse)),
  ];
}
