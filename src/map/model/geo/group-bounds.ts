import type { MapBasemapPathGroup, MapBasemapPayload } from "../../../contracts/map/basemap";
import { decodeProjectedMapPolyline } from "../../../contracts/map/polyline";
import { boxOf } from "../../../core/map/ring";
import { afterDelay } from "../../../platform/system/schedule";
import type { WorldBounds } from "./viewport";

/** Null for a group without points. */
type GroupBounds = ReadonlyMap<MapBasemapPathGroup, WorldBounds | null>;

const GROUPS_OF_A_TURN = 64;

const finished = new WeakMap<MapBasemapPayload, GroupBounds>();
const running = new WeakMap<MapBasemapPayload, Promise<void>>();

/** In one go, unless a prewarm has done it. */
export function getBasemapGroupBounds(payload: MapBasemapPayload): GroupBounds {
  const index = finished.get(payload) ?? new Map(measure(groupsOf(payload), payload));
  finished.set(payload, index);
  return index;
}

/** The same beside the screen. Callers share one run, and one that failed is begun anew. */
export async function prewarmMapBasemapGroupBounds(payload: MapBasemapPayload): Promise<void> {
  if (finished.has(payload)) return;
  const run =
    running.get(payload) ?? measureInTurns(payload).finally(() => running.delete(payload));
  running.set(payload, run);
  await run;
}

export function hasPrewarmedMapBasemapGroupBounds(payload: MapBasemapPayload): boolean {
  return finished.has(payload);
}

async function measureInTurns(payload: MapBasemapPayload): Promise<void> {
  const groups = groupsOf(payload);
  const entries = [];
  for (let start = 0; start < groups.length; start += GROUPS_OF_A_TURN) {
    if (start > 0) await new Promise<void>((resume) => afterDelay(0, resume));
    entries.push(...measure(groups.slice(start, start + GROUPS_OF_A_TURN), payload));
  }
  finished.set(payload, new Map(entries));
}

function groupsOf({ layers }: MapBasemapPayload): MapBasemapPathGroup[] {
  return layers.flatMap(({ pathGroups }) => pathGroups);
}

function measure(groups: readonly MapBasemapPathGroup[], { worldScale }: MapBasemapPayload) {
  return groups.map((group) => {
    const points = group.segments.flatMap((text) => decodeProjectedMapPolyline(text, worldScale));
    const [minX, minY, maxX, maxY] = boxOf(points);
    return [group, points.length > 0 ? { minX, minY, maxX, maxY } : null] as const;
  });
}
