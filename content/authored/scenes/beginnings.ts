import type { SceneTable } from "./types";

/** From the creation to the forefathers of Abraham. */
export const BEGINNINGS: SceneTable = {
  "The Great Flood": ["Ararat", "Noah, Shem, Ham, Japheth"],
  "The Flood Subsides": ["Ararat", "Noah, Shem, Ham, Japheth"],
  "Leaving the Ark": ["Ararat", "Noah, Shem, Ham, Japheth"],
  "Tower of Babel": ["Babel", ""],
  "Nimrod’s Kingdom Begins": [
    "Babel",
    "Nimrod",
    "Erech, Accad, Calneh, Shinar, Assyria, Nineveh, RehobothIr, Calah, Resen",
  ],
};
