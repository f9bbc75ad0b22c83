import type { TableRow } from "../pipeline/types";
import type { Journey } from "./journeys/journeys";
import { livesIn, type MapPerson, type MapPlace, type World } from "./records";
import { type Claim, readClaim } from "./text/claims";
import { clauseAround, cut, findNames, holds, type Span } from "./text/spans";
import { addressOf, chapterColumns, compareVerses, textOf, versesIn } from "./text/verses";

/** One printed name of a place, and what its clause says. */
export interface Movement extends Pick<Claim, "slot" | "did"> {
  readonly osis: string;
  readonly place: MapPlace;
  /** Where the verse prints the name. */
  readonly name: Span;
  readonly person: MapPerson | null;
  readonly quote: string;
}

/** Here borders go up, come down and return, and nobody moves. */
const BORDERS =
  "Num 34; Josh 15:1-12; Josh 16:1-8; Josh 17:7-10; Josh 18:11-20; Josh 19:10-34; Ezek 47:15-48:29";
/** A name after one of these is no subject: "Barnabas took Mark and sailed". */
const BEFORE_OBJECT =
  /\b(?:to|with|from|for|against|before|by|on|at|in|took|sent|brought|left|\p{Ll}+ed) (?:King |the prophet )?$/u;
const OTHER_SUBJECT = /\b(?:I|we|you|they|it)\b/u;

/** In the order of the text. */
export function readMovements(world: World): Movement[] {
  const borders = new Set(versesIn(world.bible, BORDERS));
  return [...world.placesByVerse]
    .sort(([a], [b]) => compareVerses(a, b))
    .flatMap(([osis, places]) => readVerse(world, osis, places))
    .map((row) => (borders.has(row.osis) && row.slot !== "at" ? { ...row, slot: "named" } : row));
}

/** The text seldom says "went to" of every stop: the journeys know who arrived all the same. */
export function addArrivals(
  movements: readonly Movement[],
  journeys: readonly Journey[],
): Movement[] {
  const arrivals = new Map<string, MapPerson | null>(
    journeys.flatMap(({ traveller, stops }) =>
      stops.slice(1).map(({ osis, place }) => [`${osis} ${place.id}`, traveller] as const),
    ),
  );
  const keyOf = ({ osis, place }: Movement) => `${osis} ${place.id}`;
  for (const movement of movements) {
    if (movement.slot === "to") arrivals.delete(keyOf(movement));
  }
  return movements.flatMap((movement) => {
    const person = arrivals.get(keyOf(movement));
    if (person === undefined) return [movement];
    arrivals.delete(keyOf(movement));
    const arrival: Movement = { ...movement, slot: "to", did: null, person };
    return movement.slot === "from" ? [arrival, movement] : [arrival];
  });
}

export function movementRow({ osis, place, person, slot, did, quote }: Movement): TableRow {
  return {
    ...chapterColumns(osis),
    verse: addressOf(osis).verse,
    person_id: person?.id ?? "",
    person_title: person?.name ?? "",
    place_id: place.id,
    place_title: place.name,
    slot,
    did,
    quote,
  };
}

/** Each printed name in a verse of someone who is alive in it and no mere father or sender. */
export function findActors(world: World, osis: string): { person: MapPerson; name: Span }[] {
  const text = textOf(world.bible, osis);
  return (world.peopleByVerse.get(osis) ?? [])
    .filter((person) => livesIn(person, osis))
    .flatMap((person) =>
      findNames(text, person.mentions.get(osis) ?? []).map((name) => ({ person, name })),
    )
    .filter(
      ({ name }) =>
        !text.startsWith("’", name.end) &&
        !/\b(?:of|from) (?:King )?$/u.test(text.slice(0, name.start)),
    )
    .sort((a, b) => a.name.start - b.name.start);
}

function readVerse(world: World, osis: string, places: readonly MapPlace[]): Movement[] {
  const text = textOf(world.bible, osis);
  const printed = places.flatMap((place) =>
    findNames(text, place.mentions.get(osis) ?? []).map((name) => ({ place, name })),
  );
  const isPartOfLonger = (name: Span) =>
    printed.some((other) => holds(other.name, name) && !holds(name, other.name));
  const subjects = findActors(world, osis).filter(
    ({ name }) => !BEFORE_OBJECT.test(text.slice(0, name.start)),
  );
  return printed
    .filter(({ name }) => !isPartOfLonger(name))
    .sort((a, b) => a.name.start - b.name.start)
    .map(({ place, name }) => {
      const clause = clauseAround(text, name);
      const { slot, did, verbAt } = readClaim(text.slice(clause.start, name.start));
      const beforeVerb = { start: clause.start, end: clause.start + verbAt };
      const subject = subjects.findLast(
        (actor) =>
          holds(beforeVerb, actor.name) &&
          !OTHER_SUBJECT.test(text.slice(actor.name.end, beforeVerb.end)),
      );
      const isOwner = text.startsWith("’s", name.end);
      return {
        osis,
        place,
        name,
        person: subject?.person ?? null,
        slot: isOwner ? "named" : slot,
        did,
        quote: cut(text, clause),
      };
    });
}
