import type { CrossReference } from "../../src/contracts/study-contexts";
import { buildCrossRefContextPayload } from "../../src/core/builders/cross-references";
import type { VerseCrossRefRow } from "../../src/core/builders/source-rows";
import { formatOsisReference } from "../../src/core/references/osis";
import { truncateText } from "../../src/core/text";
import type { Bible, TableRow, TableRows } from "../pipeline/types";
import type { VerseWords } from "../words/verse-words";
import { chapterKey, verseId } from "./rows";
import { findSharedWords } from "./shared-words";

/** The id under which readers are told that the publisher gives a reference. */
const PUBLISHER = "usfm";
/** Readers are shown any other source as it is written here. */
const SHARED_WORDS = "Shared rare words";
const LONGEST_TEXT = 320;

export interface CrossReferences {
  readonly table: TableRows;
  /** By OSIS verse. */
  readonly counts: ReadonlyMap<string, number>;
}

export function buildCrossReferences(
  bible: Bible,
  words: ReadonlyMap<string, VerseWords>,
): CrossReferences {
  const passages = createPassageReader(bible);
  const references = collectReferences(bible, words, passages);
  const counts = new Map<string, number>();
  const rows: TableRow[] = [];
  for (const book of bible.books) {
    for (const { chapter, verses } of book.chapters) {
      const verseRefs = verses.flatMap((verse) => references.get(verse.osis) ?? []);
      const payload = buildCrossRefContextPayload({
        verses: verses.map((verse) => ({
          id: verseId(verse.osis),
          verse: verse.verse,
          textPlain: verse.text,
        })),
        headings: [],
        footnotes: [],
        sectionRefs: [],
        footnoteRefs: [],
        verseRefs,
        osisTextMap: new Map(
          verseRefs.map((ref) => [ref.targetOsis, passages.textOf(ref.targetOsis)]),
        ),
      });
      const lists = Object.entries<readonly CrossReference[]>(payload.byVerse);
      for (const [verse, items] of lists)
        counts.set(`${book.osis}.${chapter}.${verse}`, items.length);
      rows.push({
        ...chapterKey(book, chapter),
        verse_count: verses.length,
        item_count: lists.reduce((sum, [, items]) => sum + items.length, 0),
        payload_json: JSON.stringify(payload),
      });
    }
  }
  const table: TableRows = {
    pack: "study",
    table: "crossref_payloads",
    sourceIds: [bible.sourceId, "usfm", "strongs"],
    rows,
  };
  return { table, counts };
}

/** References by OSIS verse. Each comes with its label, since a range may cross chapters. */
function collectReferences(
  bible: Bible,
  words: ReadonlyMap<string, VerseWords>,
  passages: PassageReader,
): ReadonlyMap<string, readonly VerseCrossRefRow[]> {
  const references = new Map<string, VerseCrossRefRow[]>();
  const add = (from: string, target: string, source: string, anchorPhrase: string | null) => {
    const [start = ""] = from.split("-");
    if (!passages.has(start) || !passages.has(target) || start === target) return;
    const ofVerse = references.get(start) ?? [];
    references.set(start, ofVerse);
    ofVerse.push({
      verseId: verseId(start),
      targetOsis: target,
      targetDisplay: formatOsisReference(target),
      source,
      ...(anchorPhrase === null ? {} : { anchorPhrase }),
    });
  };

  for (const book of bible.books) {
    for (const { verses } of book.chapters) {
      verses.forEach((verse, index) => {
        for (const { parallels } of verse.headings) {
          const next = verses.findIndex((other, at) => at > index && other.headings.length > 0);
          const last = verses.at(next < 0 ? -1 : next - 1) ?? verse;
          const section = last === verse ? verse.osis : `${verse.osis}-${last.osis}`;
          for (const target of parallels) {
            add(verse.osis, target, PUBLISHER, null);
            add(target, section, PUBLISHER, null);
          }
        }
        for (const { targets, anchorPhrase } of verse.footnotes) {
          for (const target of targets) {
            add(verse.osis, target, PUBLISHER, anchorPhrase);
            add(target, verse.osis, PUBLISHER, null);
          }
        }
      });
    }
  }
  for (const [osis, links] of findSharedWords(words)) {
    for (const { target, surface } of links) add(osis, target, SHARED_WORDS, surface);
  }
  return references;
}

interface PassageReader {
  /** Whether both ends of the range exist. */
  has(range: string): boolean;
  textOf(range: string): string;
}

function createPassageReader(bible: Bible): PassageReader {
  const verses = [...bible.verses.values()];
  const places = new Map(verses.map((verse, place) => [verse.osis, place]));
  const endsOf = (range: string) => {
    const [start = "", end = start] = range.split("-");
    return [places.get(start), places.get(end)] as const;
  };
  return {
    has: (range) => endsOf(range).every((place) => place !== undefined),
    textOf(range) {
      const [start = 0, end = start] = endsOf(range);
      // More verses than this can't show: the text is cut.
      const shown = verses.slice(start, Math.min(end + 1, start + 12));
      return truncateText(shown.map((verse) => verse.text).join(" "), LONGEST_TEXT);
    },
  };
}
