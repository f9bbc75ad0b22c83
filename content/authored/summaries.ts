import { GROUPS } from "./groups";
import { HAPPENINGS } from "./happenings";
import { LESSER_PEOPLE } from "./lesser-people";
import { LESSER_PLACES } from "./lesser-places";
import { PEOPLE } from "./people";
import { PLACES } from "./places";
import { SUBJECTS } from "./subjects";

/** Our own words about people, places, groups and events, by their key in the source tables. */
export const AUTHORED_SUMMARIES: ReadonlyMap<string, string> = new Map([
  ...Object.entries(PEOPLE),
  ...Object.entries(LESSER_PEOPLE),
  ...Object.entries(PLACES),
  ...Object.entries(LESSER_PLACES),
  ...Object.entries(GROUPS),
  ...Object.entries(HAPPENINGS),
]);

/** The same about things, peoples and ideas, by the id of their subject. */
export const AUTHORED_DEFINITIONS: ReadonlyMap<string, string> = new Map(Object.entries(SUBJECTS));
