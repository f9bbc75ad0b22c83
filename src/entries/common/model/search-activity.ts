import { hrefToAppUrl } from "../../../storage/links/app-links";
import type { SearchActivityDescriptor } from "../../../storage/system-search/service";

interface EntryDescription {
  readonly href: string;
  readonly title: string;
  readonly description: string;
  readonly keywords: readonly (string | null | undefined)[];
}

const MOST_KEYWORDS = 12;

/** What an entry screen offers to the phone's search. */
export function buildEntrySearchActivity(entry: EntryDescription): SearchActivityDescriptor {
  const { title, description } = entry;
  const url = hrefToAppUrl(entry.href);
  const keywords = entry.keywords.flatMap((word) => word?.trim() || []).slice(0, MOST_KEYWORDS);
  return { uniqueIdentifier: url, url, title, description, keywords };
}
