// What the source tables have wrong or leave out. Keys are the tables' own.

interface PersonCorrection {
  readonly title?: string;
  readonly names?: readonly string[];
  /** Names that were only given once, or by mistake. */
  readonly notCalled?: readonly string[];
  /** Keys of people. */
  readonly partners?: readonly string[];
  /** The dictionary's articles about the person, the chief one first. */
  readonly articles?: readonly string[];
  readonly family?: "deity";
  readonly deathYear?: number;
  /** Keys of places; "" where the text names none. */
  readonly birthPlace?: string;
  readonly deathPlace?: string;
  /** Verses that the source forgot. */
  readonly alsoIn?: readonly string[];
  /** Verses that speak of someone else. */
  readonly notIn?: readonly string[];
}

const DEITY = { family: "deity" } as const;

/** Places among the people of the source. */
export const NOT_PEOPLE: ReadonlySet<string> = new Set(["zoar_3099"]);

export const PERSON_CORRECTIONS = new Map<string, PersonCorrection>([
  [
    "god_1324",
    {
      ...DEITY,
      names: ["LORD", "Lord", "GOD", "Almighty", "Most High", "Father"],
      // A son in a parable speaks to his father, a rich man to Abraham.
      notIn: ["Luke.15.12", "Luke.15.18", "Luke.15.21", "Luke.16.24"],
    },
  ],
  ["holy_spirit_7400", { ...DEITY, names: ["Spirit", "Holy Spirit", "Advocate"] }],
  ["baal_573", { ...DEITY, names: ["Baals"] }],
  ["baal-zebub_579", DEITY],
  ["adrammelech_103", DEITY],
  ["anammelech_254", DEITY],
  ["ashtoreth_341", { ...DEITY, names: ["Ashtoreths"] }],
  ["chemosh_931", DEITY],
  ["dagon_969", DEITY],
  ["diana_1008", { ...DEITY, title: "Artemis" }],
  // A man of Benjamin; the prophet speaks of the god of that name.
  ["malcham_1900", { notIn: ["Zeph.1.5"] }],
  ["milcom_2084", DEITY],
  ["molech_2104", DEITY],
  [
    "jesus_905",
    {
      title: "Jesus",
      names: ["Christ", "Jesus Christ", "Son of Man", "Son of God"],
      // The year of the events around it in the same source.
      deathYear: 33,
    },
  ],
  ["israel_682", { title: "Jacob", names: ["Israel"], articles: ["Jacob", "Israel"] }],
  ["judah_1751", { alsoIn: ["Matt.1.2", "Matt.1.3", "Luke.3.33"] }],
  ["esther_1343", { partners: ["ahasuerus_117"] }],
  // For a moment the people of Lystra took them for gods.
  ["barnabas_1722", { names: ["Joseph"], notCalled: ["Jupiter", "Joses"] }],
  // A pillar of the temple is called like him.
  ["boaz_519", { notIn: ["1Kgs.7.21", "2Chr.3.17"] }],
  // The brother of David.
  ["eliab_1073", { notIn: ["1Sam.17.28"] }],
  // The town.
  ["tirzah_2868", { notIn: ["1Kgs.15.33"] }],
  ["isui_648", { names: ["Ishvi"] }],
  ["esau_1216", { title: "Esau", names: ["Edom"] }],
  ["daniel_975", { articles: ["Daniel 2", "Belteshazzar"], names: ["Belteshazzar"] }],
  ["manasseh_1930", { title: "Manasseh (king of Judah)", articles: ["Manasseh 2"] }],
  ["naomi_2147", { articles: ["Naomi", "Mara"] }],
  ["timotheus_2863", { title: "Timothy" }],
  ["philip_2347", { title: "Philip the Evangelist" }],
  ["ornan_289", { title: "Araunah", names: ["Ornan"] }],
  ["paul_2479", { names: ["Saul"], notCalled: ["Mercurius"] }],
  ["peter_2745", { names: ["Simon", "Cephas", "Peter"] }],
  ["pilate_2365", { names: ["Pilate"] }],
  ["saul_2478", { title: "Saul (king of Israel)" }],
  ["joshua_893", { title: "Joshua (high priest)", names: ["Jeshua"] }],
  ["habakkuk_1334", { articles: ["Habakkuk"] }],
  ["nahum_2145", { articles: ["Nahum"] }],
  ["zephaniah_3040", { title: "Zephaniah (the prophet)", articles: ["Zephaniah 1"] }],
  ["eunice_1228", { articles: ["Eunice"] }],
  ["lebbaeus_1815", { title: "Thaddaeus" }],
  ["barsabas_1720", { title: "Joseph Barsabbas", names: ["Barsabbas", "Joseph", "Justus"] }],
  ["judas_1759", { title: "Judas Barsabbas", names: ["Barsabbas", "Judas"] }],
  ["ahasuerus_117", { title: "Xerxes", names: ["Ahasuerus"] }],
  ["darius_978", { title: "Darius (king of Persia)", articles: ["Darius 2"] }],
  ["darius_980", { title: "Darius the Mede", articles: ["Darius 1"] }],
  ["herod_1504", { title: "Herod the Great", names: ["Herod"], articles: ["Herod the Great"] }],
  ["herod_1505", { names: ["Herod"] }],
  ["herod_1506", { names: ["Herod"] }],
  ["jonas_1687", { title: "John (father of Peter)", names: ["John", "Jonah"] }],
  ["jude_1756", { title: "Jude (brother of Jesus)", names: ["Judas"] }],
  ["joses_1721", { title: "Joses (brother of Jesus)", names: ["Joseph"] }],
  ["simon_2747", { title: "Simon (brother of Jesus)" }],
  ["simon_2748", { title: "Simon the Leper" }],
  ["simon_2749", { title: "Simon of Cyrene" }],
  ["lazarus_1811", { title: "Lazarus (in the parable)" }],
  ["lazarus_1812", { title: "Lazarus of Bethany" }],
  ["mary_1939", { title: "Mary of Bethany" }],
  ["mary_1940", { title: "Mary (mother of James)", articles: ["Mary 4"] }],
  ["mary_1942", { title: "Mary (in Rome)" }],
  ["mary_1943", { title: "Mary Magdalene", articles: ["Mary 2", "Magdalene"] }],
  ["philip_2344", { title: "Philip the Apostle" }],
  ["philip_2345", { title: "Philip (Herodias’s first husband)" }],
  ["philip_2346", { title: "Philip the Tetrarch" }],
  ["portius_2367", { title: "Porcius Festus", names: ["Festus"] }],
  ["joseph_1710", { birthPlace: "haran_527" }],
  ["rachel_2386", { deathPlace: "bethlehem_218" }],
  ["benjamin_463", { birthPlace: "bethlehem_218" }],
  ["joshua_1727", { deathPlace: "timnath-serah_1167" }],
  ["ahaziah_121", { deathPlace: "megiddo_777" }],
  ["amaziah_214", { deathPlace: "lachish_711" }],
  ["josiah_1730", { deathPlace: "megiddo_777" }],
  // An Ammonite.
  ["naamah_2119", { birthPlace: "" }],
  // Born after their parents had left the garden.
  ["cain_533", { birthPlace: "" }],
  ["abel_13", { birthPlace: "", deathPlace: "" }],
  ["seth_2504", { birthPlace: "" }],
]);

/** In place of titles whose brackets tell nothing apart. */
export const PLACE_TITLES: ReadonlyMap<string, string> = new Map([["bethel_202", "Bethel"]]);

/** Names that newer translations print for places. */
export const PLACE_NAMES: ReadonlyMap<string, readonly string[]> = new Map([
  ["syria_1122", ["Aram", "Arameans"]],
  ["ethiopia_419", ["Cush"]],
  ["mesopotamia_790", ["Aram-naharaim", "Paddan-aram"]],
  ["river_1010", ["Euphrates"]],
  ["valley_of_the_son_of_hinnom_1226", ["Valley of Ben-hinnom", "Ben-hinnom"]],
  ["negeb_885", ["Negev"]],
  ["beth-eden_200", ["Eden"]],
  ["adramyttium_29", ["Adramyttian"]],
]);

/** One place that the source lists twice without saying so. */
export const SAME_PLACES: ReadonlyMap<string, string> = new Map([
  ["mount_of_olives_828", "mount_of_olives_861"],
]);

/** The mountain by the sea, which the source takes for the town in Judah. */
const ON_MOUNT_CARMEL = [
  "Josh.12.22",
  "Josh.19.26",
  "Song.7.5",
  "Isa.33.9",
  "Isa.35.2",
  "Jer.46.18",
  "Jer.50.19",
  "Amos.1.2",
  "Amos.9.3",
  "Nah.1.4",
];

/** People and merchants of another Eden than the garden. */
const AT_BETH_EDEN = ["2Kgs.19.12", "Isa.37.12", "Ezek.27.23"];

/** Verses that name another place. */
export const NOT_VERSES_OF_PLACE: ReadonlyMap<string, readonly string[]> = new Map([
  ["carmel_278", ON_MOUNT_CARMEL],
  ["eden_354", AT_BETH_EDEN],
]);

/** Verses that the source forgot, as where older translations print "Bethlehem-judah". */
export const PLACE_VERSES: ReadonlyMap<string, readonly string[]> = new Map([
  [
    "bethlehem_218",
    [
      "Judg.17.7",
      "Judg.17.8",
      "Judg.17.9",
      "Judg.19.1",
      "Judg.19.2",
      "Judg.19.18",
      "Ruth.1.1",
      "Ruth.1.2",
      "1Sam.17.12",
    ],
  ],
  ["beth-eden_200", AT_BETH_EDEN],
  ["mount_carmel_831", ON_MOUNT_CARMEL],
]);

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

/** Mark was a cousin of Barnabas; the source makes his mother a sister. */
export const NO_SIBLINGS: ReadonlyMap<string, string> = new Map([
  ["barnabas_1722", "mary_1941"],
  ["mary_1941", "barnabas_1722"],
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
const FOREFATHERS = /^(?:Gen|Exod\.1|1Chr\.[12]|Matt\.1|Luke\.3|Acts\.7|Heb\.(?:7|11))\./u;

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
}

const NOWHERE = { locations: [] };
const IN_HARAN = { locations: ["haran_527"] };
/** Omri had not built Samaria yet. */
const IN_TIRZAH = { locations: ["tirzah_1170"] };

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
