export type RouteFamily =
  | "patriarchs"
  | "exodus-wilderness"
  | "conquest-judges"
  | "kingdom-exile"
  | "jesus-gospels"
  | "acts-apostolic";

/** One way from here to there, the marches of a war, or the many ways of a prophet. */
export type RouteKind = "event_route" | "campaign" | "ministry";

export type AuthoredRoute = readonly [
  /** What the name of its file begins with. */
  file: string,
  kind: RouteKind,
  title: string,
  passage: string,
  /** A person's plain name, or "" where the route is nobody's own. */
  subject: string,
  /** One sentence without a semicolon. */
  note: string,
  /** The file's lines that are meant, counted from 1, in order of travel; negative where one runs backwards. */
  lines?: readonly number[],
  /** The ids of the places at which it begins and ends, where the drawing goes on or stops short; or "". */
  ends?: readonly [from: string, to: string],
];
