import type { ThemeDetailEntry, ThemeEntry } from "../../src/contracts/theme";
import { escapeHtml } from "../../src/core/builders/commentary-html";
import { linkPassage, paragraph } from "../authored/html";
import { BEST_KNOWN_THEMES } from "../authored/themes";
import type { TableRow } from "../pipeline/types";
import { chapterOf, TRANSLATION_ID, toSortTitle } from "../tables/rows";
import type { RelatedTheme } from "./related";
import type { Theme, ThemePassage } from "./theme-index";

const OUR_TEXTS = "Selvandrine";
const MAX_FEATURED = 4;
/** Above what any other theme can reach. */
const BEST_KNOWN_SCORE = 1000;

type RelatedThemes = ReadonlyMap<Theme, readonly RelatedTheme[]>;

export function* themeEntryRows(
  themes: readonly Theme[],
  related: RelatedThemes,
): Generator<TableRow> {
  for (const theme of themes) {
    const { id, text, passages } = theme;
    const verses = new Set(passages.flatMap((passage) => passage.verses));
    const chapters = new Set([...verses].map(chapterOf));
    const place = BEST_KNOWN_THEMES.indexOf(text.slug);
    const discoveryScore = place < 0 ? verses.size : BEST_KNOWN_SCORE - place;
    const entry: ThemeEntry = {
      id,
      slug: text.slug,
      title: text.title,
      displayTitle: text.title,
      summary: text.summary,
      sourceKinds: ["study_note_theme"],
      leadSource: {
        articleId: text.slug,
        resourceCode: OUR_TEXTS,
        kind: "study_note_theme",
        title: text.title,
      },
      sourceLookupKeys: [`selvandrine:reference:${text.slug}`],
      featuredPassages: spread(passages, MAX_FEATURED).map((passage) => passage.featured),
      stats: {
        passageCount: passages.length,
        chapterCount: chapters.size,
        relatedThemeCount: related.get(theme)?.length ?? 0,
        verseCountEstimate: verses.size,
      },
      discoveryScore,
      uiKind: "study_note_only",
    };
    yield {
      theme_id: id,
      slug: text.slug,
      sort_title: toSortTitle(text.title),
      discovery_score: discoveryScore,
      payload_json: JSON.stringify(entry),
    };
  }
}

export function* themeDetailRows(themes: readonly Theme[]): Generator<TableRow> {
  for (const { id, text, passages } of themes) {
    const items = passages.map(
      ({ passage, note }) => `<li>${linkPassage(passage)}: ${escapeHtml(note)}</li>`,
    );
    const books = new Map<string, number>();
    for (const { passage } of passages) {
      books.set(passage.bookOsis, (books.get(passage.bookOsis) ?? 0) + 1);
    }
    const detail: ThemeDetailEntry = {
      themeId: id,
      leadText: text.summary,
      leadHtml: `${paragraph(text.summary)}<ul>${items.join("")}</ul>`,
      sourceAttribution: [{ source: OUR_TEXTS, articleTitle: text.title }],
      featuredPassages: spread(passages, MAX_FEATURED).map((passage) => passage.featured),
      bookCoverage: [...books].map(([bookOsis, count]) => ({ bookOsis, count })),
    };
    yield { theme_id: id, payload_json: JSON.stringify(detail) };
  }
}

export function* relatedThemeRows(related: RelatedThemes): Generator<TableRow> {
  for (const [theme, others] of related) {
    for (const [index, { theme: other, type, weight }] of others.entries()) {
      yield {
        id: `${theme.text.slug}>${other.text.slug}`,
        theme_id: theme.id,
        related_theme_id: other.id,
        relationship_type: type,
        weight,
        order_index: index,
      };
    }
  }
}

export function* themePassageRows(themes: readonly Theme[]): Generator<TableRow> {
  for (const { id, text, passages } of themes) {
    for (const [index, { passage, featured }] of passages.entries()) {
      yield {
        id: `${text.slug}:${index}`,
        translation_id: TRANSLATION_ID,
        theme_id: id,
        book_osis: passage.bookOsis,
        book_num: passage.bookNum,
        chapter_start: passage.chapterStart,
        verse_start: passage.verseStart,
        chapter_end: passage.chapterEnd,
        verse_end: passage.verseEnd,
        osis_start: featured.osisStart,
        osis_end: featured.osisEnd,
        source_article_id: text.slug,
        source_kind: "study_note_theme",
        order_index: index,
      };
    }
  }
}

/** Some of the passages, from the first to the last, so that both Testaments are heard. */
function spread(passages: readonly ThemePassage[], count: number): ThemePassage[] {
  if (passages.length <= count) return [...passages];
  const step = (passages.length - 1) / (count - 1);
  return Array.from({ length: count }, (_, index) => passages[Math.round(index * step)]).filter(
    (passage) => passage !== undefined,
  );
}
