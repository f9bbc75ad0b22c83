// Notes, prayers and marks hold the ids of subjects and articles. What the library no longer has
// under an id that it once gave out leads on to what took its place.

export const FORMER_SUBJECTS: ReadonlyMap<string, string> = new Map([
  ["topic:Kenaanah", "person:Chenaanah"],
  ["topic:Kenaniah", "person:Chenaniah"],
  ["topic:Kinnereth", "place:Chinnereth"],
]);

/** Articles by the subject that has a better one now. */
export const FORMER_ARTICLES: ReadonlyMap<string, string> = new Map([
  ["easton:a-p649.2.8", "person:Azariah.13"],
  ["easton:c-p189.8.1", "person:Chenaanah.2"],
  ["easton:c-p189.8.2", "person:Chenaanah"],
  ["easton:c-p190.4", "person:Chenaniah"],
  ["easton:c-p218.5", "place:Chinnereth"],
]);

/** Texts that no subject shows any more and that stay to be read, since several shared them. */
export const KEPT_PIECES: ReadonlySet<string> = new Set([
  "Acbor",
  "Aczib",
  "Azariah",
  "Hanan.6",
  "HorMount",
  "Kenaanah",
  "Kenaniah",
  "Kinnereth",
  "Maaseiah",
  "Mizpah",
  "Recab",
  "Shelemiah.1",
  "Ziza",
]);
