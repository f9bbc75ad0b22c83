import type { AuthoredBook } from "./types";

export const LAW: readonly AuthoredBook[] = [
  {
    book: "Gen",
    line: "How the world began, and how one family was chosen to bless it",
    summary:
      "Genesis tells of beginnings: the world made good and then broken, and God’s patient start on mending it through one family. From Abraham to Joseph, promises are made, doubted, fought over and kept.",
    setting:
      "The book moves from Mesopotamia to Canaan and ends in Egypt. Jewish and Christian tradition honors Moses as its author; many scholars see older accounts woven together over time.",
    outline: [
      [
        "1-2",
        "The world is made",
        "Six days of making and one of rest, then a garden, a man and a woman.",
      ],
      [
        "3-5",
        "The break",
        "Trust is broken in the garden, a brother is killed, and still life goes on.",
      ],
      ["6-9", "The flood", "Noah builds an ark, and a rainbow stands over a new beginning."],
      ["10-11", "The nations", "Peoples spread over the earth, and a tower is left unfinished."],
      [
        "12-25",
        "Abraham and Sarah",
        "An old couple leaves home on a promise of land, children and blessing for all peoples.",
      ],
      [
        "26-36",
        "Isaac, Jacob and Esau",
        "A stolen blessing, a ladder to heaven, a long exile and a brother’s embrace.",
      ],
      [
        "37-50",
        "Joseph",
        "Sold by his brothers, Joseph comes to rule Egypt and saves them from famine.",
      ],
    ],
  },
  {
    book: "Exod",
    line: "Out of slavery, into a covenant",
    summary:
      "God hears the cry of slaves in Egypt and leads them out through the sea. At Mount Sinai they receive the Ten Commandments and learn to live as a people with God’s tent in their midst.",
    setting:
      "Egypt and the Sinai wilderness. The date is debated; proposals range from the fifteenth to the thirteenth century BC.",
    outline: [
      ["1-2", "Slaves in Egypt", "A new king fears Israel, and a child is hidden among the reeds."],
      ["3-6", "The burning bush", "God tells Moses his name and sends him to Pharaoh."],
      [
        "7-11",
        "The plagues",
        "Nine blows fall on Egypt, a tenth is announced, and Pharaoh will not let the people go.",
      ],
      [
        "12-15",
        "Passover and the sea",
        "A meal eaten in haste, a path through the water, a song on the far shore.",
      ],
      [
        "16-18",
        "Bread in the wilderness",
        "Manna, water from a rock, and good advice from a father-in-law.",
      ],
      [
        "19-24",
        "The covenant at Sinai",
        "Ten Commandments, laws for daily life, and a promise to keep them.",
      ],
      [
        "25-31",
        "Plans for the tabernacle",
        "A dwelling for God is described, down to its rings and curtains.",
      ],
      ["32-34", "The golden calf", "The people turn away, Moses pleads, and God forgives."],
      [
        "35-40",
        "The tabernacle is built",
        "Everyone gives, skilled hands work, and glory fills the tent.",
      ],
    ],
  },
  {
    book: "Lev",
    line: "How a holy God can live among ordinary people",
    summary:
      "Leviticus teaches Israel to bring offerings, to tell clean from unclean, to keep holy days and to treat one another justly. At its heart stand the Day of Atonement and the words “Love your neighbor as yourself.”",
    setting: "Given at Sinai, in the month after the tabernacle was set up.",
    outline: [
      ["1-7", "The offerings", "Five kinds of sacrifice, for thanks, for peace and for sin."],
      ["8-10", "The priests", "Aaron and his sons begin their service, and two of them die."],
      [
        "11-15",
        "Clean and unclean",
        "Food, birth, illness and the body, brought into order before God.",
      ],
      ["16", "The Day of Atonement", "Once a year the whole people is made clean."],
      [
        "17-22",
        "A holy life",
        "Laws for home, harvest, business and worship, and love of neighbor among them.",
      ],
      [
        "23-25",
        "Holy times",
        "The yearly feasts, the seventh year, and the jubilee that sets people free.",
      ],
      [
        "26-27",
        "Blessing, warning and vows",
        "What comes of keeping the covenant and of leaving it.",
      ],
    ],
  },
  {
    book: "Num",
    line: "Forty years between Egypt and home",
    summary:
      "Israel sets out from Sinai in good order and loses its nerve at the border of the land. A generation grows old in the wilderness while God feeds it, disciplines it and does not let it go.",
    setting:
      "The wilderness between Sinai and the plains of Moab. The name comes from its two censuses.",
    outline: [
      [
        "1-10",
        "Ready to leave Sinai",
        "The people are counted, the camp is arranged, and a blessing is given.",
      ],
      [
        "11-14",
        "To the border and back",
        "Complaints, twelve spies, and a refusal that costs forty years.",
      ],
      ["15-19", "Revolt and restoration", "Korah challenges Moses, and Aaron’s staff blossoms."],
      [
        "20-21",
        "The last stretch begins",
        "Miriam and Aaron die, Moses strikes the rock, a bronze serpent heals.",
      ],
      ["22-25", "Balaam", "A hired prophet cannot curse what God has blessed."],
      [
        "26-36",
        "A new generation",
        "A second count, a new leader, and plans for life in the land.",
      ],
    ],
  },
  {
    book: "Deut",
    line: "Moses’ farewell: remember, and choose life",
    summary:
      "On the edge of the promised land Moses speaks to people too young to remember Egypt. He retells the story, repeats the law and begs them to love God with all their heart.",
    setting:
      "The plains of Moab, across the Jordan from Jericho. A book of the law found in the temple in King Josiah’s time is often connected with Deuteronomy.",
    outline: [
      ["1-4", "Looking back", "Moses recalls the road from Sinai and what it taught."],
      ["5-11", "The heart of the law", "The Ten Commandments, and “Hear, O Israel.”"],
      [
        "12-26",
        "Laws for the land",
        "Worship, leaders, justice, and care for the stranger, the orphan and the widow.",
      ],
      ["27-30", "Blessing and curse", "Two mountains, two ways, and a call to choose life."],
      [
        "31-34",
        "Moses’ last days",
        "Joshua is appointed, a song is taught, and Moses sees the land from far off.",
      ],
    ],
  },
];
