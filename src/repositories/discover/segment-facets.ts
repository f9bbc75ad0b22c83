import type { SearchSegment } from "./search";

interface DiscoverFacet {
  readonly key: string;
  readonly label: string;
}

interface ResourceDivisionFacet extends DiscoverFacet {
  readonly testament: "old" | "new";
  /** How a sentence about the chosen filter names the division. */
  readonly phrase: string;
}

interface ResourceDivisionGroup {
  readonly title: string;
  readonly options: readonly ResourceDivisionFacet[];
}

export const SEARCH_SEGMENTS: readonly SearchSegment[] = [
  "all",
  "themes",
  "words",
  "dictionary",
  "resources",
];

const SEGMENT_LABELS: ReadonlyMap<string, string> = new Map([
  ["all", "All"],
  ["themes", "Themes"],
  ["words", "Words"],
  ["dictionary", "Dictionary"],
  ["resources", "Resources"],
]);

export const LEXICON_LANGUAGE_FACETS: readonly DiscoverFacet[] = [
  { key: "hebrew", label: "Hebrew" },
  { key: "greek", label: "Greek" },
];

export const RESOURCE_TESTAMENT_FACETS: readonly DiscoverFacet[] = [
  { key: "old", label: "Old Testament" },
  { key: "new", label: "New Testament" },
];

export const RESOURCE_COLLECTION_FACETS: readonly DiscoverFacet[] = [
  { key: "study_note", label: "Study notes" },
  { key: "commentary", label: "Commentary" },
  { key: "book_intro", label: "Book guides" },
];

export const RESOURCE_DIVISION_FACETS: readonly ResourceDivisionFacet[] = [
  { key: "law", label: "Law", testament: "old", phrase: "the Law" },
  { key: "history", label: "History", testament: "old", phrase: "the history books" },
  { key: "poetry", label: "Poetry", testament: "old", phrase: "the books of poetry" },
  { key: "prophets", label: "Prophets", testament: "old", phrase: "the Prophets" },
  { key: "gospels", label: "Gospels", testament: "new", phrase: "the Gospels" },
  { key: "acts", label: "Acts", testament: "new", phrase: "Acts" },
  { key: "paul", label: "Paul’s letters", testament: "new", phrase: "Paul’s letters" },
  { key: "letters", label: "General letters", testament: "new", phrase: "the general letters" },
  { key: "revelation", label: "Revelation", testament: "new", phrase: "Revelation" },
];

/** The sections of a single chosen testament. */
export function getResourceDivisionGroup(
  testaments: readonly string[],
): ResourceDivisionGroup | null {
  const options = RESOURCE_DIVISION_FACETS.filter(({ testament }) => testament === testaments[0]);
  return testaments.length === 1 && options.length > 0 ? { title: "Section", options } : null;
}

export function isSearchSegment(text: string | null): text is SearchSegment {
  return SEARCH_SEGMENTS.some((segment) => segment === text);
}

export function getSearchSegmentLabel(segment: SearchSegment): string {
  return SEGMENT_LABELS.get(segment) ?? segment;
}

export function requiresStudySearchSegment(segment: SearchSegment): boolean {
  return segment !== "themes" && segment !== "all";
}
