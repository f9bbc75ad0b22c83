import { expect, test } from "vitest";
import { sourcesOf } from "../../pipeline/testing";
import { type ListedPlace, locatePlaces } from "./positions";

const location = (id: string, lonlat: string, names: Record<string, number>, more = {}) => ({
  id,
  lonlat,
  type: "settlement",
  ancient_associations: Object.fromEntries(
    Object.entries(names).map(([name, score]) => [name, { name, score }]),
  ),
  ...more,
});
const square = (x: number, y: number, side: number) => [
  [
    [x, y],
    [x + side, y],
    [x + side, y + side],
    [x, y + side],
    [x, y],
  ],
];
const lines = (records: readonly object[]) =>
  records.map((record) => JSON.stringify(record)).join("\n");
const polygon = (coordinates: unknown) =>
  JSON.stringify({ geometry: { type: "Polygon", coordinates } });

const sources = sourcesOf([
  [
    "openbible/data/modern.jsonl",
    lines([
      location(
        "mound",
        "35.0,31.0",
        { "Tor 1": 900, "Tor 2": 30, "Sheep Gate": 1000, Torland: 1000 },
        { local_geometry_id: "site" },
      ),
      location("far", "36.0,33.0", { "Tor 2": 400, Gilgal: 1000 }),
    ]),
  ],
  ["openbible/data/geometry.jsonl", lines([{ id: "land", name: "Torland", source: "ancient" }])],
  ["openbible/geometry/site.geometry.geojson", polygon(square(35, 31, 0.01))],
  ["openbible/geometry/land.geometry.geojson", polygon(square(35, 31, 1))],
]);

function place(key: string, title: string, more: Partial<ListedPlace> = {}): ListedPlace {
  const unknown = { featureType: null, featureSubtype: null, hint: null, listedPoint: null };
  return {
    key,
    title,
    names: [title],
    verses: ["Gen.1.1"],
    isListedPointBorrowed: false,
    ...unknown,
    ...more,
  };
}

test("a place stands where the most trusted source puts it, and says how sure that is", () => {
  const positions = locatePlaces(sources, [
    place("gate", "Sheep Gate"),
    place("town", "Tor", { hint: [35, 31], verses: ["Gen.1.1", "Gen.1.2"] }),
    place("namesake", "Tor", { hint: [36, 33] }),
    place("land", "Torland"),
    place("gilgal_476", "Gilgal"),
    place("listed", "Ziz", { featureType: "city", listedPoint: [34, 30] }),
    place("eden_354", "Eden", { listedPoint: [44, 40] }),
  ]);
  const told = [...positions].map(([key, { kind, point, confidence, shape }]) => [
    key,
    [kind, point, confidence, shape?.kind ?? null],
  ]);
  expect(Object.fromEntries(told)).toEqual({
    town: ["settlement", [35, 31], "exact", "polygon"],
    gate: ["landmark", [35, 31], "contextual", null],
    namesake: ["settlement", [36, 33], "approximate", null],
    land: ["region", [35.4, 31.4], "approximate", "polygon"],
    gilgal_476: ["settlement", [35.46, 31.882], "approximate", null],
    listed: ["settlement", [34, 30], "approximate", null],
  });
});

test("a mound has the name of the place that is surely found there, however little it is named", () => {
  const mound = location("mound", "35.0,31.0", { Lod: 900, Ono: 300 }, { friendly_id: "Tell Lod" });
  const survey = location("survey", "36.0,31.0", { Zer: 900 }, { friendly_id: "Site 43" });
  const positions = locatePlaces(
    sourcesOf([["openbible/data/modern.jsonl", lines([mound, survey])]]),
    [
      place("ono", "Ono", { verses: ["Gen.1.1", "Gen.1.2"] }),
      place("lod", "Lod"),
      place("lydda", "Lydda", { names: ["Lydda", "Lod"] }),
      place("zer", "Zer"),
    ],
  );
  const names = [...positions].map(([key, { site }]) => [key, site?.name ?? null]);
  expect(Object.fromEntries(names)).toEqual({
    lod: "Tell Lod",
    lydda: "Tell Lod",
    ono: null,
    zer: null,
  });
});

test("a site is named as surely as it is known, and with a rival it is only perhaps the place", () => {
  const mounds = lines([
    location("a", "35.0,31.0", { Lod: 900, Ono: 500, Zer: 450 }, { friendly_id: "Tell A" }),
    location("b", "36.0,32.0", { Zer: 300 }, { friendly_id: "Tell B" }),
  ]);
  const certaintyOf = (title: string) =>
    locatePlaces(sourcesOf([["openbible/data/modern.jsonl", mounds]]), [place("it", title)]).get(
      "it",
    )?.site?.certainty;
  expect(["Lod", "Ono", "Zer"].map(certaintyOf)).toEqual(["sure", "probable", "possible"]);
});
