import type { MapGeographyFeatureKind } from "../../../src/contracts/map/geography";
import type { MapCoordinate } from "../../../src/contracts/map/projection";

interface Naming {
  /** Other names that translations print. */
  readonly also?: readonly string[];
  /** Where the name means this place, when people or other places bear it too. */
  readonly within?: string;
}

export interface GazetteerEntry extends Naming {
  /** The place's key in the source tables. */
  readonly key: string;
  readonly title: string;
  readonly kind: MapGeographyFeatureKind;
  readonly point: MapCoordinate;
}

/** A place's id without "place:". */
export type GazetteerName = keyof typeof GAZETTEER;

/**
 * The best-known places and all that journeys name. Their kinds and points hold
 * against every source, and a build without sources makes its whole map of them. A river stands at
 * its biblical stretch, a region where its label belongs.
 */
export const GAZETTEER = {
  // The land: Galilee and the north
  Galilee: place("galilee_433", "Galilee", "region", [35.37, 32.86]),
  SeaOfGalilee: place("sea_of_galilee_1032", "Sea of Galilee", "body_of_water", [35.59, 32.819]),
  Capernaum: place("capernaum_274", "Capernaum", "settlement", [35.575, 32.881]),
  Bethsaida: place("bethsaida_231", "Bethsaida", "settlement", [35.631, 32.91]),
  Chorazin: place("chorazin_299", "Chorazin", "settlement", [35.564, 32.911]),
  Dalmanutha: place("dalmanutha_320", "Dalmanutha", "settlement", [35.514, 32.827]),
  Cana: place("cana_271", "Cana", "settlement", [35.303, 32.822]),
  Nazareth: place("nazareth_878", "Nazareth", "settlement", [35.298, 32.702]),
  Nain: place("nain_872", "Nain", "settlement", [35.35, 32.631]),
  CaesareaPhilippi: place(
    "caesarea_philippi_267",
    "Caesarea Philippi",
    "settlement",
    [35.693, 33.246],
  ),
  Dan: place("dan_323", "Dan", "settlement", [35.652, 33.249], {
    within: "Gen 14; Judg 18:29; Judg 20; 1Sam; 2Sam; 1Kgs; 2Kgs; Jer; Amos",
  }),
  Hazor: place("hazor_545", "Hazor", "settlement", [35.569, 33.018], {
    within: "Josh 11-12; Josh 19; Judg; 1Sam; 1Kgs; 2Kgs",
  }),
  Merom: place("merom_785", "Merom", "landmark", [35.432, 33.077]),
  MountHermon: place("mount_hermon_841", "Mount Hermon", "mountain", [35.85, 33.4], {
    also: ["Hermon"],
  }),
  MountCarmel: place("mount_carmel_831", "Mount Carmel", "mountain", [35.023, 32.672]),
  Kishon: place("kishon_705", "Kishon", "river", [35.15, 32.66]),
  Megiddo: place("megiddo_777", "Megiddo", "settlement", [35.184, 32.585]),
  Jezreel: place("jezreel_643", "Jezreel (Joshua 19:18)", "settlement", [35.328, 32.558], {
    within: "Josh 17-19; 1Sam 29; 2Sam 4; 1Kgs; 2Kgs; 2Chr",
  }),
  MountGilboa: place("mount_gilboa_837", "Mount Gilboa", "mountain", [35.414, 32.434], {
    also: ["Gilboa"],
  }),
  BethShan: place("beth-shan_232", "Beth-shan", "settlement", [35.503, 32.504]),
  GathHepher: place("gath-hepher_443", "Gath-hepher", "settlement", [35.32, 32.738]),
  Ptolemais: place("ptolemais_959", "Ptolemais", "settlement", [35.069, 32.921]),
  Tyre: place("tyre_1184", "Tyre", "settlement", [35.196, 33.271]),
  Zarephath: place("zarephath_1242", "Zarephath", "settlement", [35.295, 33.464]),
  Sidon: place("sidon_1093", "Sidon", "settlement", [35.372, 33.561], {
    within:
      "Gen 10:19; Gen 49; Josh; Judg; 2Sam; 1Kgs; Ezra; Isa; Jer; Ezek; Joel; Zech; Matt; Mark; Luke; Acts",
  }),
  Lebanon: place("lebanon_720", "Lebanon", "region", [35.85, 34.05]),
  // Samaria and the coast
  Samaria: place("samaria_1022", "Samaria", "region", [35.195, 32.276]),
  Dothan: place("dothan_342", "Dothan", "settlement", [35.24, 32.414]),
  Shechem: place("shechem_1069", "Shechem", "settlement", [35.282, 32.214], {
    within: "Gen 12; Gen 33:18; Gen 35-37; Josh 20-24; Judg; 1Kgs; 2Chr; Ps; Jer; Hos; Acts",
  }),
  Sychar: place("sychar_1119", "Sychar", "settlement", [35.289, 32.218]),
  MountEbal: place("mount_ebal_832", "Mount Ebal", "mountain", [35.273, 32.234]),
  Shiloh: place("shiloh_1081", "Shiloh", "settlement", [35.29, 32.056]),
  Bethel: place("bethel_202", "Bethel", "settlement", [35.241, 31.923]),
  "Gibeah.2": place("gibeah_467", "Gibeah (Joshua 15:57)", "settlement", [35.133, 31.433], {
    within: "Josh 15:57",
  }),
  Ai: place("ai_36", "Ai", "settlement", [35.261, 31.917], { within: "Gen; Josh; Ezra; Neh" }),
  AbelMeholah: place("abel-meholah_8", "Abel-meholah", "settlement", [35.561, 32.374]),
  Caesarea: place("caesarea_266", "Caesarea", "settlement", [34.892, 32.5]),
  Antipatris: place("antipatris_70", "Antipatris", "settlement", [34.931, 32.105]),
  Aphek: place("aphek_72", "Aphek (Joshua 12:18)", "settlement", [34.93, 32.105], {
    within: "Josh 12; 1Sam",
  }),
  Ebenezer: place("ebenezer_350", "Ebenezer", "landmark", [34.964, 32.105], { within: "1Sam 4-5" }),
  Joppa: place("joppa_652", "Joppa", "settlement", [34.753, 32.054]),
  Lydda: place("lydda_741", "Lydda", "settlement", [34.9, 31.95]),
  Ekron: place("ekron_364", "Ekron", "settlement", [34.852, 31.777]),
  Ashdod: place("ashdod_101", "Ashdod", "settlement", [34.658, 31.757]),
  Azotus: place("azotus_132", "Azotus", "settlement", [34.637, 31.778]),
  Ashkelon: place("ashkelon_103", "Ashkelon", "settlement", [34.546, 31.664]),
  Gath: place("gath_442", "Gath", "settlement", [34.847, 31.7]),
  Gaza: place("gaza_446", "Gaza", "settlement", [34.464, 31.504]),
  // Judah
  Judea: place("judea_657", "Judea", "region", [35.03, 31.6]),
  Jerusalem: place("jerusalem_636", "Jerusalem", "settlement", [35.234, 31.777], {
    also: ["Zion"],
  }),
  MountZion: place("mount_zion_860", "Mount Zion", "mountain", [35.229, 31.772]),
  MountMoriah: place("mount_moriah_848", "Mount Moriah", "mountain", [35.236, 31.778], {
    also: ["Moriah"],
  }),
  MountOfOlives: place("mount_of_olives_861", "Mount of Olives", "mountain", [35.246, 31.778]),
  Kidron: place("kidron_687", "Kidron", "valley", [35.238, 31.777]),
  Gethsemane: place("gethsemane_462", "Gethsemane", "landmark", [35.239, 31.779]),
  Golgotha: place("golgotha_487", "Golgotha", "landmark", [35.23, 31.778]),
  Bethany: place("bethany_186", "Bethany", "settlement", [35.256, 31.772], {
    within: "Matt; Mark; Luke; John 11-12",
  }),
  Bethphage: place("bethphage_229", "Bethphage", "settlement", [35.251, 31.778]),
  Emmaus: place("emmaus_382", "Emmaus", "settlement", [35.164, 31.793]),
  Bethlehem: place("bethlehem_218", "Bethlehem", "settlement", [35.208, 31.704], {
    within:
      "Gen; Judg 17-19; Ruth; 1Sam; 2Sam; 1Chr 11; 2Chr; Ezra; Neh; Jer; Mic; Matt; Luke; John",
  }),
  Nob: place("nob_900", "Nob", "settlement", [35.244, 31.793]),
  Gibeah: place("gibeah_466", "Gibeah", "settlement", [35.231, 31.823], {
    within: "Judg; 1Sam; 2Sam; 1Chr; 2Chr; Isa; Hos",
  }),
  "Ramah.2": place("ramah_975", "Ramah (1 Samuel 1:1)", "settlement", [35.232, 31.854], {
    within: "1Sam",
  }),
  Mizpah: place("mizpah_811", "Mizpah", "settlement", [35.216, 31.885], {
    within: "Judg 20-21; 1Sam 7-10; 1Kgs; 2Kgs; 2Chr; Neh; Jer",
  }),
  Gibeon: place("gibeon_470", "Gibeon", "settlement", [35.183, 31.847], {
    within: "Josh; 2Sam; 1Kgs; 1Chr; 2Chr; Neh; Isa; Jer",
  }),
  BethHoron: place("beth-horon_214", "Beth-horon", "settlement", [35.084, 31.895]),
  KiriathJearim: place("kiriath-jearim_701", "Kiriath-jearim", "settlement", [35.104, 31.809]),
  BethShemesh: place("beth-shemesh_234", "Beth-shemesh", "settlement", [34.975, 31.751], {
    within: "Josh 15; Josh 21; 1Sam; 1Kgs; 2Kgs; 1Chr; 2Chr",
  }),
  Azekah: place("azekah_128", "Azekah", "settlement", [34.936, 31.7]),
  Libnah: place("libnah_728", "Libnah", "settlement", [34.873, 31.63], {
    within: "Josh; 2Kgs; 1Chr; 2Chr; Isa; Jer",
  }),
  Lachish: place("lachish_711", "Lachish", "settlement", [34.849, 31.565]),
  Eglon: place("eglon_361", "Eglon", "settlement", [34.928, 31.492], { within: "Josh" }),
  Makkedah: place("makkedah_760", "Makkedah", "settlement", [34.967, 31.535]),
  Adullam: place("adullam_31", "Adullam", "settlement", [35.002, 31.652]),
  Keilah: place("keilah_681", "Keilah", "settlement", [35.004, 31.614], {
    within: "Josh; 1Sam; Neh",
  }),
  Hereth: place("hereth_563", "Hereth", "landmark", [35.043, 31.614]),
  Hebron: place("hebron_551", "Hebron", "settlement", [35.102, 31.525], {
    within: "Gen; Num 13; Josh; Judg; 1Sam; 2Sam; 1Kgs; 1Chr 11-12; 2Chr",
  }),
  Mamre: place("mamre_762", "Mamre", "landmark", [35.105, 31.557], { within: "Gen 13; Gen 18-50" }),
  Machpelah: place("machpelah_748", "Machpelah", "landmark", [35.111, 31.525]),
  Debir: place("debir_325", "Debir", "settlement", [35.015, 31.432], {
    within: "Josh 10:38-12:24; Josh 21; Judg",
  }),
  Ziph: place("ziph_1266", "Ziph", "settlement", [35.135, 31.475], {
    within: "Josh 15:55; 1Sam; 2Chr",
  }),
  Maon: place("maon_764", "Maon", "settlement", [35.134, 31.409], { within: "Josh; 1Sam" }),
  Carmel: place("carmel_278", "Carmel", "settlement", [35.133, 31.423], { within: "1Sam; 2Sam" }),
  EnGedi: place("engedi_389", "En-gedi", "settlement", [35.383, 31.45]),
  Ziklag: place("ziklag_1259", "Ziklag", "settlement", [34.682, 31.391]),
  Besor: place("besor_181", "Besor", "river", [34.49, 31.3]),
  Beersheba: place("beersheba_170", "Beersheba", "settlement", [34.841, 31.245]),
  Negev: place("negeb_885", "Negev", "region", [34.8, 31.05], {
    also: ["South"],
    within: "Gen; Num; Deut; Josh; Judg; 1Sam; 2Chr; Jer",
  }),
  Jericho: place("jericho_634", "Jericho", "settlement", [35.445, 31.872]),
  Gilgal: place("gilgal_476", "Gilgal", "settlement", [35.46, 31.882], {
    within: "Josh; Judg; 1Sam; 2Sam; Hos; Amos; Mic",
  }),
  // The Jordan and beyond
  Canaan: place("canaan_272", "Canaan", "region", [35.1, 32.05], {
    within: "Gen 11-50; Exod; Lev; Num; Deut; Josh; Judg; Ps; Acts",
  }),
  Jordan: place("jordan_653", "Jordan", "river", [35.547, 31.838]),
  SaltSea: place("salt_sea_1021", "Salt Sea", "body_of_water", [35.5, 31.5]),
  Sodom: place("sodom_1107", "Sodom", "settlement", [35.449, 31.208]),
  Gomorrah: place("gomorrah_489", "Gomorrah", "settlement", [35.449, 31.208]),
  Shittim: place("shittim_1086", "Shittim", "settlement", [35.674, 31.84]),
  MountNebo: place("mount_nebo_849", "Mount Nebo", "mountain", [35.75, 31.767]),
  Pisgah: place("pisgah_950", "Pisgah", "mountain", [35.726, 31.768]),
  Heshbon: place("heshbon_565", "Heshbon", "settlement", [35.809, 31.801]),
  Rabbah: place("rabbah_966", "Rabbah", "settlement", [35.934, 31.955], {
    within: "Deut; 2Sam; 1Chr; Jer; Ezek; Amos",
  }),
  Gilead: place("gilead_475", "Gilead", "region", [35.8, 32.35], {
    within:
      "Gen; Num 32; Deut; Josh 12-13; Judg 10; Judg 20; 1Sam; 2Sam; 1Kgs; 2Kgs; Ps; Song; Jer; Ezek; Hos; Amos; Obad; Mic; Zech",
  }),
  "Mizpah.2": place("mizpah_809", "Mizpah (Genesis 31:49)", "settlement", [35.777, 32.119], {
    within: "Gen; Judg 10-11",
  }),
  Mahanaim: place("mahanaim_756", "Mahanaim", "settlement", [35.687, 32.186]),
  Peniel: place("peniel_930", "Peniel", "settlement", [35.692, 32.187]),
  Jabbok: place("jabbok_609", "Jabbok", "river", [35.72, 32.19]),
  Succoth: place("succoth_1113", "Succoth", "settlement", [35.621, 32.197], {
    within: "Gen; Josh; Judg; 1Kgs; 2Chr; Ps",
  }),
  // Elijah was one of the settlers of Gilead.
  Tishbe: place("tishbe_1171", "Tishbe", "settlement", [35.7, 32.4]),
  Cherith: place("cherith_286", "Cherith", "river", [35.66, 32.4]),
  Decapolis: place("decapolis_328", "Decapolis", "region", [35.72, 32.7]),
  Bashan: place("bashan_159", "Bashan", "region", [36, 32.9]),
  Arnon: place("arnon_92", "Arnon", "river", [35.8, 31.44]),
  Moab: place("moab_815", "Moab", "region", [35.76, 31.28], {
    within:
      "Gen 36; Exod; Num; Deut; Josh; Judg; Ruth; 1Sam; 2Sam; 1Kgs; 2Kgs; 2Chr; Neh; Ps; Isa; Jer; Ezek; Dan; Amos; Mic; Zeph",
  }),
  "Mizpeh.3": place("mizpeh_814", "Mizpeh (1 Samuel 22:3)", "settlement", [35.701, 31.181], {
    within: "1Sam 22",
  }),
  ValleyOfZered: place("valley_of_zered_1224", "Valley of Zered", "valley", [35.77, 30.95]),
  IyeAbarim: place("iye-abarim_606", "Iye-abarim", "landmark", [35.779, 30.956]),
  Oboth: place("oboth_906", "Oboth", "landmark", [35.19, 30.617]),
  Edom: place("edom_357", "Edom", "region", [35.55, 30.55], {
    within:
      "Gen 32; Gen 36:16-43; Exod; Num; Josh; Judg; 1Sam; 2Sam; 1Kgs; 2Kgs; 1Chr; 2Chr; Ps; Isa; Jer; Lam; Ezek; Dan; Joel; Amos; Obad; Mal",
  }),
  // Egypt and the wilderness
  Egypt: place("egypt_362", "Egypt", "region", [31.25, 30.2]),
  Nile: place("nile_895", "Nile", "river", [31.28, 29.85]),
  Goshen: place("goshen_490", "Goshen", "region", [31.834, 30.799], { within: "Gen; Exod" }),
  Rameses: place("rameses_980", "Rameses", "settlement", [31.834, 30.799]),
  "Succoth.2": place("succoth_1114", "Succoth (Exodus 12:37)", "settlement", [32.099, 30.553]),
  Etham: place("etham_417", "Etham", "landmark", [32.352, 30.861]),
  PiHahiroth: place("pi-hahiroth_948", "Pi-hahiroth", "landmark", [32.42, 30.17]),
  RedSea: place("red_sea_986", "Red Sea", "body_of_water", [33, 28.75]),
  Marah: place("marah_765", "Marah", "landmark", [32.943, 29.346]),
  Elim: place("elim_369", "Elim", "landmark", [32.916, 29.255]),
  Sin: place("sin_1097", "Sin", "region", [33.537, 29.148], { within: "Exod 16-17; Num 33" }),
  Rephidim: place("rephidim_996", "Rephidim", "landmark", [33.88, 28.623]),
  MountSinai: place("mount_sinai_855", "Mount Sinai", "mountain", [33.973, 28.54], {
    also: ["Sinai", "Horeb"],
  }),
  Midian: place("midian_796", "Midian", "region", [35.1, 28.55], {
    within: "Exod; Num; Josh; Judg; 1Kgs; Ps; Isa; Hab; Acts",
  }),
  KibrothHattaavah: place(
    "kibroth-hattaavah_685",
    "Kibroth-hattaavah",
    "landmark",
    [34.275, 28.789],
  ),
  Hazeroth: place("hazeroth_544", "Hazeroth", "landmark", [34.422, 28.897]),
  KadeshBarnea: place("kadesh-barnea_663", "Kadesh-barnea", "settlement", [34.422, 30.648], {
    also: ["Kadesh"],
  }),
  MountHor: place("mount_hor_842", "Mount Hor", "mountain", [35.057, 30.832], {
    within: "Num 20-33; Deut",
  }),
  Alexandria: place("alexandria_46", "Alexandria", "settlement", [29.896, 31.183]),
  // Syria and the east
  Damascus: place("damascus_322", "Damascus", "settlement", [36.306, 33.511]),
  Syria: place("syria_1122", "Syria", "region", [36.65, 34.2]),
  Riblah: place("riblah_1001", "Riblah", "settlement", [36.573, 34.46], { within: "2Kgs; Jer" }),
  Hamath: place("hamath_516", "Hamath", "settlement", [36.75, 35.136]),
  Antioch: place("antioch_68", "Antioch (Syria)", "settlement", [36.172, 36.227], {
    within: "Acts 6-12; Acts 13:1; Acts 14:26; Acts 15-18; Gal",
  }),
  Seleucia: place("seleucia_1045", "Seleucia", "harbor", [35.922, 36.124]),
  Haran: place("haran_527", "Haran", "settlement", [39.033, 36.864], {
    within: "Gen 11:31-29:35; 2Kgs; Isa; Ezek; Acts",
  }),
  Euphrates: place("euphrates_421", "Euphrates", "river", [40.15, 35.33]),
  Tigris: place("tigris_1163", "Tigris", "river", [43.26, 35.46]),
  Assyria: place("assyria_111", "Assyria", "region", [43.3, 35.9]),
  Nineveh: place("nineveh_899", "Nineveh", "settlement", [43.153, 36.359]),
  Babylon: place("babylon_151", "Babylon", "settlement", [44.422, 32.543], {
    within: "2Kgs; 1Chr; 2Chr; Ezra; Neh; Esth; Ps; Isa; Jer; Ezek; Dan; Mic; Zech; Matt; Acts",
  }),
  Ahava: place("ahava_34", "Ahava", "river", [44.3, 32.75]),
  Ur: place("ur_1189", "Ur", "settlement", [46.104, 30.962], { within: "Gen; Neh" }),
  Susa: place("susa_1118", "Susa", "settlement", [48.258, 32.189]),
  // Their outlines are those of the Persian empire. As regions they would claim Sinai and Dan.
  Persia: place("persia_938", "Persia", "province", [52.5, 30]),
  BeyondTheRiver: place("river_244", "Region West of the Euphrates", "province", [37.2, 34.9], {
    within: "Ezra; Neh",
  }),
  // Asia Minor and the islands
  Tarsus: place("tarsus_1140", "Tarsus", "settlement", [34.892, 36.913]),
  Cilicia: place("cilicia_300", "Cilicia", "region", [35.2, 37.05]),
  Derbe: place("derbe_330", "Derbe", "settlement", [33.361, 37.349]),
  Lystra: place("lystra_742", "Lystra", "settlement", [32.338, 37.602]),
  Iconium: place("iconium_590", "Iconium", "settlement", [32.492, 37.872]),
  "Antioch.2": place("antioch_69", "Antioch (Pisidia)", "settlement", [31.189, 38.306], {
    within: "Acts 13:14-14:21; 2Tim",
  }),
  Perga: place("perga_936", "Perga", "settlement", [30.854, 36.96]),
  Attalia: place("attalia_120", "Attalia", "settlement", [30.704, 36.881]),
  Galatia: place("galatia_431", "Galatia", "region", [32.4, 38.5]),
  Phrygia: place("phrygia_946", "Phrygia", "region", [30.7, 38.85]),
  Asia: place("asia_108", "Asia", "region", [28.3, 38.4]),
  Mysia: place("mysia_865", "Mysia", "region", [28, 39.8]),
  Troas: place("troas_1182", "Troas", "settlement", [26.159, 39.752]),
  Assos: place("assos_110", "Assos", "settlement", [26.337, 39.491]),
  Mitylene: place("mitylene_808", "Mitylene", "settlement", [26.547, 39.11]),
  Chios: place("chios_296", "Chios", "island", [26.137, 38.37]),
  Samos: place("samos_1024", "Samos", "island", [26.94, 37.69]),
  Ephesus: place("ephesus_400", "Ephesus", "settlement", [27.341, 37.939]),
  Miletus: place("miletus_801", "Miletus", "settlement", [27.276, 37.531]),
  Laodicea: place("laodicea_716", "Laodicea", "settlement", [29.108, 37.836]),
  Cos: place("coos_308", "Cos", "island", [27.287, 36.893]),
  Rhodes: place("rhodes_1000", "Rhodes", "island", [28.22, 36.44]),
  Cnidus: place("cnidus_304", "Cnidus", "settlement", [27.375, 36.686]),
  Patara: place("patara_924", "Patara", "settlement", [29.314, 36.26]),
  Myra: place("myra_864", "Myra", "settlement", [29.985, 36.259]),
  Cyprus: place("cyprus_316", "Cyprus", "island", [33, 35]),
  Salamis: place("salamis_1016", "Salamis", "settlement", [33.902, 35.185]),
  Paphos: place("paphos_919", "Paphos", "settlement", [32.404, 34.756]),
  Crete: place("crete_310", "Crete", "island", [24.893, 35.31]),
  FairHavens: place("fair_havens_424", "Fair Havens", "harbor", [24.8, 34.93]),
  Cauda: place("clauda_280", "Cauda", "island", [24.083, 34.833], { also: ["Clauda"] }),
  // Greece and Italy
  Samothrace: place("samothrace_1025", "Samothrace", "island", [25.583, 40.45]),
  Macedonia: place("macedonia_747", "Macedonia", "region", [22.85, 40.85]),
  Neapolis: place("neapolis_880", "Neapolis", "settlement", [24.415, 40.935]),
  Philippi: place("philippi_942", "Philippi", "settlement", [24.285, 41.012]),
  Amphipolis: place("amphipolis_59", "Amphipolis", "settlement", [23.847, 40.82]),
  Apollonia: place("apollonia_76", "Apollonia", "settlement", [23.47, 40.624]),
  Thessalonica: place("thessalonica_1158", "Thessalonica", "settlement", [22.946, 40.638]),
  Berea: place("berea_177", "Berea", "settlement", [22.2, 40.518], { also: ["Beroea"] }),
  Greece: place("greece_495", "Greece", "region", [22.6, 38.55]),
  Achaia: place("achaia_16", "Achaia", "region", [22.2, 37.8]),
  Athens: place("athens_118", "Athens", "settlement", [23.727, 37.972]),
  Corinth: place("corinth_306", "Corinth", "settlement", [22.879, 37.906]),
  Cenchrea: place("cenchreae_281", "Cenchrea", "harbor", [22.997, 37.884], { also: ["Cenchreae"] }),
  Malta: place("melita_761", "Malta", "island", [14.412, 35.933]),
  Syracuse: place("syracuse_1121", "Syracuse", "settlement", [15.293, 37.064]),
  Rhegium: place("rhegium_999", "Rhegium", "settlement", [15.644, 38.109]),
  Puteoli: place("puteoli_963", "Puteoli", "settlement", [14.121, 40.826]),
  ForumOfAppius: place("appii_forum_427", "Forum of Appius", "settlement", [12.998, 41.466], {
    also: ["Market of Appius"],
  }),
  ThreeTaverns: place("three_taverns_1159", "Three Taverns", "settlement", [12.874, 41.562]),
  Rome: place("rome_1013", "Rome", "settlement", [12.485, 41.892]),
};

/** Few chapters name them, yet no map of the Bible goes without them. */
export const PROMINENT_CITIES: readonly GazetteerName[] = [
  "Rome",
  "Athens",
  "Corinth",
  "Ephesus",
  "Antioch",
  "Nineveh",
  "Ur",
  "Haran",
  "Capernaum",
  "Bethlehem",
  "Nazareth",
];

function place(
  key: string,
  title: string,
  kind: MapGeographyFeatureKind,
  point: MapCoordinate,
  naming: Naming = {},
): GazetteerEntry {
  return { key, title, kind, point, ...naming };
}
