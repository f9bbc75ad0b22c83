import type { MapCoordinate } from "../../../contracts/map/projection";
import { sentenceCase } from "../../../core/text";
import type { FeatureCollection } from "../../../platform/map/types";
import { collect, toLine, toPoint } from "../features/collection";
import { toNameKey } from "./letters";

/** A name that hangs on no place of the library. */
interface FreeName {
  /** In lines, so that it stays on its water. */
  readonly title: string;
  readonly letters: "land" | "water";
  /** On land, whose relief would eat it. */
  readonly isAshore: boolean;
  /** What is wider than the view is named again where people look at its shore. */
  readonly fromZoom: number;
  readonly untilZoom: number;
  readonly at: MapCoordinate;
  /** In pixels. */
  readonly size: number;
}

/** From here on the Atlas names the waters of its own places. */
const CLOSE = 24;

type Row = readonly [string, number, number, MapCoordinate, number];

const SEAS: readonly Row[] = [
  ["Atlantic\nOcean", 1, 4, [-23, 29], 14],
  ["Atlantic\nOcean", 1, 4, [-45, 8], 14],
  ["Indian\nOcean", 1, 4, [72, -6], 14],
  ["Pacific\nOcean", 1, 4, [-150, 5], 14],
  ["Pacific\nOcean", 1, 4, [160, 15], 14],
  ["Great Sea", 1, 2, [17, 37.6], 14],
  ["Great Sea", 2, 3, [18.2, 34.4], 14],
  ["Great Sea", 3, 4, [27.5, 33.7], 15],
  ["Great Sea", 4, 5, [30.2, 33.6], 18],
  ["Great Sea", 5, 6, [32.2, 33.5], 18],
  ["Great Sea", 4, 7, [5.5, 38.6], 18],
  ["Great Sea", 5, 8, [19.8, 33.2], 18],
  ["Great Sea", 6, 7, [33.5, 32.8], 18],
  ["Great Sea", 7, CLOSE, [34.46, 32.1], 17],
  ["Adriatic Sea", 4, CLOSE, [18.6, 37.9], 14],
  ["Aegean\nSea", 4, CLOSE, [25.1, 38.7], 13],
  ["Black Sea", 2, CLOSE, [34.6, 43.3], 15],
  ["Caspian\nSea", 2, CLOSE, [50.9, 41.9], 14],
  ["Red Sea", 2, 5, [37.6, 21.8], 14],
  ["Red Sea", 5, CLOSE, [35.6, 25.9], 15],
  ["Red Sea", 7, CLOSE, [33.05, 28.72], 14],
  ["Persian Gulf", 3, CLOSE, [51.2, 27], 13],
  ["Dead\nSea", 6, CLOSE, [35.49, 31.5], 13],
  ["Sea of\nGalilee", 6, CLOSE, [35.59, 32.78], 13],
];

/** Waters that are too narrow for their names, until one comes closer. */
const BESIDE_THEIR_WATER: readonly Row[] = [
  ["Dead Sea", 5, 6, [36.16, 31.42], 13],
  ["Jordan", 5, 6, [36.02, 32.15], 13],
  ["Jordan", 6, 7, [35.8, 32.1], 14],
  ["Jordan", 7, 8, [35.69, 32.1], 15],
  ["Sea of\nGalilee", 5, 6, [36.12, 32.86], 13],
];

/** From so far away that no land has room for its name within its borders. */
const LANDS: readonly (readonly [string, MapCoordinate])[] = [
  ["Spain", [-4, 40]],
  ["Egypt", [27, 25.5]],
  ["Cush", [31, 14]],
  ["Arabia", [47, 21.5]],
  ["Persia", [59, 33]],
  ["India", [79, 22]],
];

export const FREE_NAMES: readonly FreeName[] = [
  ...SEAS.map((row) => toWaterName(row, false)),
  ...BESIDE_THEIR_WATER.map((row) => toWaterName(row, true)),
  ...LANDS.map(([title, at]): FreeName => {
    return { title, letters: "land", isAshore: true, fromZoom: 1, untilZoom: 3, at, size: 9 };
  }),
];

/** Smoother than they flow: a name is written along them. */
const RIVERS: Readonly<Record<string, readonly MapCoordinate[]>> = {
  Jordan: [
    [35.6, 32.7],
    [35.56, 32.45],
    [35.55, 32.1],
    [35.54, 31.78],
  ],
  Nile: [
    [31.24, 30.05],
    [31.1, 29.1],
    [30.75, 28.1],
    [31.2, 27.2],
    [31.75, 26.5],
    [32.65, 26.1],
    [32.75, 25.2],
    [32.9, 24.1],
    [32.6, 23],
    [31.3, 21.8],
  ],
  Euphrates: [
    [38.2, 37],
    [38.2, 36.2],
    [39, 35.9],
    [40.15, 35.33],
    [41, 34.45],
    [42.4, 34.1],
    [43.3, 33.4],
    [44.35, 32.55],
    [45.3, 31.4],
    [46.3, 31.05],
    [47.4, 31],
  ],
  Tigris: [
    [40.3, 37.85],
    [42.1, 37.3],
    [43.1, 36.4],
    [43.4, 35.4],
    [43.8, 34.3],
    [44.4, 33.3],
    [45.8, 32.5],
    [47.1, 31.9],
    [47.4, 31.1],
  ],
};

/** What people call it, by the name that Scripture has for it. */
const SCRIPTURE_NAMES: ReadonlyMap<string, string> = new Map([["Dead Sea", "Salt Sea"]]);

const GREAT_WATERS = new Set(
  [
    ...FREE_NAMES.filter(({ letters }) => letters === "water").map(({ title }) => title),
    ...Object.keys(RIVERS),
  ].flatMap(listKeys),
);

/** Whether every map names it, without any place's help. */
export function isGreatWater(title: string): boolean {
  return GREAT_WATERS.has(toNameKey(title));
}

/** Without those that are lettered already. */
export function buildGreatNameCollection(lettered: ReadonlySet<string>): FeatureCollection {
  const names = [
    ...FREE_NAMES.map(({ at, isAshore, ...name }) =>
      toPoint(at, { ...name, ashore: +isAshore, id: toPlaceId(name.title) }),
    ),
    ...Object.entries(RIVERS).map(([title, course]) => {
      const beside = BESIDE_THEIR_WATER.filter(([name]) => name === title);
      const fromZoom = Math.max(3, ...beside.map(([, , untilZoom]) => untilZoom));
      return toLine(course, { title, fromZoom, id: toPlaceId(title) });
    }),
  ];
  return collect(
    names.filter(
      ({ properties }) => !listKeys(`${properties.title}`).some((key) => lettered.has(key)),
    ),
  );
}

function toWaterName([title, fromZoom, untilZoom, at, size]: Row, isAshore: boolean): FreeName {
  return { title, letters: "water", isAshore, fromZoom, untilZoom, at, size };
}

/** "place:SeaOfGalilee", by which the library knows those that Scripture names. */
function toPlaceId(title: string): string {
  const name = toScriptureName(title);
  return `place:${name.split(/\s/).map(sentenceCase).join("")}`;
}

function listKeys(title: string): string[] {
  return [title, toScriptureName(title)].map(toNameKey);
}

function toScriptureName(title: string): string {
  return SCRIPTURE_NAMES.get(title.replace("\n", " ")) ?? title;
}
