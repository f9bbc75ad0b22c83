import type { BookOverviewSourceAttribution } from "../../contracts/book-overview";
import { joinMetaLine } from "../../core/text";

interface Attributed {
  readonly sourceAttribution: readonly BookOverviewSourceAttribution[];
}

/** The first row that fits names a source. */
const LABELS = [
  ["articleTitle", "Generated section headings", "Generated Section Headings"],
  ["source", "ai", "Editorial synthesis"],
  ["resourceCode", "TyndaleStudyNotes", "Aquifer Study Notes"],
  ["resourceCode", "TyndaleStudyNotesBookIntros", "Aquifer Book Intros"],
  ["resourceCode", "TyndaleStudyNotesProfiles", "Aquifer Profiles"],
  ["resourceCode", "TyndaleBibleDictionary", "Aquifer Dictionary"],
  ["source", "theographic", "Theographic"],
  ["source", "acai", "ACAI"],
  ["source", "mhc", "Matthew Henry"],
  ["source", "usfm", "USFM Headings"],
  ["source", "sil", "SIL Pericopes"],
] as const;

/** Each source once, the chapter's before the book's. */
export function getSourcesText(chapter: Attributed | null, book: Attributed | null): string {
  const sources = [chapter, book].flatMap((record) => record?.sourceAttribution ?? []);
  return joinMetaLine([...new Set(sources.map(formatSourceLabel))]);
}

function formatSourceLabel(attribution: BookOverviewSourceAttribution): string {
  const known = LABELS.find(([field, value]) => attribution[field] === value);
  return known?.[2] ?? (attribution.resourceCode || attribution.source);
}
