import type { MapSurfaceOverlayBundle, MapSurfacePoint } from "../../../contracts/map/surface";
import type { MapTracePayloadBundle } from "../../../contracts/map/trace";
import type { WorldEntityDetail } from "../../../contracts/world/detail";
import type { WorldEntityRef } from "../../../contracts/world/entity-ref";
import { compareYears } from "../../../core/map/browse-orders";
import { chapterLabelOf } from "../../../core/map/chapter-refs";
import {
  formatMapFeatureKindLabel,
  getPlaceMapForm,
  onlyMapForm,
} from "../../../core/map/entity-refs";
import { compareChapters, type EventTimelineRow } from "../../../core/map/rows";
import { buildDrawableShape } from "../../../core/map/surface-shape";
import { buildTraceOverlay } from "../../../core/map/trace-overlay";
import { splitDisplayTitleParts } from "../../../core/map/world-lookup";
import {
  buildWorldEntityRefFromEventSummary,
  buildWorldEntityRefFromPersonSummary,
  countIfAny,
} from "../browse/entity-refs";
import { getBrowsePersonSync, toEventBrowseItem } from "../browse/lists";
import { listMappedPlaces } from "../browse/timeline";
import { listPeopleOfEventSync, listTimelineRowsOfEventSync } from "../rows/timeline";
import { findAuthoredJourneyBundleForEventTitleSync } from "../rows/traces";
import { describeEntry, getEntryOfFamily } from "../study/entries";
import { withPersonGender } from "../study/gender";
import {
  buildKeyPassageLinks,
  buildResourceItemsFromEntrySync,
  filterEventResourceItemsByTitle,
} from "./reading";
import {
  buildContextStatItems,
  buildEntityFactItems,
  buildIdentity,
  buildPathSection,
  dressWithEntry,
  dropEmptySections,
  frameSubject,
  MOST_RELATED,
} from "./shared";

type MappedPlace = ReturnType<typeof listMappedPlaces>[number];

export function buildWorldEventEntityDetailSync(eventId: string): WorldEntityDetail | null {
  const rows = listTimelineRowsOfEventSync(eventId).toSorted(
    (a, b) => compareYears(a, b) || compareChapters(a, b),
  );
  const [first, ...others] = rows;
  if (!first) return null;
  const event = toEventBrowseItem([first, ...others]);
  const entry = getEntryOfFamily(eventId, "event");
  const journey = findAuthoredJourneyBundleForEventTitleSync(entry?.title ?? event.title);
  const base = buildWorldEntityRefFromEventSummary(event);
  const summary = describeEntry(entry);
  const people = listPeople(eventId);
  const resources = filterEventResourceItemsByTitle(
    event.title,
    buildResourceItemsFromEntrySync(entry),
  );
  const entity: WorldEntityRef = {
    ...(entry ? dressWithEntry(base, entry) : base),
    summary,
    counts: {
      ...(journey ? { stops: journey.waypoints.length } : { places: event.placeCount }),
      chapters: event.chapterCount,
      ...countIfAny("people", people.length),
      ...countIfAny("articles", resources.length),
    },
  };
  const places = listMappedPlaces(rows);
  const placeRefs = new Map(places.map((place) => [place.row.placeId, toPlaceRef(place)]));
  const paths = journey ? [buildPathSection("Path", journey, placeRefs)] : [];
  const stops = new Set(paths.flatMap(({ items }) => items.map((stop) => stop.entity)));
  return {
    entity,
    identity: buildIdentity(
      "Event",
      splitDisplayTitleParts(entry?.title ?? event.title),
      summary,
      entry,
    ),
    map: {
      surfaceKind: "timeline-overview",
      ...frameSubject(
        journey,
        places.map(({ feature }) => feature.representativePoint),
      ),
      overlay: buildOverlay(first, places, journey),
    },
    sections: dropEmptySections([
      {
        kind: "facts",
        title: "Context",
        items: [
          ...buildEntityFactItems(entry, ["when", "duration"]),
          ...buildContextStatItems(entity),
        ],
      },
      ...paths,
      {
        kind: "related-entities",
        title: journey ? "Other mapped places" : "Places",
        category: "place",
        items: [...placeRefs.values()].slice(0, MOST_RELATED).filter((place) => !stops.has(place)),
      },
      { kind: "related-entities", title: "Who was there", category: "person", items: people },
      { kind: "passages", title: "Sources", items: buildKeyPassageLinks(entry, rows) },
      { kind: "resources", title: "Related reading", items: resources },
    ]),
  };
}

function listPeople(eventId: string): WorldEntityRef[] {
  return listPeopleOfEventSync(eventId).map(({ personId, personTitle: title }) => {
    const person = getBrowsePersonSync(personId);
    return withPersonGender(
      buildWorldEntityRefFromPersonSummary(
        person ?? { personId, title, chapterCount: 1, placeCount: 1 },
      ),
    );
  });
}

function toPlaceRef({ row, feature }: MappedPlace): WorldEntityRef {
  const kindLabel = formatMapFeatureKindLabel(feature);
  return {
    category: "place",
    id: row.placeId,
    title: row.placeTitle,
    subtitle: kindLabel,
    summary: null,
    kindLabel,
    ...onlyMapForm(getPlaceMapForm(feature)),
    counts: {},
    dataTier: "mapped",
  };
}

function buildOverlay(
  first: EventTimelineRow,
  places: readonly MappedPlace[],
  journey: MapTracePayloadBundle | null,
): MapSurfaceOverlayBundle {
  const path = journey && buildTraceOverlay(journey);
  const isChief = ({ placeId }: MapSurfacePoint) => placeId === first.placeId;
  const own = places.map(toPoint);
  const points = path
    ? [...(path.points.some(isChief) ? [] : own.filter(isChief)), ...path.points]
    : own;
  const chief = points.find(isChief);
  return {
    points: points.map((point) => (point === chief ? point : { ...point, emphasis: "secondary" })),
    lines: path?.lines ?? [],
    shapes: places.flatMap(({ row, feature }) => {
      const emphasis = row.placeId === first.placeId ? "primary" : "secondary";
      return (
        buildDrawableShape({ id: row.placeId, feature, emphasis, meta: chapterLabelOf(row) }) ?? []
      );
    }),
  };
}

function toPoint({ row, feature }: MappedPlace): MapSurfacePoint {
  return {
    id: `${row.eventId}:${row.placeId}`,
    title: row.placeTitle,
    coordinate: feature.representativePoint,
    kind: feature.kind,
    ...(feature.geometryKind !== "point" && { renderMode: "area-label" }),
    emphasis: "primary",
    meta: chapterLabelOf(row),
    placeId: row.placeId,
  };
}
