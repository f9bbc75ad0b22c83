import type { AuthoredRoute } from "./types";

// biome-ignore format: a table reads best with one row to a line
export const ROUTES_OF_THE_PATRIARCHS: readonly AuthoredRoute[] = [
  ["007", "campaign", "Four kings invade Canaan", "Gen 14:1-7", "Chedorlaomer", "The kings of the east march down the King’s Highway and turn back by Kadesh."],
  ["012", "event_route", "Abraham returns from Damascus to Salem", "Gen 14:13-24", "Abraham", "Abraham brings Lot back and is blessed by Melchizedek."],
  ["015", "event_route", "Hagar flees toward Shur", "Gen 16", "Hagar", "The angel finds Hagar at a spring on the desert road to Egypt.", [1]],
  ["018", "event_route", "Abraham moves to Gerar", "Gen 20", "Abraham", "Abraham stays between Kadesh and Shur, then among Abimelech’s people.", [1, -2], ["", "Gerar"]],
  ["025", "event_route", "Isaac goes to Gerar", "Gen 26:1-16", "Isaac", "In a famine Isaac is told to stay in the land and not go down to Egypt.", [-3], ["", "Gerar"]],
  ["026", "event_route", "Isaac from Gerar to Beersheba", "Gen 26:17-19; Gen 26:21-25", "Isaac", "Isaac digs one well after another until there is room for him.", [1], ["Gerar", "Beersheba"]],
  ["033", "event_route", "Judah goes up to Timnah", "Gen 38", "Judah", "On the way to his sheepshearers Judah meets Tamar.", [-1]],
  ["034", "event_route", "Ten brothers from Canaan to Egypt", "Gen 42", "", "Jacob’s sons go down to buy grain from the brother they sold.", [-1]],
  ["035", "event_route", "Jacob from Beersheba to Goshen", "Gen 46", "Jacob", "Jacob moves to Egypt with all his household.", [-1], ["Beersheba", ""]],
  ["036", "event_route", "Jacob comes before Pharaoh", "Gen 47:1-10", "Jacob", "Joseph presents his father, and Jacob blesses the king."],
  ["037", "event_route", "Jacob’s burial, from Goshen to Machpelah", "Gen 50:1-14", "Joseph", "A great company carries Jacob home to the cave of his fathers."],
];

// biome-ignore format: a table reads best with one row to a line
export const ROUTES_OF_THE_WILDERNESS: readonly AuthoredRoute[] = [
  ["041", "event_route", "Aaron meets Moses at the mountain of God", "Exod 4:18-31", "Aaron", "Aaron is sent into the wilderness to meet his brother."],
  ["044", "event_route", "The spies from Kadesh to Lebo-hamath", "Num 13", "Caleb", "Twelve men explore the land from south to north for forty days.", [-2], ["", "LeboHamath"]],
  ["048", "campaign", "The wars with Sihon and Og", "Num 21:21-35", "Moses", "Israel defeats the two Amorite kings east of the Jordan."],
  ["049", "event_route", "Balaam from Pethor to Moab", "Num 22:1-40", "Balaam", "Balak sends to the Euphrates for a seer who will curse Israel."],
  ["050", "ministry", "Balaam on the heights of Moab", "Num 22:36-24:25", "Balaam", "From three summits Balaam looks on Israel and can only bless."],
];

// biome-ignore format: a table reads best with one row to a line
export const ROUTES_OF_THE_JUDGES: readonly AuthoredRoute[] = [
  ["053", "event_route", "Two spies from Shittim to Jericho and back", "Josh 2", "", "Rahab hides the spies, who wait three days in the hills.", [1], ["Shittim", ""]],
  ["057", "event_route", "Israel gathers at Mount Ebal", "Josh 8:30-35", "Joshua", "The blessings and curses of the law are read between two mountains.", [-1]],
  ["059", "event_route", "Envoys from Gibeon to Gilgal", "Josh 9:3-9; Josh 9:11-15", "", "The Gibeonites dress as if from far away and win a treaty.", [1], ["", "Gilgal"]],
  ["060", "event_route", "Israel marches on Gibeon", "Josh 9:6; Josh 9:16-27", "Joshua", "Three days after the treaty Israel finds its new allies next door.", [-1]],
  ["061", "campaign", "Five kings attack Gibeon", "Josh 10:1-5", "", "The kings of the south join against the city that made peace."],
  ["062", "campaign", "Joshua’s campaign in the south", "Josh 10", "Joshua", "After a night march to Gibeon, Joshua takes the cities of the foothills."],
  ["063", "campaign", "The king of Hazor gathers the north", "Josh 11:1-5", "", "The northern kings assemble their chariots at the waters of Merom."],
  ["064", "campaign", "Joshua’s campaign in the north", "Josh 11", "Joshua", "Joshua surprises the kings at Merom and pursues them as far as Sidon."],
  ["066", "campaign", "Judah takes Hebron and Debir", "Judg 1:1-20", "Caleb", "After Joshua’s death Judah and Simeon fight for the south."],
  ["067", "campaign", "Ehud and the king of Moab", "Judg 3:12-30", "Ehud", "Ehud kills Eglon and seizes the fords of the Jordan."],
  ["068", "campaign", "Deborah and Barak against Sisera", "Judg 4", "Barak", "Barak comes down from Mount Tabor upon nine hundred chariots."],
  ["069", "campaign", "Gideon against Midian", "Judg 6-8", "Gideon", "Three hundred men rout the Midianites and chase them over the Jordan."],
  ["070", "campaign", "Abimelech at Shechem and Thebez", "Judg 9", "Abimelech", "Gideon’s son makes himself king and destroys the city that crowned him."],
  ["071", "campaign", "Jephthah against Ammon", "Judg 10:17-12:7", "Jephthah", "The outcast of Gilead is called home to lead its army."],
  ["072", "ministry", "Samson among the Philistines", "Judg 13-16", "Samson", "Samson’s feats lead from Zorah to Timnah, Ashkelon and Gaza."],
  ["073", "event_route", "The Danites from Zorah to Laish", "Judg 18:1-28", "", "The tribe of Dan leaves the foothills for a town in the far north.", [2]],
  ["074", "campaign", "The tribes against Benjamin", "Judg 19-21", "", "The outrage at Gibeah brings a war that nearly ends a tribe."],
  ["076", "event_route", "Hannah from Ramah to Shiloh", "1Sam 1", "Hannah", "Hannah brings the son she prayed for to the house of the LORD."],
  ["077", "campaign", "The battle between Aphek and Ebenezer", "1Sam 4", "", "Israel fetches the ark from Shiloh and loses it to the Philistines."],
  ["079", "campaign", "The Philistines routed at Mizpah", "1Sam 7:3-14", "Samuel", "Thunder breaks up the attack while Samuel offers the sacrifice."],
  ["080", "ministry", "Samuel’s circuit", "1Sam 7:15-17", "Samuel", "Year by year Samuel judges Israel at Bethel, Gilgal and Mizpah."],
];
