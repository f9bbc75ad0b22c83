/** The first chapter, from the World English Bible. */
export const RUTH_1 = [
  "In the days when the judges judged, there was a famine in the land. A certain man of Bethlehem Judah went to live in the country of Moab with his wife and his two sons.",
  "The name of the man was Elimelech, and the name of his wife Naomi. The names of his two sons were Mahlon and Chilion, Ephrathites of Bethlehem Judah. They came into the country of Moab and lived there.",
  "Elimelech, Naomi’s husband, died; and she was left with her two sons.",
  "They took for themselves wives of the women of Moab. The name of the one was Orpah, and the name of the other was Ruth. They lived there about ten years.",
  "Mahlon and Chilion both died, and the woman was bereaved of her two children and of her husband.",
  "Then she arose with her daughters-in-law, that she might return from the country of Moab; for she had heard in the country of Moab how Yahweh had visited his people in giving them bread.",
  "She went out of the place where she was, and her two daughters-in-law with her. They went on the way to return to the land of Judah.",
  "Naomi said to her two daughters-in-law, “Go, return each of you to her mother’s house. May Yahweh deal kindly with you, as you have dealt with the dead and with me.",
  "May Yahweh grant you that you may find rest, each of you in the house of her husband.” Then she kissed them, and they lifted up their voices, and wept.",
  "They said to her, “No, but we will return with you to your people.”",
] as const;

export const WHERE_YOU_GO =
  "Where you go, I will go; and where you stay, I will stay. Your people will be my people, and your God my God.";

export const UNDER_WHOSE_WINGS =
  "May Yahweh repay your work, and a full reward be given to you from Yahweh, the God of Israel, under whose wings you have come to take refuge.";
