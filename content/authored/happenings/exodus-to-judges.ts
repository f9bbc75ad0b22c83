import type { HappeningTexts } from "./types";

/** From the birth of Moses to the last of the judges. */
export const EXODUS_TO_JUDGES: HappeningTexts = {
  "Birth of Moses":
    "A Hebrew mother hides her baby from Pharaoh in a basket among the reeds of the Nile. Pharaoh’s own daughter finds him crying, pays the mother to nurse him, and brings him up as her son Moses.",
  "Lifetime of Moses":
    "The child from the basket on the Nile lives to be 120, and to the end “his eyes were not weak, and his vitality had not diminished.”",
  "Moses Flees Pharaoh":
    "Moses sees an Egyptian beating a Hebrew, kills him and hides the body in the sand. It becomes known, Pharaoh wants his life, and he escapes to the land of Midian.",
  "Birth of Caleb":
    "No verse tells of Caleb’s birth, but he gives his age: eighty-five, forty-five years after he explored the land for Moses. So he was born while his people were slaves in Egypt.",
  "Lifetime of Joshua":
    "Joshua, the son of Nun, serves the LORD and leads Israel into its land. He dies at the age of 110.",
  "The Burning Bush":
    "Moses is tending sheep when he sees a bush that burns and is not burned up. Out of the fire God calls him by name, says who he is, “I AM WHO I AM,” and sends him to free Israel from Pharaoh.",
  "Exodus from Egypt":
    "Pharaoh will not let Israel go, and plague after plague strikes Egypt. When in one night all its firstborn die, he sends the people out in such haste that they carry off their dough before it has risen.",
  "The Crossing of the Sea":
    "With Pharaoh’s chariots behind them and the sea before them, the Israelites cry out in fear. God parts the water, they walk through on dry ground, and the sea closes over the army; Miriam leads the women in dancing.",
  "Wilderness Wanderings":
    "God leads Israel into the desert with a pillar of cloud and of fire, and gives the hungry, grumbling people manna and water from a rock. Forty years pass before they come to a land where they can live.",
  "Ten Commandments Given":
    "Mount Sinai smokes and trembles, and a horn sounds louder and louder. God speaks to the people whom he brought out of slavery and gives them ten commandments to live by.",
  "The Golden Calf":
    "Moses stays long on the mountain, and the people have Aaron make them a god, a calf of gold. Moses smashes the stone tablets at the sight of it, and then pleads with God to forgive them.",
  "Tabernacle Built":
    "Men and women bring gold, yarn and wood for God’s tent, until Moses has to tell them to stop. When Bezalel and the others have finished it, a cloud covers it, and the glory of the LORD fills it.",
  "The Twelve Spies":
    "Twelve men explore Canaan and bring back a huge cluster of grapes and stories of giants. Only Caleb and Joshua trust God to give them the land, and the people who will not go must wander for forty years.",
  "Death of Moses":
    "From Mount Nebo God shows Moses the whole land that he will not enter. He dies there at 120, and to this day nobody knows where he is buried.",
  "Crossing the Jordan into Canaan":
    "“Be strong and courageous,” God tells Joshua. Rahab hides his two spies in Jericho, and when the priests who carry the ark step into the Jordan, the river stands still and all Israel crosses on dry ground.",
  "War with the Canaanites":
    "Under Joshua the Israelites take Jericho and Ai, are tricked into peace with Gibeon, and defeat the kings of the south and the north. Then “the land had rest from war.”",
  "The Fall of Jericho":
    "Once a day for six days Israel marches around Jericho behind the ark, and on the seventh day seven times. The horns sound, the people shout, the wall falls, and only Rahab and her family are spared.",
  "The Sun Stands Still":
    "Five kings attack Gibeon for making peace with Israel, and Joshua marches all night to help. Hailstones fall on the fleeing armies, and at his word the sun stands still until the battle is won.",
  "Dividing the Land":
    "Joshua is old, and much land is still to be taken. The tribes receive their shares by lot, and Caleb, who is eighty-five and as strong as ever, asks for the hill country that he was promised.",
  "Death of Joshua":
    "Joshua dies at the age of 110 and is buried on his own land at Timnath-serah, in the hills of Ephraim.",
  "Israel under Cushan-rishathaim":
    "The Israelites forget God and serve the Baals. For eight years they are subject to Cushan-rishathaim, the king of Aram-naharaim.",
  "Deliverance by Othniel":
    "Again and again Israel turns to other gods, falls to its enemies and is saved by a judge. Othniel, of Caleb’s family, is the first: he defeats Cushan-rishathaim, and the land has rest for forty years.",
  "Israel under Eglon of Moab":
    "With help from Ammon and Amalek, King Eglon of Moab defeats Israel and takes the City of Palms. The Israelites serve him for eighteen years.",
  "Deliverance by Ehud":
    "Left-handed Ehud brings King Eglon the tribute, asks to see him alone and stabs him with a hidden sword. Before the servants dare to open the door he is away, calling Israel to arms.",
  "Israel under Jabin of Hazor":
    "King Jabin of Hazor has nine hundred chariots of iron and a commander named Sisera. For twenty years he treats Israel cruelly, until they cry out to God.",
  "Deliverance by Barak and Deborah":
    "The prophetess Deborah calls Barak to fight, and he will go only if she comes too. Sisera’s chariots are routed, and he dies in his sleep at the hands of Jael, in whose tent he thought he was safe.",
  "Israel under Midian":
    "Year after year the Midianites come like locusts, with camels beyond counting, and strip the fields bare. The Israelites hide in caves for seven years, then cry to God, who sends a prophet.",
  "Deliverance by Gideon":
    "Gideon is threshing wheat in hiding when God sends him to save Israel, and he asks for one sign after another. With only three hundred men, horns, jars and torches he throws the camp of Midian into panic by night.",
  "Abimelech Makes Himself King":
    "Gideon’s son Abimelech murders his seventy brothers and is made king at Shechem. Three years later the city turns against him, and at Thebez a woman drops a millstone on his head.",
  "Judgeship of Tola":
    "After the violent days of Abimelech, Tola of Issachar rises to save Israel. He judges the people for twenty-three years from his home at Shamir.",
  "Judgeship of Jair":
    "Jair of Gilead judges Israel for twenty-two years. His thirty sons ride on thirty donkeys and have a town each.",
  "Oppression by Ammon and Philistia":
    "Israel serves every god around it, and is crushed by the Philistines and the Ammonites. “Go and cry out to the gods you have chosen,” says God; but when the people give them up, he can no longer bear their misery.",
  "Deliverance by Jephthah":
    "Jephthah, driven out by his brothers, is fetched back to fight the Ammonites. He vows to sacrifice whatever comes out of his house to greet him if he wins, and it is his daughter, his only child.",
  "Judgeship of Ibzan":
    "Ibzan of Bethlehem judges Israel for seven years. He has thirty sons and thirty daughters and finds all of them husbands and wives from other clans.",
  "Judgeship of Elon":
    "Elon, a man of Zebulun, judges Israel for ten years and is buried in his own land, at Aijalon.",
  "Judgeship of Abdon":
    "Abdon from Pirathon judges Israel for eight years. His forty sons and thirty grandsons ride on seventy donkeys.",
  "Philistine Dominion":
    "For forty years the Philistines rule over Israel. When Samson fights them alone, three thousand men of Judah come to hand him over: “Do you not realize that the Philistines rule over us?”",
  "Judgeship of Samson":
    "Samson judges Israel for twenty years, while the Philistines rule. After his last and greatest blow against them his family buries him in his father’s tomb.",
  "Samson Destroys the Temple of Dagon":
    "Blind and in chains, Samson is brought out to entertain the Philistines at a feast for their god. He prays for strength just once more and pushes the pillars apart, and the temple falls on them all.",
  "Ruth and Boaz":
    "Naomi comes home to Bethlehem a bitter widow, with her daughter-in-law Ruth, who gathers leftover grain in the field of Boaz. He marries her, and the child whom Naomi holds in her lap is David’s grandfather.",
  "Judgeship of Eli":
    "Eli, the priest at Shiloh, judges Israel for forty years. He is ninety-eight and blind when word comes that his sons are dead and the ark of God is lost, and he falls from his chair and dies.",
  "The Call of Samuel":
    "At night the boy Samuel hears his name and runs to old Eli, three times. “Speak, for Your servant is listening,” he answers at last, and God tells him what will become of Eli’s house.",
  "The Ark Is Captured and Eli Dies":
    "A messenger runs from the battle to tell Eli that Israel has fled, that both his sons are dead and that the Philistines have the ark. At that last word the old man falls backward and breaks his neck.",
};
