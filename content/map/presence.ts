import { groupBy } from "../../src/core/group";
import { movementClaimHappened } from "../../src/core/map/movement-claims";
import { GENEALOGIES, NARRATIVES } from "../authored/map/lives";
import type { Bible, TableRow } from "../pipeline/types";
import type { Journey } from "./journeys/journeys";
import { type LifePlace, verseOfLifePlace } from "./life-places";
import { findActors, type Movement } from "./movements";
import { isLand } from "./places/kinds";
import { livesIn, type MapEvent, type MapPerson, type MapPlace, type World } from "./records";
import { clauseAround, holds, type Span, sentenceAround } from "./text/spans";
import { chapterColumns, chapterOf, compareVerses, textOf, versesIn } from "./text/verses";
import type { Scene } from "./timeline";

/** Somebody was somewhere, as a verse tells. */
export interface Presence {
  readonly person: MapPerson;
  readonly place: MapPlace;
  readonly osis: string;
}

interface Evidence {
  readonly journeys: readonly Journey[];
  readonly scenes: readonly Scene[];
  readonly lifePlaces: readonly LifePlace[];
  readonly movements: readonly Movement[];
}

/** Of an event at more places nobody can tell who was at which. */
const MOST_PLACES_OF_AN_EVENT = 3;
/** "Hiram king of Tyre", "Joseph of Arimathea", "Ira son of Ikkesh from Tekoa" */
const BELONGS =
  /^,?(?: son of \S+)?(?: (?:the |a |an )?(?:king|queen|priest|prince|governor|ruler|tetrarch|man|native|prophet))? (?:of|from) (?:the )?$/u;
/** "the king of Assyria" and "the road to Gaza" are not where the scene is. */
const ELSEWHERE = /\b(?:of|from|to|toward|for|as|like|than|about|concerning|opposite) (?:the )?$/u;

const HEARSAY = /\b(?:sent|word|heard|told|concerning|spoke|spoken|wrote|exiles)\b/u;

/** Once for each person, place and chapter, in the order of the Bible. */
export function listPresences(
  world: World,
  { journeys, scenes, lifePlaces, movements }: Evidence,
): Presence[] {
  const all = [
    ...journeys.flatMap(({ stops }) =>
      stops.flatMap(({ people, place, osis }) => people.map((person) => ({ person, place, osis }))),
    ),
    ...scenes.flatMap(listParticipants),
    ...world.events.flatMap(listParticipantsThroughout),
    ...lifePlaces.flatMap((row) => {
      const osis = verseOfLifePlace(row);
      return osis === null ? [] : [{ person: row.person, place: row.place, osis }];
    }),
    ...listSharedVerses(world, movements),
  ];
  const once = new Map(
    all.map((row) => [`${row.person.id} ${row.place.id} ${chapterOf(row.osis)}`, row]),
  );
  return [...once.values()].sort((a, b) => compareVerses(a.osis, b.osis));
}

export function presenceRow({ person, place, osis }: Presence): TableRow {
  return {
    person_id: person.id,
    person_title: person.title,
    place_id: place.id,
    place_title: place.title,
    ...chapterColumns(osis),
  };
}

function listParticipants({ event, place, verses }: Scene): Presence[] {
  if (event.places.length > MOST_PLACES_OF_AN_EVENT || !event.places.includes(place)) return [];
  return event.people.flatMap((person) => {
    const osis = verses.find((each) => livesIn(person, each));
    return osis === undefined ? [] : [{ person, place, osis }];
  });
}

/** A story with a single setting stays there, whether or not each chapter names it again. */
function listParticipantsThroughout(event: MapEvent): Presence[] {
  const [place, another] = event.places;
  if (!place || another || event.isPeriod) return [];
  return [...groupBy(event.verses, chapterOf).values()].flatMap((verses) =>
    event.people.flatMap((person) => {
      const osis = verses.find((each) => person.mentions.has(each) && livesIn(person, each));
      return osis === undefined ? [] : [{ person, place, osis }];
    }),
  );
}

function listSharedVerses(world: World, movements: readonly Movement[]): Presence[] {
  const told = new Set(versesIn(world.bible, NARRATIVES));
  const listed = new Set(versesIn(world.bible, GENEALOGIES));
  const inSpeech = listVersesBegunInSpeech(world.bible);
  return movements
    .filter(({ osis }) => !listed.has(osis))
    .flatMap((movement) => {
      const { osis, place } = movement;
      const native = findNative(world, movement);
      const others = told.has(osis) ? findPresent(world, movement, inSpeech.has(osis)) : [];
      return (native ? [native] : others).map((person) => ({ person, place, osis }));
    });
}

/** Whoever is called after a place was there, whichever book says so. */
function findNative(world: World, { osis, name }: Movement): MapPerson | null {
  const text = textOf(world.bible, osis);
  return (
    findActors(world, osis).find((actor) => BELONGS.test(text.slice(actor.name.end, name.start)))
      ?.person ?? null
  );
}

/** Sharing a verse is not being there: the narrator has to put the two together. */
function findPresent(
  world: World,
  { osis, place, name, slot, did, person }: Movement,
  beginsInSpeech: boolean,
): MapPerson[] {
  const text = textOf(world.bible, osis);
  const before = text.slice(0, name.start);
  if (endsInSpeech(before, beginsInSpeech) || !movementClaimHappened(did)) return [];
  if (person && (slot === "from" || slot === "to")) return [person];
  const isWide = isLand(place.position.kind);
  if (slot === "named" && (isWide || ELSEWHERE.test(before))) return [];
  const isHearsay = HEARSAY.test(text.slice(sentenceAround(text, name).start, name.start));
  // The great are named wherever others act for them or against them, and a land from afar.
  const isNear = (actor: Span) => holds(clauseAround(text, name), actor) && !isHearsay;
  return findActors(world, osis)
    .filter((actor) => isNear(actor.name) || (actor.person.lifetime === null && !isWide))
    .map((actor) => actor.person);
}

function listVersesBegunInSpeech({ books }: Bible): Set<string> {
  const begun = new Set<string>();
  for (const { verses } of books.flatMap(({ chapters }) => chapters)) {
    let isSpeech = false;
    for (const { osis, text } of verses) {
      if (isSpeech) begun.add(osis);
      isSpeech = endsInSpeech(text, isSpeech);
    }
  }
  return begun;
}

function endsInSpeech(text: string, beginsInSpeech: boolean): boolean {
  const [opened, closed] = [text.lastIndexOf("“"), text.lastIndexOf("”")];
  return opened === closed ? beginsInSpeech : opened > closed;
}
