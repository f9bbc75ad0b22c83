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
import { afterMap, worldReads } from "../map-reads";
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
export const filterEvents = createFilter(
  listAllBrowseEventsSync,
  sortBrowseEvents,
  ({ title, primaryPlaceTitle }) => [title, primaryPlaceTitle],
);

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

/** By their titles and their chief places. */
export function searchBrowseEventsSync(
  query: string,
  limit?: number | null,
  order: EventSortOrder = "chronological",
): readonly EventBrowseItem[] {
  return query.trim() === "" ? [] : applyListLimit(filterEvents(query, order), limit);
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
