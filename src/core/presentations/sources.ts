import type { BookOverviewSourceAttribution } from "../../contracts/book-overview";
import { getResourceSourceLabel } from "./resources";

/** The first row that fits names a source. */
const LABELS = [
  ["articleTitle", "Generated section headings", "Generated Section Headings"],
  ["source", "ai", "Editorial synthesis"],
  ["resourceCode", "TyndaleStudyNotes", "Aquifer Study Notes"],
  ["resourceCode", "TyndaleStudyNotesThemes", "Aquifer Study Notes"],
  ["resourceCode", "TyndaleStudyNotesBookIntros", "Aquifer Book Intros"],
  ["resourceCode", "TyndaleStudyNotesProfiles", "Aquifer Profiles"],
  ["resourceCode", "TyndaleBibleDictionary", "Aquifer Dictionary"],
  ["source", "theographic", "Theographic"],
  ["source", "acai", "ACAI"],
  ["source", "mhc", "Matthew Henry"],
  ["source", "usfm", "USFM Headings"],
  ["source", "sil", "SIL Pericopes"],
] as const;

/** What a chapter's study or a theme calls one of its sources. */
export function formatSourceLabel(attribution: BookOverviewSourceAttribution): string {
  const { resourceCode, source } = attribution;
  const known = LABELS.find(([field, value]) => attribution[field] === value);
  return known?.[2] ?? (resourceCode ? getResourceSourceLabel({ resourceCode }) : source);
}
