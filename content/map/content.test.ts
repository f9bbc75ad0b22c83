import { fileURLToPath } from "node:url";
import { expect, test } from "vitest";
import { MapBasemapPayloadSchema } from "../../src/contracts/map/basemap";
import { MapRoutePayloadSchema } from "../../src/contracts/map/route";
import { MapTracePayloadBundleSchema } from "../../src/contracts/map/trace";
import { GAZETTEER } from "../authored/map/gazetteer";
import { GENEALOGIES, LIFE_PLACES, LIFETIMES } from "../authored/map/lives";
import { AUTHORED_ROUTES } from "../authored/map/routes";
import { openSources } from "../pipeline/sources";
import { readWorldEnglishBible } from "../readers/world-english-bible";
import { buildEntityContent } from "../study/entities/content";
import { checkEventOrder } from "./checks";
import { buildMapTables } from "./content";
import { findStray, readLand } from "./geometry/land";
import { versesIn } from "./text/verses";

// The installed packages alone: what a machine without network and source folder has.
const sources = openSources([], fileURLToPath(new URL("../../node_modules/", import.meta.url)));
const bible = readWorldEnglishBible(sources);
if (bible === null) throw new Error("The package with the text is not installed.");

test("without the sources the map is small and passes its own checks", () => {
  const input = { bible, sources, report: () => {} };
  const tables = buildMapTables(input, buildEntityContent(input).entities);
  const rowsOf = (name: string) => [...(tables.find(({ table }) => table === name)?.rows ?? [])];
  const payloadsOf = (name: string) =>
    rowsOf(name).map((row) => JSON.parse(String(row.payload_json)));

  const antiochs = rowsOf("map_place_chapter_index").filter(
    ({ book_osis, chapter }) => book_osis === "Acts" && chapter === 11,
  );
  expect(antiochs.map(({ place_id }) => place_id)).toContain("place:Antioch");
  expect(antiochs.map(({ place_id }) => place_id)).not.toContain("place:Antioch.2");

  const journeys = payloadsOf("map_trace_payloads").map((each) =>
    MapTracePayloadBundleSchema.parse(each),
  );
  for (const { trace, waypoints } of journeys) {
    const ends = trace.segments.map(({ coordinates }) => [coordinates[0], coordinates.at(-1)]);
    expect(ends, trace.title).toEqual(
      waypoints.slice(1).map(({ coordinate }, index) => [waypoints[index]?.coordinate, coordinate]),
    );
  }
  const second = payloadsOf("map_route_payloads")
    .map((each) => MapRoutePayloadSchema.parse(each))
    .find(({ route }) => route.id === "ubs_marble:203_second_missionary_journey");
  expect([second?.stops?.[0]?.startProgress, second?.stops?.at(-1)?.startProgress]).toEqual([0, 1]);

  const { layers } = MapBasemapPayloadSchema.parse(payloadsOf("map_basemap_payloads")[0]);
  const lakes = layers.find(({ key }) => key === "inland_water")?.pathGroups;
  expect(lakes?.map(({ label }) => label)).toEqual(["Salt Sea", "Sea of Galilee"]);
});

test("what only a full build reads names real passages", () => {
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
