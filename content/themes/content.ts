import type { BuildInput, EntityContent, PackKind, TableRow, TableRows } from "../pipeline/types";
import { buildChapterNotes, chapterNoteRows } from "./chapter-notes";
import { chapterStudyRows } from "./chapter-studies";
import { findRelatedThemes } from "./related";
import type { Theme } from "./theme-index";
import {
  relatedThemeRows,
  themeDetailRows,
  themeEntryRows,
  themePassageRows,
} from "./theme-tables";
import { chapterThemeRows, findVerseThemes, verseThemeRows } from "./verse-themes";

const OUR_TEXTS = "selvandrine";

/** Themes with their verses and chapters, a study of every chapter, and the text's own notes. */
export function buildThemeTables(
  { bible }: BuildInput,
  entities: EntityContent,
  themes: readonly Theme[],
): readonly TableRows[] {
  const related = findRelatedThemes(themes);
  const byVerse = findVerseThemes(themes);
  const notes = buildChapterNotes(bible);
  return [
    table("core", "theme_entries", [OUR_TEXTS], themeEntryRows(themes, related)),
    table("core", "chapter_theme_refs", [OUR_TEXTS], chapterThemeRows(bible, themes, byVerse)),
    table(
      "core",
      "chapter_study_payloads",
      [bible.sourceId, "theographic", OUR_TEXTS],
      chapterStudyRows(bible, entities, notes),
    ),
    table("study", "theme_detail_entries", [OUR_TEXTS], themeDetailRows(themes)),
    table("study", "theme_related_refs", [OUR_TEXTS], relatedThemeRows(related)),
    table("study", "theme_passage_refs", [OUR_TEXTS], themePassageRows(themes)),
    table("study", "verse_theme_refs", [OUR_TEXTS], verseThemeRows(bible, byVerse)),
    table("study", "resource_entries", [bible.sourceId], chapterNoteRows(bible, notes)),
  ];
}

function table(
  pack: PackKind,
  name: string,
  sourceIds: readonly string[],
  rows: Iterable<TableRow>,
): TableRows {
  return { pack, table: name, sourceIds, rows };
}
