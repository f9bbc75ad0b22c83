import { groupBy } from "../../src/core/group";
import { movementClaimHappened } from "../../src/core/map/movement-claims";
import type { TableRow } from "../pipeline/types";
import type { Movement } from "./movements";
import { isLand } from "./places/kinds";
import type { MapEvent, MapPlace, World } from "./records";
import { chapterColumns, chapterOf } from "./text/verses";

/** An event at one of its places, in one chapter. */
export interface Scene {
  readonly event: MapEvent;
  readonly place: MapPlace;
  /** The event's verses in that chapter. */
  readonly verses: readonly [string, ...string[]];
}

/** Each event's scenes, those of its chief place first. */
export function listScenes({ events }: World, movements: readonly Movement[]): Scene[] {
  const visits = groupBy(
    movements.filter(({ slot, did }) => slot !== "named" && movementClaimHappened(did)),
    ({ osis }) => osis,
  );
  return events.flatMap((event) => {
    // A reign without a seat would stand at every place that its books name.
    const visited = event.isPeriod ? [] : event.verses.flatMap((osis) => visits.get(osis) ?? []);
    const places =
      event.places.length > 0 ? event.places : [...new Set(visited.map(({ place }) => place))];
    const chapters = [...groupBy(event.verses, chapterOf).values()];
    return rankPlaces(event, places, visited).flatMap((place) => {
      const own = new Set(place.verses);
      const naming = chapters.filter((verses) => verses.some((osis) => own.has(osis)));
      return (naming.length > 0 ? naming : chapters.slice(0, 1)).map((verses) => ({
        event,
        place,
        verses,
      }));
    });
  });
}

export function timelineRow({ event, place, verses }: Scene): TableRow {
  return {
    event_id: event.id,
    event_title: event.title,
    start_year: event.year,
    place_id: place.id,
    place_title: place.title,
    ...chapterColumns(verses[0]),
  };
}

/** So many towns on the way make an event a journey. */
const TOWNS_OF_A_JOURNEY = 3;

/**
 * A town before the land around it, then the one in the title, and one where somebody was before one that
 * is only named: on a journey the first stop, otherwise the most named.
 */
function rankPlaces(
  { title, verses }: MapEvent,
  places: readonly MapPlace[],
  visited: readonly Movement[],
): MapPlace[] {
  const told = new Set(verses);
  const timesNamed = (place: MapPlace) => place.verses.filter((osis) => told.has(osis)).length;
  const isWide = ({ position: { kind } }: MapPlace) => Number(isLand(kind) || kind === "island");
  const isInTitle = ({ name }: MapPlace) => Number(title.includes(name));
  const stops = [...new Set(visited.map(({ place }) => place))];
  const orderOf = (place: MapPlace) =>
    stops.includes(place) ? stops.indexOf(place) : stops.length;
  const towns = stops.filter((place) => places.includes(place) && !isWide(place));
  const isJourney = towns.length >= TOWNS_OF_A_JOURNEY;
  return places.toSorted(
    (a, b) =>
      isWide(a) - isWide(b) ||
      isInTitle(b) - isInTitle(a) ||
      (isJourney && orderOf(a) - orderOf(b)) ||
      Number(stops.includes(b)) - Number(stops.includes(a)) ||
      timesNamed(b) - timesNamed(a),
  );
}
