import {
  applyListLimit,
  type BrowseSortOrder,
  type EventBrowseItem,
  type EventSortOrder,
  type PersonBrowseItem,
  type PlaceBrowseItem,
  sortBrowseEvents,
  sortBrowsePeople,
  sortPlaceBrowseItems,
} from "../../../core/map/browse-orders";
import { isEnglishFunctionWord } from "../../../core/search-text/english-words";
import { normalizeLocalSearchText } from "../../../core/search-text/normalize";
import { afterMap, worldReads } from "../map-reads";
import { listNamesOfEventSync } from "../rows/timeline";
import {
  listAllBrowseEventsSync,
  listAllBrowsePeopleSync,
  listAllBrowsePlacesSync,
  PLACE_TABLES,
} from "./lists";

/** No search field gives one, so that a match never runs from one text into the next. */
const BETWEEN_TEXTS = "\n";
/** A bracket stands in many titles, and nobody looks for it. */
const ONLY_SIGNS = /^[^\p{L}\p{N}]+$/u;

// Each keeps its list sorted and its texts in lower case, so that a keystroke only filters.
const filterPlaces = createFilter(listAllBrowsePlacesSync, sortPlaceBrowseItems, ({ title }) => [
  title,
]);
export const filterPlacesByAnyName = createFilter(
  listAllBrowsePlacesSync,
  sortPlaceBrowseItems,
  ({ title, feature }) => [title, ...(feature.alternateLabels ?? [])],
);
export const filterPeople = createFilter(listAllBrowsePeopleSync, sortBrowsePeople, ({ title }) => [
  title,
]);
const filterEventsByTitle = createFilter(
  listAllBrowseEventsSync,
  sortBrowseEvents,
  ({ title, primaryPlaceTitle }) => [title, primaryPlaceTitle],
);
/** By event, each name as its words. */
const listEventNames = worldReads.keep<ReadonlyMap<string, readonly (readonly string[])[]>>(
  () =>
    new Map(
      listAllBrowseEventsSync().map(({ eventId, title }) => [
        eventId,
        [title, ...listNamesOfEventSync(eventId).map(({ name }) => name)].map(readWords),
      ]),
    ),
  new Map(),
);

/** Where no title has the query, whatever is called by all of its words: "Fall of Jerusalem". */
export function filterEvents(query: string, order: string): EventBrowseItem[] {
  const titled = filterEventsByTitle(query, order);
  const wanted = readWords(query).filter((word) => !isEnglishFunctionWord(word));
  if (titled.length > 0 || wanted.length === 0) return titled;
  const names = listEventNames();
  return sortBrowseEvents(listAllBrowseEventsSync(), order).filter(({ eventId }) =>
    names
      .get(eventId)
      ?.some((name) => wanted.every((begun) => name.some((word) => word.startsWith(begun)))),
  );
}

/** An empty query finds every place. */
export function searchBrowsePlacesSync(
  query: string,
  limit?: number | null,
  order: BrowseSortOrder = "references",
): readonly PlaceBrowseItem[] {
  return applyListLimit(filterPlaces(query, order), limit);
}

export const searchBrowsePlaces = afterMap(
  (query: string, limit: number = 20) => searchBrowsePlacesSync(query, limit),
  ...PLACE_TABLES,
);

export function searchBrowsePeopleSync(
  query: string,
  limit?: number | null,
  order: BrowseSortOrder = "references",
): readonly PersonBrowseItem[] {
  return query.trim() === "" ? [] : applyListLimit(filterPeople(query, order), limit);
}

/** By their titles and their chief places, or else by other words for them. */
export function searchBrowseEventsSync(
  query: string,
  limit?: number | null,
  order: EventSortOrder = "chronological",
): readonly EventBrowseItem[] {
  return query.trim() === "" ? [] : applyListLimit(filterEvents(query, order), limit);
}

function readWords(text: string): string[] {
  return normalizeLocalSearchText(text).split(" ").filter(Boolean);
}

function createFilter<Item>(
  list: () => readonly Item[],
  sort: (items: readonly Item[], order: string) => Item[],
  textsOf: (item: Item) => readonly string[],
) {
  const entriesIn = worldReads.keepPerKey(
    (order) =>
      sort(list(), order).map((item) => ({
        item,
        text: textsOf(item).join(BETWEEN_TEXTS).toLowerCase(),
      })),
    [],
  );
  return (query: string, order: string): Item[] => {
    const wanted = query.trim().toLowerCase();
    if (ONLY_SIGNS.test(wanted)) return [];
    return entriesIn(order)
      .filter(({ text }) => text.includes(wanted))
      .map(({ item }) => item);
  };
}
