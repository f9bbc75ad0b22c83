import type { HappeningTexts } from "./types";

/** Abraham, Isaac, Jacob and his sons; and Job. */
export const PATRIARCHS: HappeningTexts = {
  "Birth of Abraham":
    "Terah has a son in Ur of the Chaldeans, Abram, whom God will later name Abraham. Nahor and Haran are his brothers.",
  "Lifetime of Abraham":
    "At seventy-five Abraham leaves Haran for a land that God will show him. At a hundred he has the son whom he was promised, Isaac, and he lives to be 175.",
  "Death of Terah":
    "Terah set out for Canaan with Abram and Lot but settled on the way, in Haran. There he dies at the age of 205.",
  "Abraham Enters Canaan":
    "“Leave your country,” God says to Abram, and he goes, with his wife Sarai and his nephew Lot. At Shechem God promises this land to his children, and Abram builds an altar.",
  "Abrahamic Covenant":
    "God calls Abram away from his father’s house and promises to make him a great nation. “All the families of the earth will be blessed through you.”",
  "Abraham Goes to Egypt":
    "Famine drives Abram to Egypt, where he passes off his beautiful wife as his sister to save his life. Pharaoh takes her into his palace, plagues tell him the truth, and he sends them both away.",
  "Sojourn in Canaan and Egypt":
    "Exodus gives Israel’s stay in Egypt as 430 years, to the very day. Paul counts as many from God’s promise to Abraham to the law, and the traditional dates follow him: the years in Canaan are part of the 430.",
  "Abraham and Lot Separate":
    "The land cannot feed the flocks of both, and their herdsmen quarrel. Abram lets his nephew choose, and Lot takes the well-watered plain near Sodom, while Abram stays in Canaan.",
  "Birth of Ishmael":
    "An angel meets Hagar, Sarai’s servant, by a well in the desert and promises her a son. She names God “the God who sees me” and bears Abram his first child, Ishmael.",
  "Lifetime of Ishmael":
    "Ishmael is born to Hagar when Abram is eighty-six, and dies at the age of 137.",
  "Sodom Destroyed":
    "Abraham pleads with God to spare Sodom for the sake of ten good people, but they are not found. Angels lead Lot and his family out before fire falls on the city; his wife looks back and becomes a pillar of salt.",
  "Birth of Isaac":
    "Sarah, who is long past the age for it, has a son, just as God has promised. Abraham names him Isaac.",
  "Lifetime of Isaac":
    "Isaac is the son in whom God’s promise to Abraham lives on. He reaches 180 years, more than his father and more than his son Jacob.",
  "The Binding of Isaac":
    "God tells Abraham to offer his son Isaac on a mountain in Moriah, and Abraham lays him on the altar. An angel stops his hand, and he finds a ram caught in a thicket and offers it instead.",
  "Isaac Marries Rebekah":
    "Abraham’s servant goes to find a wife for Isaac and meets Rebekah at a well, where she draws water for him and all his camels. “I will go,” she says, and Isaac loves her.",
  "Birth of Jacob and Esau":
    "Rebekah has twins. Esau comes first, red and covered with hair, and his brother follows with a hand on Esau’s heel, and so he is named Jacob.",
  "Lifetime of Jacob":
    "Born holding his brother’s heel, Jacob becomes the father of twelve sons, from whom the tribes of Israel come. He dies in Egypt at the age of 147.",
  "Death of Abraham":
    "Abraham dies at 175, “old and contented.” His sons Isaac and Ishmael bury him together in the cave of Machpelah, where Sarah lies.",
  "Death of Ishmael": "Ishmael, Abraham’s first son, dies when he is 137 years old.",
  "Jacob’s Dream":
    "On his way to Haran Jacob sleeps with a stone under his head and sees a ladder to heaven, with angels going up and down. God promises to bring him back, and Jacob names the place Bethel.",
  "Birth of Reuben":
    "Leah has Jacob’s first son and names him Reuben. “Surely my husband will love me now,” she hopes.",
  "Birth of Simeon":
    "“The LORD has heard that I am unloved,” says Leah when she has a second son, Simeon.",
  "Birth of Levi":
    "With her third son, Levi, in her arms, Leah hopes again that Jacob will become attached to her.",
  "Birth of Judah":
    "At the birth of her fourth son Leah no longer speaks of her husband. “This time I will praise the LORD,” she says, and names the child Judah.",
  "Birth of Dan":
    "Rachel, who has no children, counts the son of her servant Bilhah as her own. “God has vindicated me,” she says, and names him Dan.",
  "Birth of Naphtali":
    "Bilhah has a second son for Rachel, who feels that she has wrestled with her sister and won. She calls the boy Naphtali.",
  "Birth of Gad":
    "Leah in turn gives Jacob her servant Zilpah, who has a son. “How fortunate!” says Leah, and names him Gad.",
  "Birth of Asher":
    "“How happy I am!” says Leah at the birth of Zilpah’s second son, and Asher is his name.",
  "Birth of Issachar":
    "God listens to Leah, and she has a fifth son of her own. She takes him as a reward and names him Issachar.",
  "Birth of Zebulun":
    "Leah calls her sixth and last son Zebulun, “a good gift” from God. Now, she hopes, Jacob will honor her.",
  "Birth of Dinah":
    "After six sons Leah has a daughter, Dinah, the only sister of Jacob’s sons whose birth is told.",
  "Birth of Joseph":
    "Rachel has waited for years when her first son is born. “God has taken away my shame,” she says, and names him Joseph, asking for one more.",
  "Lifetime of Joseph":
    "Rachel’s first son is sold by his brothers, rises to rule Egypt and saves his whole family from famine. He lives to be 110.",
  "Jacob Wrestles with God":
    "Alone by night at the Jabbok, Jacob wrestles with a stranger until daybreak and will not let him go without a blessing. He is given a new name, Israel, and goes on with a limp.",
  "Rachel Dies Giving Birth to Benjamin":
    "On the road to Bethlehem Rachel dies in giving birth to her second son. She calls him Ben-oni; his father calls him Benjamin, and sets up a pillar on her grave.",
  "Joseph Sold to Egypt":
    "Jacob loves Joseph best and gives him a robe of many colors, and the boy dreams that his brothers bow down to him. They throw him into a pit, sell him to traders and show their father the robe, dipped in blood.",
  "Birth of Perez":
    "Tamar has twins by Judah. One puts out his hand first, but his brother pushes past him, and so he is named Perez: “You have broken out first!”",
  "Joseph Imprisoned":
    "Joseph is thrown into prison, but God is with him, and he is soon in charge of the other prisoners. He explains a dream to Pharaoh’s cupbearer, who forgets him for two years, until Pharaoh has dreams of his own.",
  "Death of Isaac":
    "Isaac dies at 180, “old and full of years.” Esau and Jacob bury their father together.",
  "Joseph Promoted in Egypt":
    "Because Joseph has explained his dreams, Pharaoh puts his own ring on the young prisoner’s finger and sets him over all Egypt. Joseph is thirty years old.",
  "Seven Years of Plenty":
    "Harvest after harvest is so rich that Joseph stops counting the grain he stores in the cities of Egypt. In these years his own sons are born, Manasseh and Ephraim.",
  "Seven Years of Famine":
    "Hunger comes over every country, but in Egypt Joseph opens the storehouses. Among those who come to buy grain are the brothers who once sold him, and they do not know him.",
  "Joseph’s Brothers Go to Egypt":
    "Ten brothers bow before the governor of Egypt and do not see that he is Joseph. He calls them spies, weeps where they cannot see it, keeps Simeon and sends the others home to fetch Benjamin.",
  "Joseph’s Brothers Return to Egypt":
    "The brothers come back with Benjamin, and when a silver cup is found in his sack, Judah offers himself as a slave in his place. Then Joseph cannot hold back any longer: “I am Joseph! Is my father still alive?”",
  "Death of Jacob":
    "After seventeen years in Egypt Jacob blesses his twelve sons and asks to be buried in the cave of Machpelah, with Abraham and Isaac. He dies at the age of 147.",
  "Death of Joseph":
    "Joseph dies in Egypt at 110, sure that God will one day lead his people home. He makes them swear to take his bones with them when they go.",
  "Birth of Job":
    "Nobody tells of the day on which Job was born. He speaks of it himself, when he has lost everything: “May the day of my birth perish.”",
  "Lifetime of Job":
    "Job is a good man and a rich one, who loses his children, his wealth and his health, and receives twice as much as he had. After that he lives for another 140 years.",
  "Job’s Trial":
    "Job, a good man, loses his children, his wealth and his health, and three friends tell him that it must be his own fault. He will not have it and demands an answer; God speaks out of the storm, and blesses him again.",
  "Death of Job":
    "Job has seen his children and their children to the fourth generation when he dies, “old and full of years.”",
};
