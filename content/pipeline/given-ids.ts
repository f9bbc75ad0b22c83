import { readFileSync } from "node:fs";

/** Lies with the checks since it alone changes no pack: what a build adds to it stands in the packs already. */
export const GIVEN_IDS = new URL("../checks/given-ids.txt", import.meta.url);

/** Ids of all that has ever had a page of its own, under which people may have written. */
export function readGivenIds(): ReadonlySet<string> {
  return new Set(readFileSync(GIVEN_IDS, "utf8").trim().split("\n"));
}
