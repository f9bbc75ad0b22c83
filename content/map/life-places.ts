import { LIFE_PLACES } from "../authored/map/lives";
import type { TableRow } from "../pipeline/types";
import {
  livesIn,
  type MapPerson,
  type MapPlace,
  personNamed,
  placeNamed,
  type World,
} from "./records";
import { dropLoneMarks } from "./text/quotes";
import { cut, sentenceAround } from "./text/spans";
import { addressOf, chapterColumns, textOf, versesIn } from "./text/verses";

type LifeKind = (typeof LIFE_PLACES)[number][1];

export interface LifePlace {
  readonly person: MapPerson;
  readonly kind: LifeKind;
  readonly place: MapPlace;
  /** `null` where the source tables state it without a verse. */
  readonly evidence: {
    readonly osis: string;
    readonly did: string | null;
    readonly quote: string;
  } | null;
}

const VERBS: Readonly<Record<LifeKind, RegExp>> = {
  born: /\b(?:was born|born|gave birth|bore|native)\b/u,
  died: /\b(?:died|killed|put(?:ting)? (?:him )?to (?:the sword|death)|struck him down|yielded up|stoned|trampled|rested|breathed his last|fell asleep|cut off the head|lived \d+ years|dying day|death)\b/u,
  buried: /\b(?:(?:was |are |were )?buried|laid|placed)\b/u,
};

export function listLifePlaces(world: World): LifePlace[] {
  const told = LIFE_PLACES.filter(
    ([person, , place]) =>
      world.isWhole || (world.people.has(`person:${person}`) && world.places.has(`place:${place}`)),
  ).map(([person, kind, place, verse]): LifePlace => {
    const [osis] = versesIn(world.bible, verse);
    const text = textOf(world.bible, osis);
    const verb = VERBS[kind].exec(text);
    const start = verb?.index ?? 0;
    const sentence = cut(text, sentenceAround(text, { start, end: start + 1 }));
    // It may go on in the next verse.
    const quote = dropLoneMarks(sentence).replace(/[,;:—]$/u, "");
    return {
      person: personNamed(world, person),
      kind,
      place: placeNamed(world, place),
      evidence: { osis, did: verb?.[0] ?? null, quote },
    };
  });

  const places = new Map([...world.places.values()].map((place) => [place.key, place]));
  const listed = [...world.people.values()].flatMap((person) =>
    (["born", "died"] as const).flatMap((kind): LifePlace[] => {
      const place = places.get((kind === "born" ? person.birthPlace : person.deathPlace) ?? "");
      const isTold = told.some((other) => other.person === person && other.kind === kind);
      return place && !isTold ? [{ person, kind, place, evidence: null }] : [];
    }),
  );
  return [...told, ...listed];
}

/** The verse that tells it. A birth without one goes with the first that names the person. */
export function verseOfLifePlace({ person, kind, evidence }: LifePlace): string | null {
  if (evidence) return evidence.osis;
  // Later books look back on the dead.
  return (kind === "born" && person.verses.find((osis) => livesIn(person, osis))) || null;
}

export function lifePlaceRow({ person, kind, place, evidence }: LifePlace): TableRow {
  return {
    person_id: person.id,
    person_title: person.title,
    kind,
    place_id: place.id,
    place_title: place.title,
    source: evidence ? "decomposition" : "theographic_person",
    ...(evidence
      ? chapterColumns(evidence.osis)
      : { book_osis: null, book_num: null, chapter: null }),
    verse: evidence && addressOf(evidence.osis).verse,
    did: evidence?.did ?? null,
    quote: evidence?.quote ?? null,
    reader_count: 1,
  };
}
