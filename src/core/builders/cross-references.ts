import type { CrossRefContextResponse, CrossReference } from "../../contracts/study-contexts";
import { filledFields } from "../fields";
import { formatOsisReference } from "../references/osis";
import { compareText } from "../text";
import { type ByVerse, toVerseRecord } from "./by-verse";
import type {
  FootnoteCrossRefRow,
  SectionCrossRefRow,
  SourceFootnoteRow,
  SourceHeadingRow,
  SourceVerseRow,
  VerseCrossRefRow,
} from "./source-rows";

interface CrossReferencesInput {
  readonly verses: readonly SourceVerseRow[];
  readonly headings: readonly SourceHeadingRow[];
  readonly footnotes: readonly SourceFootnoteRow[];
  readonly sectionRefs: readonly SectionCrossRefRow[];
  readonly footnoteRefs: readonly FootnoteCrossRefRow[];
  readonly verseRefs?: readonly VerseCrossRefRow[];
  /** The words of a passage by its OSIS text. */
  readonly osisTextMap: ReadonlyMap<string, string>;
}

const PHRASE_REFERENCE_SOURCE_ID = "bsb_phrase_crossrefs";

const SOURCE_RANKS: ReadonlyMap<string | undefined, number> = new Map([
  ["usfm", 0],
  [PHRASE_REFERENCE_SOURCE_ID, 1],
]);

interface RankedReference {
  readonly item: CrossReference;
  readonly rank: number;
  readonly order: number;
}

export function buildCrossRefContextPayload(input: CrossReferencesInput): CrossRefContextResponse {
  return { type: "crossRef", byVerse: buildCrossRefsByVerse(input) };
}

/** The publisher's own references rank first, then those anchored to phrases of the text. */
export function crossReferenceSourceRank(source: string | undefined): number {
  return SOURCE_RANKS.get(source) ?? 99;
}

/** Cross references by verse, the publisher's own first, each target once. */
export function buildCrossRefsByVerse(input: CrossReferencesInput): ByVerse<CrossReference[]> {
  const byVerse = new Map<number, Map<string, RankedReference>>();
  let order = 0;
  for (const { verse, row } of listCandidates(input)) {
    const source = row.source || PHRASE_REFERENCE_SOURCE_ID;
    const rank = crossReferenceSourceRank(source);
    const references = byVerse.get(verse) ?? new Map<string, RankedReference>();
    byVerse.set(verse, references);
    const held = references.get(row.targetOsis);
    if (!held || rank < held.rank) {
      const item: CrossReference = {
        ref: row.targetDisplay || formatOsisReference(row.targetOsis),
        text: input.osisTextMap.get(row.targetOsis) ?? "",
        source,
        ...filledFields({ anchorPhrase: row.anchorPhrase }),
        targetOsis: row.targetOsis,
      };
      references.set(row.targetOsis, { item, rank, order });
    }
    order += 1;
  }
  return toVerseRecord(
    [...byVerse].map(([verse, references]) => [verse, sortReferences(references)] as const),
  );
}

type Candidate = Omit<VerseCrossRefRow, "verseId">;

function* listCandidates(
  input: CrossReferencesInput,
): Generator<{ readonly verse: number; readonly row: Candidate }> {
  const verses = new Map(input.verses.map((row) => [row.id, row.verse]));
  const headingVerses = new Map(input.headings.map((row) => [row.id, row.firstVerseId]));
  const footnoteVerses = new Map(input.footnotes.map((row) => [row.id, row.verseId]));
  const offered: readonly (readonly [string | undefined, Candidate])[] = [
    ...input.sectionRefs.map(
      ({ sectionHeadingId, targetOsis }) =>
        [headingVerses.get(sectionHeadingId), { targetOsis, source: "usfm" }] as const,
    ),
    ...input.footnoteRefs.map(
      ({ footnoteId, targetOsis }) =>
        [footnoteVerses.get(footnoteId), { targetOsis, source: "usfm" }] as const,
    ),
    ...(input.verseRefs ?? []).map((row) => [row.verseId, row] as const),
  ];
  for (const [verseId, row] of offered) {
    const verse = verseId === undefined ? undefined : verses.get(verseId);
    if (verse !== undefined) yield { verse, row };
  }
}

function sortReferences(references: ReadonlyMap<string, RankedReference>): CrossReference[] {
  return [...references.values()]
    .sort((a, b) => a.rank - b.rank || a.order - b.order || compareText(a.item.ref, b.item.ref))
    .map(({ item }) => item);
}
