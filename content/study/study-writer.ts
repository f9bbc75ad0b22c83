import { writeFileSync } from "node:fs";
import { gzipSync } from "node:zlib";
import { toChapterStudies, type VerseStudies } from "../../src/repositories/contexts/studies-ahead";
import { getChapterContexts } from "../../src/repositories/contexts/verse-contexts";
import { chapterFileName } from "../../src/repositories/scripture/chapter-files";
import { getScriptureChapter } from "../../src/repositories/scripture/scripture-repository";
import { openBuiltLibrary, placeOfBuilt } from "../../src/repositories/testing/built-library";
import { getVerseThemesSync, THEMES_PER_PANEL } from "../../src/repositories/themes/verse-themes";
import {
  getCoreContentSQLiteDatabase,
  getStudyContentSQLiteDatabaseOrNull,
} from "../../src/storage/databases/registry";

/** Writes the files of these chapters, which are numbered from 0. */
const [, , ending = "", first = 0, count = 0] = process.argv;

// The app logs how long each read took.
console.log = () => {};
await openBuiltLibrary(ending);
const core = getCoreContentSQLiteDatabase();
// Neighbouring chapters read the same pages, and each would be decompressed again.
for (const pack of [core, getStudyContentSQLiteDatabaseOrNull()]) {
  pack?.execSync("PRAGMA cache_size = -30000");
}
const chapters = core.allSync<{ book_osis: string; chapter: number }>(
  "SELECT book_osis, chapter FROM chapter_payloads ORDER BY rowid LIMIT ? OFFSET ?",
  [Number(count), Number(first)],
);
for (const { book_osis, chapter } of chapters) {
  const { book, verses } = await getScriptureChapter(book_osis, chapter);
  const words = await getChapterContexts("lexicon", book, chapter);
  const references = await getChapterContexts("crossRef", book, chapter);
  const entries = await getChapterContexts("dictionary", book, chapter);
  const studies = verses.map(({ verse }): [number, VerseStudies] => [
    verse,
    {
      lexicon: words.byVerse[verse] ?? [],
      crossRef: references.byVerse[verse] ?? [],
      dictionary: entries.byVerse[verse] ?? [],
      themes: getVerseThemesSync(book, chapter, verse, THEMES_PER_PANEL),
    },
  ]);
  const content = gzipSync(JSON.stringify(toChapterStudies(book, chapter, studies)));
  const name = `chapters/${chapterFileName(book, chapter)}.studies${ending}`;
  writeFileSync(placeOfBuilt(name), content);
}
