import { groupBy } from "../../src/core/group";
import { LIFETIMES, UNPLACED_PEOPLE } from "../authored/map/lives";
import type { Bible } from "../pipeline/types";
import type { Entity } from "../study/entities/entities";
import { type Mentions, plainName } from "../study/entities/mentions";
import { listAuthoredPeople, listAuthoredPlaces } from "./places/authored";
import type { MapEvent, MapPerson, MapPlace, World } from "./records";
import { versesIn } from "./text/verses";

/** What lasts a lifetime is the frame of events, and no route belongs to it. */
const PERIOD = /^(?:Prophecies|Reign|Judgeship) of |^Sojourn|Kingdom\b|Dominion$/u;

/** The study pack's places, people and events as the map sees them; without any, our own few. */
export function gatherWorld(bible: Bible, entities: readonly Entity[]): World {
  const listedPlaces = entities.flatMap(toPlace);
  const listedPeople = entities.flatMap((entity) => toPerson(bible, entity));
  const places = listedPlaces.length > 0 ? listedPlaces : listAuthoredPlaces(bible);
  const people = listedPeople.length > 0 ? listedPeople : listAuthoredPeople();
  const placesByKey = new Map(places.map((place) => [place.key, place]));
  const peopleByKey = new Map(people.map((person) => [person.key, person]));
  const events = entities.flatMap(({ id, title, authoredSummary, source }): MapEvent[] => {
    if (source.kind !== "event" || title.startsWith("Lifetime of ")) return [];
    const { year, verses, locations, participants } = source.row;
    return [
      {
        id,
        title,
        year,
        summary: authoredSummary ?? "",
        isPeriod: PERIOD.test(title),
        verses,
        places: [...new Set(locations)].flatMap((key) => placesByKey.get(key) ?? []),
        people: participants.flatMap((key) => peopleByKey.get(key) ?? []),
      },
    ];
  });
  return {
    bible,
    isWhole: listedPlaces.length > 0 && listedPeople.length > 0,
    places: new Map(places.map((place) => [place.id, place])),
    people: new Map(people.map((person) => [person.id, person])),
    events,
    placesByVerse: byVerse(places),
    peopleByVerse: byVerse(people),
  };
}

function toPlace({
  id,
  title,
  alternateLabels,
  subtypes,
  verses,
  mentions,
  source,
}: Entity): MapPlace[] {
  if (source.kind !== "place" || source.row.position === null) return [];
  const { key, position } = source.row;
  return [
    {
      id,
      key,
      title,
      name: plainName(title),
      alternateLabels,
      subtype: subtypes.at(-1) ?? null,
      position,
      verses,
      mentions,
    },
  ];
}

function toPerson(
  bible: Bible,
  { id, title, family, verses, mentions, source }: Entity,
): MapPerson[] {
  const name = id.replace("person:", "");
  if (source.kind !== "person" || family === "deity" || UNPLACED_PEOPLE.has(name)) return [];
  const { key, birthPlace, deathPlace } = source.row;
  const passages = LIFETIMES.get(name);
  const lifetime = passages === undefined ? null : new Set(versesIn(bible, passages));
  return [
    { id, key, title, name: plainName(title), birthPlace, deathPlace, lifetime, verses, mentions },
  ];
}

/** Only where the verse prints a name. */
function byVerse<Named extends { readonly mentions: Mentions }>(
  all: readonly Named[],
): Map<string, Named[]> {
  const pairs = all.flatMap((named) => [...named.mentions.keys()].map((osis) => ({ osis, named })));
  return new Map(
    [...groupBy(pairs, ({ osis }) => osis)].map(([osis, group]) => [
      osis,
      group.map(({ named }) => named),
    ]),
  );
}
