import { GAZETTEER, type GazetteerEntry } from "../../authored/map/gazetteer";
import { TRAVELLERS } from "../../authored/map/travellers";
import type { Bible } from "../../pipeline/types";
import { plainName } from "../../study/entities/mentions";
import type { MapPerson, MapPlace } from "../records";
import { textOf, versesIn } from "../text/verses";
import { locateAuthored } from "./positions";

// What a build without the source tables makes its map of.

/** The gazetteer's places with the verses in which a search finds their names. */
export function listAuthoredPlaces(bible: Bible): MapPlace[] {
  return Object.entries(GAZETTEER).map(([id, entry]) => {
    const mentions = findByName(bible, entry);
    return {
      id: `place:${id}`,
      key: entry.key,
      title: entry.title,
      name: plainName(entry.title),
      alternateLabels: entry.also ?? [],
      subtype: null,
      position: locateAuthored(entry),
      verses: [...mentions.keys()],
      mentions,
    };
  });
}

export function listAuthoredPeople(): MapPerson[] {
  return Object.entries(TRAVELLERS).map(([id, title]) => ({
    id: `person:${id}`,
    key: id,
    title,
    name: plainName(title),
    alternateLabels: [],
    lifetime: null,
    verses: [],
    mentions: new Map(),
  }));
}

function findByName(
  bible: Bible,
  { title, also = [], within }: GazetteerEntry,
): Map<string, string[]> {
  // Translations write "Beth-shemesh", "Beth Shemesh" and "Bethshemesh".
  const spellings = [plainName(title), ...also].map((name) =>
    name.replace(
      /[ -](\p{L})/gu,
      (_, letter: string) => `[ -]?[${letter.toLowerCase()}${letter.toUpperCase()}]`,
    ),
  );
  // Caesarea Philippi is neither Caesarea nor Philippi, and Baal Hazor is not Hazor.
  const pattern = new RegExp(
    `(?<!Caesarea |Baal |Ramoth |Jabesh )\\b(?:${spellings.join("|")})\\b(?! Philippi| Hepher| Rimmon)`,
    "gu",
  );
  const mentions = new Map<string, string[]>();
  for (const osis of within === undefined ? bible.verses.keys() : versesIn(bible, within)) {
    const names = textOf(bible, osis).match(pattern);
    if (names) mentions.set(osis, [...new Set(names)]);
  }
  return mentions;
}
