// Notes, prayers and marks hold the ids of subjects and articles. What the library no longer has
// under an id that it once gave out leads on to what took its place.

export const FORMER_SUBJECTS: ReadonlyMap<string, string> = new Map([
  ["group:Pathrusites", "person:Pathrusim"],
  ["topic:Ashurbanipal", "person:Asnappar"],
  ["topic:Bathshua", "person:DaughterOfShuah"],
  ["topic:BenHesed", "person:SonOfHesed"],
  ["topic:BenHur", "person:SonOfHur"],
  ["topic:CityOfTheSun", "place:CityOfDestruction"],
  ["topic:CityOfTheSun.2", "place:CityOfDestruction"],
  ["topic:FoundationGate", "place:GateOfTheFoundation"],
  ["topic:Jaddai", "person:Jadau"],
  ["topic:Kenaanah", "person:Chenaanah"],
  ["topic:Kenaniah", "person:Chenaniah"],
  ["topic:Kenan", "person:Cainan"],
  ["topic:Kinnereth", "place:Chinnereth"],
  ["topic:Menna", "person:Menan"],
  ["topic:Urbanus", "person:Urbane"],
]);

/** Articles by the subject that has a better one now. */
export const FORMER_ARTICLES: ReadonlyMap<string, string> = new Map([
  ["easton:a-p602.13", "person:Asnappar"],
  ["easton:a-p649.2.8", "person:Azariah.13"],
  ["easton:c-p189.8.1", "person:Chenaanah.2"],
  ["easton:c-p189.8.2", "person:Chenaanah"],
  ["easton:c-p190.4", "person:Chenaniah"],
  ["easton:c-p218.5", "place:Chinnereth"],
  ["tyndale:Adiel.2", "person:Azareel"],
  ["tyndale:Bathshua", "person:DaughterOfShuah"],
  ["tyndale:Cainan.2", "person:Cainan"],
  ["tyndale:Izhar.2", "person:Jezoar"],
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
