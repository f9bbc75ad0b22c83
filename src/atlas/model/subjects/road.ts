import type { MapCoordinate } from "../../../contracts/map/projection";
import { clamp } from "../../../core/clamp";
import { dedupeByKey } from "../../../core/group";
import type { AtlasPlace } from "../../../core/map/entity-refs";
import { getLetters } from "../../../map/model/lettering/letters";
import type { ThreadPlace } from "../../../map/model/objects/thread-orders";

/** In degrees of latitude: by so much the sources disagree on where a town lay. */
const REACH = 0.125;
/** Of the road's length. What lies within it of an end is that end. */
const END = 0.05;

/**
 * The towns on a road as it comes to them, and a land or a river only where it begins or ends there.
 * Whatever else the verses name lies elsewhere.
 */
export function orderAlongRoad<Step extends ThreadPlace>(
  steps: readonly Step[],
  road: readonly MapCoordinate[],
  placesById: ReadonlyMap<string, Pick<AtlasPlace, "feature">>,
): readonly Step[] {
  // One that comes back to where it began, as the census did.
  const isLoop = String(road[0]) === String(road.at(-1));
  const onRoad = dedupeByKey(steps, ({ placeId }) => placeId).flatMap((step) => {
    const { distance, at } = findOnRoad(step.coordinate, road);
    const share = at / (road.length - 1);
    return distance > REACH ? [] : { step, at: isLoop && share >= 1 - END ? 0 : share };
  });
  const isTown = ({ step }: (typeof onRoad)[number]) => {
    const feature = placesById.get(step.placeId)?.feature;
    return feature !== undefined && getLetters(feature) === "town";
  };
  const towns = onRoad.filter(isTown);
  const ends = onRoad.filter(
    (place) =>
      !isTown(place) &&
      (place.at <= END || place.at >= 1 - END) &&
      !towns.some(({ at }) => Math.abs(at - place.at) <= END),
  );
  return [...towns, ...ends].sort((a, b) => a.at - b.at).map(({ step }) => step);
}

/** The nearest point of the road, by the index of its stretch and its share of that. */
function findOnRoad([longitude, latitude]: MapCoordinate, road: readonly MapCoordinate[]) {
  const narrowing = Math.cos((latitude * Math.PI) / 180);
  const points = road.map(([x, y]) => [(x - longitude) * narrowing, y - latitude] as const);
  let best = { distance: Number.POSITIVE_INFINITY, at: 0 };
  for (const [index, start] of points.entries()) {
    const end = points[index + 1] ?? start;
    const [x, y] = [end[0] - start[0], end[1] - start[1]];
    const share = clamp(-(start[0] * x + start[1] * y) / (x * x + y * y || 1), 0, 1);
    const distance = Math.hypot(start[0] + share * x, start[1] + share * y);
    if (distance < best.distance) best = { distance, at: index + share };
  }
  return best;
}
