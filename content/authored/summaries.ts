import { GROUPS } from "./groups";
import { PEOPLE } from "./people";
import { PLACES } from "./places";

/** Our own words about people, places and groups, by their key in the source tables. */
export const AUTHORED_SUMMARIES: ReadonlyMap<string, string> = new Map([
  ...Object.entries(PEOPLE),
  ...Object.entries(PLACES),
  ...Object.entries(GROUPS),
]);
