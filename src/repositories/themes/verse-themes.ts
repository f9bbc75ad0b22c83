import type { ThemeEntry } from "../../contracts/theme";
import { bookNameToOsis } from "../../core/books";
import type { Database } from "../../platform/sqlite/types";
import { createConnectionCache } from "../connection-cache";
import { afterCoreAndStudy, getReadyCoreDatabase, readStudyPack } from "../pack-reads";
import { resolveThemeEntriesSync } from "./theme-entries";
import { MISSING_THEME_TABLES } from "./theme-study";

export interface VerseThemeMatch {
  readonly entry: ThemeEntry;
  /** The section of the theme's article that the verse belongs to; older packs do not tell. */
  readonly sectionPath: string | null;
}

interface VerseThemeRow {
  readonly theme_id: string;
  readonly section_path: string | null;
}

const knowledgeOf = createConnectionCache((): { hasSectionPath?: boolean } => ({}));

export function getVerseThemesSync(
  book: string,
  chapter: number,
  verse: number,
  limit = 6,
): VerseThemeMatch[] {
  if (!getReadyCoreDatabase()) return [];
  const rows = readStudyPack<readonly VerseThemeRow[]>(
    (study) =>
      study.allSync(
        `SELECT theme_id, ${hasSectionPath(study) ? "section_path" : "NULL AS section_path"}
        FROM verse_theme_refs WHERE book_osis = ? AND chapter = ? AND verse = ?
        ORDER BY order_index LIMIT ?`,
        [bookNameToOsis(book), chapter, verse, limit],
      ),
    [],
    MISSING_THEME_TABLES,
  );
  const entries = new Map(
    resolveThemeEntriesSync(rows.map((row) => row.theme_id)).map((entry) => [entry.id, entry]),
  );
  return rows.flatMap(({ theme_id, section_path }) => {
    const entry = entries.get(theme_id);
    return entry ? [{ entry, sectionPath: section_path }] : [];
  });
}

export const getVerseThemes = afterCoreAndStudy(getVerseThemesSync);

function hasSectionPath(study: Database): boolean {
  const knowledge = knowledgeOf(study);
  knowledge.hasSectionPath ??= probeSectionPath(study);
  return knowledge.hasSectionPath;
}

function probeSectionPath(study: Database): boolean {
  try {
    return study
      .allSync<{ name: string }>("PRAGMA table_info(verse_theme_refs)")
      .some(({ name }) => name === "section_path");
  } catch {
    return false;
  }
}
