interface AuthoredEvent {
  readonly title: string;
  /** By the traditional chronology. */
  readonly year: number;
  readonly passages: readonly string[];
  /** Keys of people and places in the source tables. */
  readonly participants: readonly string[];
  readonly locations: readonly string[];
}

const JESUS = "jesus_905";
const PETER = "peter_2745";
const JOHN = "john_1677";
const JAMES = "james_717";
const MARTHA = "martha_1937";
const MARY_OF_BETHANY = "mary_1939";
const MARY_MAGDALENE = "mary_1943";
const JERUSALEM = "jerusalem_636";

function scene(
  title: string,
  year: number,
  passages: string,
  participants: readonly string[],
  locations: readonly string[],
): AuthoredEvent {
  return { title, year, passages: passages.split("; "), participants, locations };
}

function event(
  title: string,
  year: number,
  passages: string,
  people: readonly string[] = [],
  locations: readonly string[] = [],
): AuthoredEvent {
  return scene(title, year, passages, [JESUS, ...people], locations);
}

/** The Gospels from Peter’s confession to the last appearances of the risen Jesus. */
const GOSPEL_EVENTS: readonly AuthoredEvent[] = [
  event(
    "Peter’s Confession",
    32,
    "Matt 16:13-20; Mark 8:27-30; Luke 9:18-21",
    [PETER],
    ["caesarea_philippi_267"],
  ),
  event("The Transfiguration", 32, "Matt 17:1-13; Mark 9:2-13; Luke 9:28-36", [
    PETER,
    JAMES,
    JOHN,
    "moses_2108",
    "elijah_1131",
  ]),
  event("A Boy Is Healed", 32, "Matt 17:14-20; Mark 9:14-29; Luke 9:37-43"),
  // Without the woes, which name towns far away.
  event("The Seventy-Two Sent Out", 32, "Luke 10:1-11; Luke 10:17-24"),
  event(
    "Jesus with Martha and Mary",
    32,
    "Luke 10:38-42",
    [MARTHA, MARY_OF_BETHANY],
    ["bethany_186"],
  ),
  event("A Man Born Blind Sees", 32, "John 9:1-41", [], [JERUSALEM]),
  event(
    "Lazarus Is Raised",
    33,
    "John 11:1-44",
    ["lazarus_1812", MARTHA, MARY_OF_BETHANY],
    ["bethany_186"],
  ),
  event("Ten Men Healed of Leprosy", 33, "Luke 17:11-19"),
  event("Jesus Blesses the Children", 33, "Matt 19:13-15; Mark 10:13-16; Luke 18:15-17"),
  event("The Rich Young Man", 33, "Matt 19:16-30; Mark 10:17-31; Luke 18:18-30"),
  event("Bartimaeus Sees", 33, "Mark 10:46-52; Luke 18:35-43", ["bartimaeus_406"], ["jericho_634"]),
  event("Zacchaeus Meets Jesus", 33, "Luke 19:1-10", ["zacchaeus_2961"], ["jericho_634"]),
  event(
    "Jesus Anointed at Bethany",
    33,
    "Matt 26:6-13; Mark 14:3-9; John 12:1-8",
    [MARY_OF_BETHANY, "simon_2748"],
    ["bethany_186"],
  ),
  event(
    "The Triumphal Entry",
    33,
    "Matt 21:1-11; Mark 11:1-11; Luke 19:28-44; John 12:12-19",
    [],
    [JERUSALEM, "mount_of_olives_861"],
  ),
  event(
    "The Temple Courts Cleared",
    33,
    "Matt 21:12-17; Mark 11:15-19; Luke 19:45-48",
    [],
    [JERUSALEM],
  ),
  event(
    "The Last Supper",
    33,
    "Matt 26:17-30; Mark 14:12-26; Luke 22:7-38; John 13:1-38",
    [PETER, JOHN, "judas_1760"],
    [JERUSALEM],
  ),
  event(
    "Gethsemane",
    33,
    "Matt 26:36-56; Mark 14:32-52; Luke 22:39-53; John 18:1-12",
    [PETER, JAMES, JOHN, "judas_1760", "malchus_1916"],
    ["gethsemane_462"],
  ),
  event(
    "Peter Denies Jesus",
    33,
    "Matt 26:69-75; Mark 14:66-72; Luke 22:54-62; John 18:15-27",
    [PETER],
    [JERUSALEM],
  ),
  event(
    "Jesus before the Council",
    33,
    "Matt 26:57-68; Mark 14:53-65; Luke 22:63-71; John 18:12-24",
    ["caiaphas_532", "annas_269"],
    [JERUSALEM],
  ),
  event(
    "Jesus before Pilate",
    33,
    "Matt 27:11-31; Mark 15:1-20; Luke 23:1-25; John 18:28-19:16",
    ["pilate_2365", "barabbas_399", "herod_1505"],
    [JERUSALEM],
  ),
  event(
    "The Crucifixion",
    33,
    "Matt 27:32-56; Mark 15:21-41; Luke 23:26-49; John 19:16-37",
    ["simon_2749", "mary_1938", MARY_MAGDALENE, JOHN],
    ["golgotha_487"],
  ),
  event(
    "The Burial of Jesus",
    33,
    "Matt 27:57-66; Mark 15:42-47; Luke 23:50-56; John 19:38-42",
    ["joseph_1716", "nicodemus_2204", MARY_MAGDALENE],
    [JERUSALEM],
  ),
  event(
    "The Resurrection",
    33,
    "Matt 28:1-10; Mark 16:1-11; Luke 24:1-12; John 20:1-18",
    [MARY_MAGDALENE, PETER, JOHN],
    [JERUSALEM],
  ),
  event("The Road to Emmaus", 33, "Luke 24:13-35", [], ["emmaus_382"]),
  event(
    "Jesus Appears to the Disciples",
    33,
    "Luke 24:36-49; John 20:19-29",
    ["thomas_2851"],
    [JERUSALEM],
  ),
  event(
    "Breakfast by the Sea",
    33,
    "John 21:1-25",
    [PETER, JOHN, "thomas_2851"],
    ["sea_of_galilee_1032"],
  ),
  event("The Great Commission", 33, "Matt 28:16-20; Mark 16:14-18", [], ["galilee_433"]),
];

const JACOB = "israel_682";
const MOSES = "moses_2108";
const JOSHUA = "joshua_1727";
const SAMUEL = "samuel_2469";
const DAVID = "david_994";
const BETHLEHEM = "bethlehem_218";

const OLD_TESTAMENT_EVENTS: readonly AuthoredEvent[] = [
  scene(
    "The Binding of Isaac",
    -1872,
    "Gen 22:1-19",
    ["abraham_58", "isaac_616"],
    ["mount_moriah_848"],
  ),
  scene("Jacob’s Dream", -1760, "Gen 28:10-22", [JACOB], ["bethel_202"]),
  scene("Jacob Wrestles with God", -1739, "Gen 32:22-32", [JACOB], ["peniel_930"]),
  scene("The Burning Bush", -1491, "Exod 3:1-4:17", [MOSES], ["mount_sinai_855"]),
  scene(
    "The Crossing of the Sea",
    -1491,
    "Exod 14:1-15:21",
    [MOSES, "miriam_2087"],
    ["pi-hahiroth_948", "red_sea_986"],
  ),
  scene("The Golden Calf", -1491, "Exod 32", [MOSES, "aaron_1", JOSHUA], ["mount_sinai_855"]),
  scene(
    "The Twelve Spies",
    -1490,
    "Num 13-14",
    [MOSES, JOSHUA, "caleb_537"],
    ["kadesh-barnea_663"],
  ),
  scene("The Fall of Jericho", -1451, "Josh 6", [JOSHUA, "rahab_2388"], ["jericho_634"]),
  scene("The Sun Stands Still", -1451, "Josh 10:1-15", [JOSHUA], ["gibeon_470"]),
  scene(
    "Ruth and Boaz",
    -1312,
    "Ruth 1:19-4:17",
    ["ruth_2450", "naomi_2147", "boaz_519"],
    [BETHLEHEM],
  ),
  scene("The Call of Samuel", -1135, "1Sam 3", [SAMUEL, "eli_1072"], ["shiloh_1081"]),
  scene("David Is Anointed", -1070, "1Sam 16:1-13", [DAVID, SAMUEL, "jesse_903"], [BETHLEHEM]),
  scene("David Spares Saul", -1061, "1Sam 23:29-24:22", [DAVID, "saul_2478"], ["engedi_389"]),
  scene(
    "David Takes Jerusalem",
    -1048,
    "2Sam 5:6-10; 1Chr 11:4-9",
    [DAVID, "joab_1617"],
    [JERUSALEM],
  ),
  scene("The Temple Is Dedicated", -1004, "1Kgs 8; 2Chr 5:2-7:10", ["solomon_2762"], [JERUSALEM]),
  scene(
    "Elijah on Mount Carmel",
    -906,
    "1Kgs 18:16-46",
    ["elijah_1131", "ahab_113"],
    ["mount_carmel_831", "kishon_705"],
  ),
  scene(
    "Naaman Is Healed",
    -894,
    "2Kgs 5",
    ["naaman_2122", "elisha_1153"],
    ["samaria_1022", "jordan_653"],
  ),
  scene(
    "Samaria Is Taken",
    -721,
    "2Kgs 17:5-23",
    ["hoshea_1559", "shalmaneser_2529"],
    ["samaria_1022"],
  ),
  scene(
    "Sennacherib Threatens Jerusalem",
    -710,
    "2Kgs 18:13-19:36; Isa 36-37",
    ["hezekiah_1512", "isaiah_617"],
    [JERUSALEM],
  ),
  scene(
    "Jerusalem Is Destroyed",
    -586,
    "2Kgs 25:1-21; Jer 52:4-27",
    ["zedekiah_1950", "nebuzar-adan_2169"],
    [JERUSALEM],
  ),
  scene("Daniel in the Lions’ Den", -537, "Dan 6", ["daniel_975", "darius_980"], ["babylon_151"]),
  scene(
    "The Exiles Come Home",
    -536,
    "Ezra 1:1-2:2",
    ["zerubbabel_3054", "joshua_893"],
    [JERUSALEM],
  ),
  scene(
    "The Second Temple Is Finished",
    -515,
    "Ezra 6:13-22",
    ["zerubbabel_3054", "haggai_1349"],
    [JERUSALEM],
  ),
  scene(
    "Esther Saves Her People",
    -474,
    "Esth 4-8",
    ["esther_1343", "mordecai_2107", "haman_1360", "ahasuerus_117"],
    ["susa_1118"],
  ),
  scene("Nehemiah Rebuilds the Wall", -445, "Neh 2:11-6:16", ["nehemiah_2172"], [JERUSALEM]),
];

export const AUTHORED_EVENTS: readonly AuthoredEvent[] = [
  ...OLD_TESTAMENT_EVENTS,
  ...GOSPEL_EVENTS,
  scene("Peter Raises Dorcas", 41, "Acts 9:36-43", [PETER, "dorcas_2810"], ["joppa_652"]),
  scene("Peter’s Vision on the Roof", 41, "Acts 10:9-23", [PETER, "simon_2753"], ["joppa_652"]),
];
