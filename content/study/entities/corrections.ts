// What the source tables have wrong or leave out. Keys are the tables' own.

/**
 * Family ties that the text does not state and that churches read differently: the brothers of
 * Jesus are his brothers here, as the Gospels say, and nothing more.
 */
export const UNSTATED_PARENTS: ReadonlyMap<string, ReadonlySet<string>> = new Map([
  ["james_719", new Set(["mary_1938", "joseph_1715"])],
  ["joses_1721", new Set(["mary_1938", "joseph_1715"])],
  ["jude_1756", new Set(["mary_1938", "joseph_1715"])],
  ["simon_2747", new Set(["mary_1938", "joseph_1715"])],
  ["mary_1938", new Set(["heli_1484"])],
  // The father of Darius the Mede has the name of Esther's husband and lived before him.
  ["darius_980", new Set(["ahasuerus_117"])],
]);

/** Parents whom the text calls neither father nor mother without more. */
export const OTHER_PARENTS: ReadonlyMap<string, string> = new Map([["jesus_905", "joseph_1715"]]);

/**
 * Men whose name became that of a people: outside the books that tell of the man himself, the name
 * means the people, and the verse belongs to its group where there is one.
 */
export const NAMES_OF_PEOPLES: ReadonlyMap<string, string | null> = new Map([
  ["israel_682", "Nation of Israel"],
  ["reuben_2429", "Tribe of Reuben"],
  ["simeon_2741", "Tribe of Simeon"],
  ["levi_1820", "Tribe of Levi"],
  ["judah_1751", "Tribe of Judah"],
  ["dan_973", "Tribe of Dan"],
  ["naphtali_2149", "Tribe of Naphtali"],
  ["gad_1262", "Tribe of Gad"],
  ["asher_337", "Tribe of Asher"],
  ["issachar_645", "Tribe of Issachar"],
  ["zebulun_3002", "Tribe of Zebulun"],
  ["joseph_1710", "Tribe of Joseph"],
  ["ephraim_1206", "Tribe of Ephraim"],
  ["manasseh_1928", "Tribe of Manasseh"],
  ["benjamin_463", "Tribe of Benjamin"],
  ["moab_2103", null],
  ["esau_1216", null],
  ["midian_2075", null],
  ["amalek_197", null],
  ["canaan_914", null],
]);

/** Chapters that speak of the forefathers themselves. */
const FOREFATHERS = /^(?:Gen|Exod\.1|1Chr\.[127]|Matt\.1|Luke\.3|Acts\.7|Heb\.(?:7|11))\./u;

export function speaksOfForefathers(osis: string): boolean {
  return FOREFATHERS.test(osis);
}

/** Articles of the modern dictionary that do not bear their subject's name, by the subject's id. */
export const MODERN_ARTICLES: ReadonlyMap<string, string> = new Map([
  ["deity:God", "GodBeingandAttributesof"],
  ["deity:HolySpirit", "SpiritofGod"],
  ["person:Agrippa", "HerodHerodianFamily.agrippaii"],
  ["person:HerodAgrippaI", "HerodHerodianFamily.agrippai"],
  ["person:HerodAntipas", "HerodHerodianFamily.antipa"],
  ["person:Jesus", "JesusChrist"],
  ["person:Josedech", "Jozadak"],
  ["place:SaltSea", "DeadSea"],
  ["place:ValleyOfBenHinnom", "HinnomValleyof"],
  ["place:Rome", "RomeCityof"],
  ["group:Israel", "IsraelHistoryof"],
  ["group:TheTwelveApostles", "ApostleApostleship"],
]);

/** Modern articles that tell of a topic under the name of a neighbour, by the topic's title. */
export const NEIGHBOURS_ARTICLES: ReadonlyMap<string, string> = new Map([
  ["Ammonites", "AmmonAmmonites"],
  ["Anakim", "AnakAnakimAnakites"],
  ["Canaanites", "CanaanCanaanite"],
  ["Kohathites", "KohathKohathites"],
  ["Levites", "PriestsandLevites.levite"],
  ["Medes", "MedesMediaMedian"],
  ["Merarites", "MerariMerarite"],
  ["Moabites", "MoabMoabites"],
  ["Philistines", "PhilistiaPhilistines"],
  ["Rechabites", "Recab.2"],

  ["Apostle", "ApostleApostleship"],
  ["Cross", "Crucifixion"],
  ["Crucifixion", "Crucifixion"],
  ["Devil", "Satan"],
  ["Drink offering", "OfferingsandSacrifices.consecrationoffering"],
  ["Fall of man", "FallofMan"],
  ["Golden calf", "CalfGolden"],
  ["Jubilee", "JubileeYear"],
  ["Offering", "OfferingsandSacrifices"],
  ["Pardon", "Forgiveness"],
  ["Peace offerings", "OfferingsandSacrifices.fellowshipoffering"],
  ["Priest", "Priesthood"],
  ["Redemption", "RedeemerRedemption"],
  ["Resurrection of the dead", "Resurrection"],
  ["Sacrifice", "OfferingsandSacrifices"],
  ["Sin offering", "OfferingsandSacrifices.expiation"],
  ["Ten Commandments", "CommandmentstheTen"],
  ["Word of God", "WordWordofGodWordsofGod"],

  ["Armor", "ArmorandWeapons.armor"],
  ["Arrows", "ArmorandWeapons.bow"],
  ["Asherah", "CanaaniteDeitiesandReligion"],
  ["Bow", "ArmorandWeapons.bow"],
  ["Lampstand", "LampLampstand"],
  ["Oven", "Bread.oven"],
  ["Signet ring", "Seal"],
  ["Thummim", "UrimandThummim"],
  ["Trumpets", "MusicalInstruments.windinstrument"],
  ["Urim", "UrimandThummim"],

  ["Apple", "Plants.apple"],
  ["Bearded vulture", "Birds.lammergeier"],
  ["Boar", "Animals.pig"],
  ["Bull", "Animals.cattle"],
  ["Bulrush", "Plants.papyru"],
  ["Calf", "Animals.cattle"],
  ["Cow", "Animals.cattle"],
  ["Doe", "Animals.deer"],
  ["Donkey", "Animals.donkey"],
  ["Dove", "Birds.pigeonordove"],
  ["Hornet", "Animals.wasp"],
  ["Lamb", "Animals.sheep"],
  ["Melons", "Plants.melon"],
  ["Olive", "Plants.olive"],
  ["Palm tree", "Plants.palm"],
  ["Pigeon", "Birds.pigeonordove"],
  ["Thistle", "Plants.thistlethorn"],
  ["Thorn", "Plants.thistlethorn"],
  ["Turtledove", "Birds.pigeonordove"],
  ["Weeds", "Plants.darnelgrass"],
  ["Wheat", "Plants.wheat"],
  ["Young goat", "Animals.goat"],
]);

/** Profiles whose title does not tell their subjects: ids of entities, or the title of a topic. */
export const PROFILE_SUBJECTS: ReadonlyMap<string, readonly string[]> = new Map([
  ["Herod Agrippa II", ["person:Agrippa"]],
  ["Samaritans", ["Samaritans"]],
  ["The Amalekites", ["place:Amalek"]],
  ["The Son of Man", ["Son of man"]],
  ["The Jewish High Council", ["Sanhedrin"]],
]);

export const GROUP_TITLES: ReadonlyMap<string, string> = new Map([
  ["Nation of Israel", "Israel"],
  ["Genealogy of Jesus", "Forebears of Jesus"],
  ["Apostles", "The Twelve Apostles"],
  ["Apostles (The Eleven)", ""],
  ["Apostles (Post-Ascension)", ""],
]);

interface EventCorrection {
  readonly year?: number;
  /** Null for what took less than two. */
  readonly years?: number | null;
  readonly passages?: readonly string[];
  /** Keys of people and places. */
  readonly participants?: readonly string[];
  readonly locations?: readonly string[];
  /** The source's titles of the longer events that it belongs to. */
  readonly partOf?: readonly string[];
}

const NOWHERE = { locations: [] };
const IN_HARAN = { locations: ["haran_527"] };
/** Omri had not built Samaria yet. */
const IN_TIRZAH = { locations: ["tirzah_1170"] };

/** The third journey ended in Jerusalem, where Paul was arrested. */
const AFTER_THE_JOURNEYS = { partOf: [] };
const ON_THE_WAY_TO_ROME = { partOf: ["Paul's Journey to Rome"] };

/** By the source's own titles. */
export const EVENT_CORRECTIONS = new Map<string, EventCorrection>([
  ["Cain kills Abel", NOWHERE],
  ["God curses Cain", NOWHERE],
  ["Birth of Seth", NOWHERE],
  ["Death of Adam", NOWHERE],
  // Abraham saw the smoke from far away.
  ["Sodom Destroyed", { participants: ["lot_1830"] }],
  // Of these stories the source names only the verse with an age.
  ["Death of Abraham", { passages: ["Gen 25:7-11"] }],
  ["Isaac Marries Rebekah", { passages: ["Gen 24"], locations: ["negeb_885"] }],
  ["Lifetime of Jacob", { years: 147, passages: ["Gen 25:24-26", "Gen 47:28", "Gen 49:33"] }],
  ["Birth of Joseph", IN_HARAN],
  ["Rachel dies giving birth to Benjamin", { locations: ["bethlehem_218"] }],
  // The source takes him for the son of Issachar in Genesis 46:13.
  ["Birth of Job", { passages: ["Job 3:1-10"] }],
  ["Lifetime of Job", { years: null, passages: ["Job 1:1-5", "Job 42:10-17"] }],
  ["Birth of Caleb", { passages: ["Num 13:6", "Josh 14:10"] }],
  // To the year in which the source has him die.
  ["Lifetime of Joshua", { year: -1534 }],
  // Before that the tent is only described.
  ["Tabernacle Built", { passages: ["Exod 35:4-40:38"] }],
  ["Death of Moses", { passages: ["Deut 34:1-8"] }],
  ["Judgeship of Jair", { year: -1192 }],
  ["David Kills Goliath", { locations: ["valley_of_elah_1201"] }],
  ["Reign of Jeroboam I", { locations: ["shechem_1069", "tirzah_1170"] }],
  ["Reign of Nadab", IN_TIRZAH],
  ["Reign of Baasha", IN_TIRZAH],
  ["Reign of Elah", IN_TIRZAH],
  ["Reign of Zimri", IN_TIRZAH],
  // When the years of his reign are over; so with Pekah.
  ["Death of Jehoshaphat", { year: -889 }],
  // Naaman came to Elisha.
  ["Prophecies of Elijah", { passages: ["1Kgs 17-19", "1Kgs 21:17-29", "2Kgs 1:1-2:14"] }],
  [
    "Prophecies of Elisha",
    { passages: ["2Kgs 2:15-25", "2Kgs 3:11-27", "2Kgs 4:1-8:15", "2Kgs 13:14-21"] },
  ],
  ["Death of Amaziah", { passages: ["2Kgs 14:17-20"], locations: ["lachish_711"] }],
  // Six months, after years without a king.
  ["Reign of Zachariah", { year: -772, years: null }],
  ["Death of Pekah", { year: -739 }],
  ["Joseph and Mary return from Egypt", { locations: ["egypt_362"] }],
  // Dorcas, whom the source counts with him, lived in Joppa.
  [
    "Peter heals Aeneas and Dorcas",
    {
      passages: ["Acts 9:32-35"],
      participants: ["peter_2745", "aeneas_106"],
      locations: ["lydda_741"],
    },
  ],
  [
    "Peter meets Cornelius",
    { participants: ["peter_2745", "cornelius_956"], locations: ["caesarea_266"] },
  ],
  [
    "Call to Macedonia",
    { locations: ["troas_1182", "samothrace_1025", "neapolis_880", "philippi_942"] },
  ],
  ["Sermon on the Mount", { locations: ["galilee_433"] }],
  // Omri, who fought him for the throne, built Samaria later.
  ["Reign of Tibni", NOWHERE],
  ["7 years of plenty", { partOf: ["Lifetime of Joseph"] }],
  ["Capernaum Miracles", { passages: ["Matt 9:18-26", "Mark 5:21-43", "Luke 8:40-56"] }],
  ["Jerusalem Council", { partOf: [] }],
  ["Paul and Barnabas part ways", { partOf: ["Second Missionary Journey"] }],
  ["Paul visits elders in Jerusalem", AFTER_THE_JOURNEYS],
  ["Paul arrested in the Temple", AFTER_THE_JOURNEYS],
  ["Paul gives his testimony", AFTER_THE_JOURNEYS],
  ["Paul goes before the Council", AFTER_THE_JOURNEYS],
  ["The conspiracy to kill Paul", AFTER_THE_JOURNEYS],
  ["Paul sent to Felix", AFTER_THE_JOURNEYS],
  ["Paul appeals to Caesar", AFTER_THE_JOURNEYS],
  ["Agrippa and Bernice meet Festus", AFTER_THE_JOURNEYS],
  ["Paul goes before Agrippa", AFTER_THE_JOURNEYS],
  ["Journey to Rome begins", ON_THE_WAY_TO_ROME],
  ["Paul is shipwrecked by a storm", ON_THE_WAY_TO_ROME],
  ["Paul stays at Malta", ON_THE_WAY_TO_ROME],
  ["Paul arrives at Rome", ON_THE_WAY_TO_ROME],
  ["Paul's First Roman imprisonment", ON_THE_WAY_TO_ROME],
]);

/**
 * Where the dictionary of 1897 accuses another church or speaks of people as one did then, some
 * readers would not be at home here: what the article explains stays, the unkind words go.
 */
export const UNKIND_WORDS: readonly RegExp[] = [
  /, and they are all of the type of the true negro/u,
  /, or from old Egypt, the negro/u,
  /, usually regarded as descriptive of the Papal power; but “[^”]*”/u,
  /, not considered as pagan, but as the prolongation[^.]*papal form\. Rome, pagan and papal, [^.]*(?=\.)/u,
  / the ceremonies of the apostate Church of Rome \([^;]*;/u,
  / Various explanations of this expression have been given, but [^.]*Church of Rome\./u,
];
