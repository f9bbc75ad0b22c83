import { groupBy } from "../../core/group";
import { chapterLabelOf } from "../../core/map/chapter-refs";
import { formatHistoricalYearLabel } from "../../core/map/entity-refs";
import type { EventTimelineRow } from "../../core/map/rows";
import { joinMetaLine } from "../../core/text";
import { describeSeveralPlaces, type EntityItem } from "./row-text";

export type WorldYearEventRow = Pick<
  EventTimelineRow,
  "eventId" | "eventTitle" | "placeId" | "placeTitle" | "bookOsis" | "chapter" | "startYear"
>;

const MOST_EVENTS = 20;

export function listYearEvents(rows: readonly WorldYearEventRow[]): EntityItem[] {
  return collapseWorldYearEventRows(rows)
    .slice(0, MOST_EVENTS)
    .map((event) => ({
      entity: { category: "event", id: event.eventId, title: event.eventTitle },
      teaser: joinMetaLine([
        event.placeTitle,
        describeSeveralPlaces(event.placeCount),
        chapterLabelOf(event),
      ]),
      rightText: formatHistoricalYearLabel(event.startYear),
    }));
}

/** Each event once, by its first row. */
function collapseWorldYearEventRows(rows: readonly WorldYearEventRow[]) {
  return [...groupBy(rows, ({ eventId }) => eventId).values()].map((own) => ({
    ...own[0],
    placeCount: new Set(own.map(({ placeId }) => placeId)).size,
  }));
}
