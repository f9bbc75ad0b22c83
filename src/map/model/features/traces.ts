import type { MapCoordinate } from "../../../contracts/map/projection";
import type { MapTrace, MapTraceLabel } from "../../../contracts/map/trace";
import type { MapTracePayloadWaypoint } from "../../../contracts/map/waypoint";
import { getMapCoordinateDistanceKm } from "../../../core/map/distance";
import { cutText } from "../../../core/text";
import type { FeatureCollection } from "../../../platform/map/types";
import { collect, sanitizeLineStringCoordinates, toLine, toPoint } from "./collection";

type Waypoints = readonly MapTracePayloadWaypoint[];

const KM_PER_MILE = 1.609344;
const CAPTION_LENGTH = 42;

/** The legs before the focused stop are "past", the others "ahead". */
export function buildTraceFeatureCollection(
  traces: readonly MapTrace[],
  waypoints: Waypoints,
  focusedId: string | null,
): FeatureCollection {
  const focusIndex = waypoints.findIndex(({ id }) => id === focusedId);
  return collect(
    traces.flatMap(({ id: traceId, segments }) =>
      segments.flatMap(({ id, mode, confidence, ...segment }, index) => {
        const coordinates = sanitizeLineStringCoordinates(segment.coordinates);
        if (coordinates.length < 2) return [];
        const progress = index < focusIndex ? "past" : "ahead";
        return toLine(coordinates, { id, traceId, mode, confidence, progress });
      }),
    ),
  );
}

/** Each caption begins with the distance from the focused stop, or else from the first. */
export function buildWaypointFeatureCollection(
  waypoints: Waypoints,
  focusedId: string | null,
): FeatureCollection {
  const anchor = waypoints.find(({ id }) => id === focusedId) ?? waypoints[0];
  return collect(
    waypoints.map(({ id, traceId, name, order, coordinate, verseQuote, events, verseLabel }) => {
      const caption = toMapText(verseQuote ?? events?.[0]?.summary ?? verseLabel);
      return toPoint(coordinate, {
        id,
        traceId,
        order,
        title: toMapText(name),
        focused: +(id === focusedId),
        detail: describeStop(anchor?.coordinate, coordinate, cutText(caption, CAPTION_LENGTH)),
      });
    }),
  );
}

export function buildTraceLabelCollection(labels: readonly MapTraceLabel[]): FeatureCollection {
  return collect(
    labels.map(({ id, text, coordinate, tone, italic }) =>
      toPoint(coordinate, { id, title: text, tone, italic: italic ? 1 : 0 }),
    ),
  );
}

/** The second line of a stop's name: how far it lies from the anchor, and a few words. */
export function describeStop(
  anchor: MapCoordinate | undefined,
  stop: MapCoordinate,
  text: string,
): string {
  return `${Math.round(getMapCoordinateDistanceKm(anchor ?? stop, stop) / KM_PER_MILE)} mi · ${text}`;
}

function toMapText(text: string): string {
  return text
    .replace(/[‘’]/g, "'")
    .replace(/[“”]/g, '"')
    .replace(/[–—]/g, "-")
    .replaceAll("…", "...");
}
