import { GROUPS } from "./groups";
import { LESSER_PEOPLE } from "./lesser-people";
import { PEOPLE } from "./people";
import { PLACES } from "./places";
import { SUBJECTS } from "./subjects";

/** Our own words about people, places and groups, by their key in the source tables. */
export const AUTHORED_SUMMARIES: ReadonlyMap<string, string> = new Map([
  ...Object.entries(PEOPLE),
  ...Object.entries(LESSER_PEOPLE),
  ...Object.entries(PLACES),
  ...Object.entries(GROUPS),
]);

/** The same about things, peoples and ideas, by the id of their subject. */
export const AUTHORED_DEFINITIONS: ReadonlyMap<string, string> = new Map(Object.entries(SUBJECTS));
