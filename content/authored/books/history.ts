import type { AuthoredBook } from "./types";

export const HISTORY: readonly AuthoredBook[] = [
  {
    book: "Josh",
    line: "Into the promised land",
    summary:
      "Joshua leads Israel across the Jordan. Jericho falls, the land is taken and shared out among the tribes, and the people promise to serve the LORD who brought them there.",
    setting: "Canaan, in the generation after Moses.",
    outline: [
      [
        "1-5",
        "Crossing the Jordan",
        "“Be strong and courageous.” The river stops, and twelve stones mark the place.",
      ],
      [
        "6-8",
        "Jericho and Ai",
        "Walls fall, a theft is found out, and a city is taken at the second attempt.",
      ],
      ["9-12", "South and north", "A clever treaty, a long day, and a list of kings."],
      [
        "13-21",
        "The land is shared",
        "Every tribe receives its part, and the Levites their cities.",
      ],
      ["22-24", "Joshua’s farewell", "“As for me and my house, we will serve the LORD.”"],
    ],
  },
  {
    book: "Judg",
    line: "When everyone did what was right in his own eyes",
    summary:
      "Again and again Israel forgets God, falls to its enemies, cries out and is rescued by a judge. The helpers are brave and flawed, and each round ends a little lower than the last.",
    setting: "The tribes in Canaan, between Joshua and the first king.",
    outline: [
      [
        "1-2",
        "An unfinished task",
        "The tribes settle among other peoples, and the pattern is set.",
      ],
      ["3-5", "Ehud, Deborah and Barak", "A left-handed rescuer, and a prophet who leads an army."],
      [
        "6-9",
        "Gideon and his son",
        "Three hundred men with torches, and a son who makes himself king.",
      ],
      ["10-12", "Jephthah", "An outcast wins a war and loses his daughter to a vow."],
      ["13-16", "Samson", "Great strength, little wisdom, and one last prayer."],
      ["17-21", "No king in Israel", "Two dark stories of a people without direction."],
    ],
  },
  {
    book: "Ruth",
    line: "Loyal love in hard times",
    summary:
      "Two widows come to Bethlehem with nothing. Ruth gleans in the fields to feed Naomi, Boaz sees her kindness, and an ordinary family becomes the family of King David.",
    setting: "Bethlehem and Moab, in the time of the judges.",
    outline: [
      ["1", "“Wherever you go, I will go”", "Ruth leaves Moab to stay with Naomi."],
      ["2", "In the field of Boaz", "A foreigner gathers grain and meets with kindness."],
      ["3", "At the threshing floor", "Ruth asks Boaz to be their redeemer."],
      ["4", "A wedding and a child", "Naomi holds her grandson, the grandfather of David."],
    ],
  },
  {
    book: "1Sam",
    line: "Israel asks for a king",
    summary:
      "Samuel, the last judge, anoints Saul and then David. One king rises and comes apart; the other learns to trust God while he runs for his life.",
    setting: "The hill country of Israel, around the eleventh century BC.",
    outline: [
      ["1-3", "Hannah and Samuel", "A prayed-for child hears his name called in the night."],
      [
        "4-7",
        "The ark is lost and comes home",
        "The Philistines win a battle and cannot keep their prize.",
      ],
      ["8-12", "A king like the nations", "Samuel warns, the people insist, and Saul is chosen."],
      ["13-15", "Saul’s disobedience", "The king does not wait and does not listen."],
      [
        "16-20",
        "David comes to court",
        "A shepherd is anointed, kills Goliath and finds a friend in Jonathan.",
      ],
      ["21-27", "David in hiding", "Caves, deserts, and two chances for revenge not taken."],
      ["28-31", "Saul’s end", "A night visit to Endor and a lost battle on Gilboa."],
    ],
  },
  {
    book: "2Sam",
    line: "David’s reign, its glory and its grief",
    summary:
      "David becomes king over all Israel, takes Jerusalem and receives the promise of a lasting house. Then he takes another man’s wife, and sorrow enters his own home.",
    setting: "Hebron and Jerusalem, around 1000 BC.",
    outline: [
      ["1-4", "King in Hebron", "David mourns Saul and Jonathan and rules over Judah."],
      [
        "5-7",
        "Jerusalem and the promise",
        "The ark comes to the city, and God promises David a house.",
      ],
      ["8-10", "Victories", "Borders widen, and Jonathan’s lame son eats at the king’s table."],
      ["11-12", "Bathsheba and Uriah", "David sins, and Nathan tells him a story."],
      ["13-20", "A family at war", "Absalom rises against his father, who weeps for him."],
      [
        "21-24",
        "David’s last years",
        "Songs, heroes, a census, and a threshing floor bought for an altar.",
      ],
    ],
  },
  {
    book: "1Kgs",
    line: "A temple is built, a kingdom is torn in two",
    summary:
      "Solomon asks for wisdom and builds the temple, but his heart wanders. After him the kingdom splits, and Elijah stands almost alone against Ahab and Jezebel.",
    setting: "Jerusalem and Samaria, from about 970 to 850 BC.",
    outline: [
      ["1-2", "David’s successor", "Solomon comes to the throne."],
      [
        "3-8",
        "Wisdom and the temple",
        "A listening heart, seven years of building, and a prayer of dedication.",
      ],
      [
        "9-11",
        "Splendor and decline",
        "The queen of Sheba visits, and Solomon turns to other gods.",
      ],
      [
        "12-16",
        "Two kingdoms",
        "Ten tribes leave, and kings follow one another in north and south.",
      ],
      ["17-19", "Elijah", "Drought, fire on Carmel, and a still, small voice on the mountain."],
      ["20-22", "Ahab’s end", "Wars, a stolen vineyard, and a prophet who tells the truth."],
    ],
  },
  {
    book: "2Kgs",
    line: "The long road to exile",
    summary:
      "Elisha heals, feeds and advises while both kingdoms weaken. Assyria takes the north; a century and more later Babylon burns Jerusalem. A released king at the end leaves the door open a crack.",
    setting: "Israel and Judah, from about 850 to 560 BC.",
    outline: [
      ["1-2", "Elijah is taken up", "Elisha picks up his cloak."],
      ["3-8", "Elisha’s wonders", "Oil for a widow, life for a child, healing for Naaman."],
      ["9-16", "Kings and rebellions", "Jehu’s revolt, a hidden boy king, and troubled years."],
      ["17", "The northern kingdom falls", "Assyria carries Israel away, and the book says why."],
      ["18-20", "Hezekiah", "Jerusalem is besieged and spared."],
      ["21-23", "Manasseh and Josiah", "The worst of times, and a book found in the temple."],
      ["24-25", "Jerusalem falls", "The temple burns, and the people are led to Babylon."],
    ],
  },
  {
    book: "1Chr",
    line: "Israel’s story told again, with David and the temple at its center",
    summary:
      "After the exile a writer looks back to tell a small community who it is. Long family lists lead from Adam to David, whose great work is to prepare for the house of God.",
    setting: "Written after the return from Babylon, probably in the fifth or fourth century BC.",
    outline: [
      ["1-9", "From Adam to the exiles", "Names that tie a people to its past."],
      ["10-12", "David becomes king", "Saul’s death, and the warriors who came to David."],
      ["13-16", "The ark comes to Jerusalem", "A false start, a joyful procession, and a psalm."],
      [
        "17-21",
        "Promise, wars and a census",
        "God will build David a house, and a place is found for the temple.",
      ],
      [
        "22-29",
        "Plans for the temple",
        "David gathers materials, singers and gifts, and hands everything to Solomon.",
      ],
    ],
  },
  {
    book: "2Chr",
    line: "The kings of Judah, weighed by how they sought God",
    summary:
      "Solomon’s temple is built and filled with glory. Then king after king seeks God or forgets him, until the temple lies in ruins and Cyrus of Persia says, “Go up.”",
    setting: "Judah from about 970 BC to the end of the exile in 538 BC.",
    outline: [
      ["1-9", "Solomon and the temple", "Wisdom, building, prayer, and fire from heaven."],
      ["10-16", "From Rehoboam to Asa", "The kingdom divides, and trust rises and fades."],
      ["17-20", "Jehoshaphat", "A king who taught the law and sent singers ahead of his army."],
      ["21-28", "Troubled reigns", "Idols, plots, a hidden child and a closed temple."],
      ["29-32", "Hezekiah", "The doors are opened, and Passover is kept with joy."],
      ["33-35", "Manasseh and Josiah", "A wicked king repents, and a good king finds the law."],
      ["36", "Exile and return", "Jerusalem falls, and seventy years later the way home opens."],
    ],
  },
  {
    book: "Ezra",
    line: "Coming home, and starting again",
    summary:
      "Exiles return from Babylon, lay the foundation of a new temple and weep and shout together. Years later Ezra arrives with the law of God and calls the people to live by it.",
    setting: "Jerusalem under Persian rule, from 538 to about 458 BC.",
    outline: [
      ["1-2", "Permission to return", "Cyrus sends the exiles home with the temple vessels."],
      [
        "3-6",
        "The temple is rebuilt",
        "Work begins, stops, and is finished with the prophets’ help.",
      ],
      ["7-8", "Ezra’s journey", "A scribe comes from Babylon with silver, gold and no guard."],
      ["9-10", "A painful reform", "Ezra prays in grief over the people’s marriages."],
    ],
  },
  {
    book: "Neh",
    line: "Broken walls, willing hands",
    summary:
      "A cupbearer in Persia weeps for Jerusalem, asks the king for leave and rebuilds the walls in fifty-two days. Then the people gather to hear the law, and understand it.",
    setting: "Susa and Jerusalem, from 445 BC.",
    outline: [
      ["1-2", "A prayer and a request", "Nehemiah inspects the ruins by night."],
      [
        "3-7",
        "The wall goes up",
        "Families build side by side, tools in one hand, weapons in the other.",
      ],
      ["8-10", "The law is read", "Tears turn to joy, and the covenant is renewed."],
      [
        "11-13",
        "Life in the city",
        "Jerusalem is settled, the wall is dedicated, and old faults return.",
      ],
    ],
  },
  {
    book: "Esth",
    line: "For such a time as this",
    summary:
      "A Jewish orphan becomes queen of Persia and learns of a plan to destroy her people. She risks her life to speak. God is never named in the Hebrew book, and seems to stand behind every turn.",
    setting:
      "Susa, the Persian capital, in the time of Xerxes (486 to 465 BC). The book explains the feast of Purim.",
    outline: [
      ["1-2", "A new queen", "Vashti refuses, Esther is chosen, and Mordecai foils a plot."],
      [
        "3-4",
        "The decree",
        "Haman plans to destroy the Jews, and Esther decides to go to the king.",
      ],
      ["5-7", "Two banquets", "A sleepless night, an unexpected honor, and Haman’s fall."],
      ["8-10", "Rescue and feast", "The Jews may defend themselves, and sorrow turns to joy."],
    ],
  },
];
