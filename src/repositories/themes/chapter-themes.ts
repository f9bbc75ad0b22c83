import type { ThemeEntry } from "../../contracts/theme";
import { bookNameToOsis } from "../../core/books";
import type { Database } from "../../platform/sqlite/types";
import { getReadyCoreDatabase, listAfterCore } from "../pack-reads";
import { resolveThemeEntriesSync } from "./theme-entries";

interface ChapterOfHistory {
  readonly bookOsis: string;
  readonly chapter: number;
}

interface ChapterThemeRow {
  readonly theme_id: string;
  readonly score: number;
  readonly order_index: number;
}

const THEMES_PER_CHAPTER = 8;
const HISTORY_CHAPTERS = 16;

/** Null while the library is not ready. */
export function getChapterThemesSync(
  book: string,
  chapter: number,
  limit = THEMES_PER_CHAPTER,
): ThemeEntry[] | null {
  const core = getReadyCoreDatabase();
  if (!core) return null;
  const rows = readChapterThemes(core, bookNameToOsis(book), chapter, limit);
  return resolveThemeEntriesSync(rows.map((row) => row.theme_id));
}

/** The themes that several of the chapters share. Null while the library is not ready. */
export function getRecurringThemesForHistorySync(
  history: readonly ChapterOfHistory[],
  limit = THEMES_PER_CHAPTER,
): ThemeEntry[] | null {
  const core = getReadyCoreDatabase();
  if (!core) return null;
  const chapters = listDistinctChapters(history);
  const themes = new Map<string, { chapters: number; score: number; firstPlace: number }>();
  for (const { bookOsis, chapter } of chapters) {
    const met = new Set<string>();
    for (const row of readChapterThemes(core, bookOsis, chapter, THEMES_PER_CHAPTER)) {
      const theme = themes.get(row.theme_id);
      themes.set(row.theme_id, {
        chapters: (theme?.chapters ?? 0) + (met.has(row.theme_id) ? 0 : 1),
        score: (theme?.score ?? 0) + row.score,
        firstPlace: Math.min(theme?.firstPlace ?? row.order_index, row.order_index),
      });
      met.add(row.theme_id);
    }
  }
  const neededChapters = Math.min(2, chapters.length);
  const recurring = [...themes]
    .filter(([, theme]) => theme.chapters >= neededChapters)
    .sort(
      ([, a], [, b]) => b.chapters - a.chapters || b.score - a.score || a.firstPlace - b.firstPlace,
    );
  return resolveThemeEntriesSync(recurring.slice(0, limit).map(([themeId]) => themeId));
}

export const getChapterThemes = listAfterCore(getChapterThemesSync);

/** The first ones, whether a book is given by its name or by its id. */
function listDistinctChapters(history: readonly ChapterOfHistory[]): ChapterOfHistory[] {
  const chapters = new Map<string, ChapterOfHistory>();
  for (const { bookOsis: book, chapter } of history) {
    if (!book || !(chapter > 0)) continue;
    const bookOsis = bookNameToOsis(book);
    const key = `${bookOsis}:${chapter}`;
    if (!chapters.has(key)) chapters.set(key, { bookOsis, chapter });
  }
  return [...chapters.values()].slice(0, HISTORY_CHAPTERS);
}

function readChapterThemes(
  core: Database,
  bookOsis: string,
  chapter: number,
  limit: number,
): ChapterThemeRow[] {
  return core.allSync<ChapterThemeRow>(
    `SELECT theme_id, score, order_index FROM chapter_theme_refs
    WHERE book_osis = ? AND chapter = ? ORDER BY order_index LIMIT ?`,
    [bookOsis, chapter, limit],
  );
}
