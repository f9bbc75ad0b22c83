import { fileURLToPath } from "node:url";
import { expect, test } from "vitest";
import { GAZETTEER } from "../authored/map/gazetteer";
import { GENEALOGIES, LIFE_PLACES, LIFETIMES } from "../authored/map/lives";
import { AUTHORED_ROUTES } from "../authored/map/routes";
import { openSources } from "../pipeline/sources";
import { readWorldEnglishBible } from "../readers/world-english-bible";
import { checkEventOrder } from "./checks";
import { findStray, readLand } from "./geometry/land";
import { versesIn } from "./text/verses";

// The installed packages alone: what a machine without network and source folder has.
const sources = openSources([], fileURLToPath(new URL("../../node_modules/", import.meta.url)));
const bible = readWorldEnglishBible(sources);
if (bible === null) throw new Error("The package with the text is not installed.");

test("what is written of lives and routes names real passages", () => {
  const passages = [
    GENEALOGIES,
    ...LIFETIMES.values(),
    ...LIFE_PLACES.map(([, , , verse]) => verse),
    ...[...AUTHORED_ROUTES.values()].flat().map(([, , , passage]) => passage),
  ];
  for (const passage of passages) expect(() => versesIn(bible, passage)).not.toThrow();
  expect(() => versesIn(bible, "Gen 51")).toThrow("Gen 51");
});

test("an event of ours needs its place as soon as the source has others of its year", () => {
  const row = { idTitle: "", years: null, verses: [], keyVerses: [], partOf: [] };
  const scribes = { ...row, title: "Ezra’s Scribes", year: -445, after: ["Ezra’s Pens"] };
  const entities = [{ source: { kind: "event", row: scribes } }] as const;
  expect(checkEventOrder(entities)).toEqual([
    'No event is called "Ezra’s Pens".',
    'Nobody has written after which event "Nehemiah Rebuilds the Wall" comes.',
  ]);
});

test("a straight leg is found out where it walks on the sea or sails over land", () => {
  const land = readLand(sources);
  const { Athens, Corinth, Ephesus, Caesarea, Tyre, Sidon, Damascus } = GAZETTEER;
  expect(findStray(land, [Athens.point, Corinth.point], "land")).not.toBeNull();
  expect(findStray(land, [Ephesus.point, Caesarea.point], "sea")).not.toBeNull();
  expect(findStray(land, [Tyre.point, Damascus.point], "land")).toBeNull();
  expect(findStray(land, [Caesarea.point, [34.8, 33], Sidon.point], "sea")).toBeNull();
});
