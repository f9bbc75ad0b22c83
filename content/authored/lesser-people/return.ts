const LEADER_OF_RETURN = "One of the leaders who came home from Babylon with Zerubbabel.";
const returned = (servants: string) =>
  `The forefather of a family of ${servants} who came home with Zerubbabel.`;
const MESSENGER =
  "One of the leaders whom Ezra sent to Iddo at Casiphia to ask for Levites for the house of God.";
const foreignWife = (who: string) => `${who} who had married a foreign wife in Ezra’s day.`;
const LEADER = "A leader of the people who signed the covenant in Nehemiah’s day.";
const MUSICIAN =
  "One of the musicians who played the instruments of David at the dedication of Jerusalem’s wall.";

/** From the exile to the rebuilt wall. */
export const RETURN: Readonly<Record<string, string>> = {
  sheshbazzar:
    "A prince of Judah whom Cyrus made governor. He brought the temple’s vessels back to Jerusalem and laid the foundation of the house of God.",
  bigvai_496: LEADER_OF_RETURN,
  bilshan_505: LEADER_OF_RETURN,
  mispereth_2099:
    "One of the leaders who came home from Babylon with Zerubbabel. He is called Mispar in Ezra 2:2.",
  zattu_2986:
    "The forefather of a family, 945 of whom came home with Zerubbabel. Six of its men had married foreign wives in Ezra’s day.",
  bigvai_497: "The forefather of a large family that came home from Babylon.",
  hodevah_1542:
    "The forefather of a family of Levites who came home from Babylon. He is called Hodaviah in Ezra 2:40 and Yehudah in Ezra 3:9.",
  shalmai_2528: returned("temple servants"),
  asnah_345: returned("temple servants"),
  mehunim_1985: returned("temple servants"),
  mehida_1981: returned("temple servants"),
  perida_2318:
    "The forefather of a family of Solomon’s servants who came home with Zerubbabel. He is called Peruda in Ezra 2:55.",
  sophereth_2771:
    "The forefather of a family of Solomon’s servants who came home with Zerubbabel. He is called Hassophereth in Ezra 2:55.",
  sotai_2773: returned("Solomon’s servants"),
  pochereth_2364: returned("Solomon’s servants"),
  hattil_1456: returned("Solomon’s servants"),
  barzillai_413:
    "A priest who married a daughter of Barzillai the Gileadite and took that family’s name. His descendants could not find their names in the registers.",
  darius_978: "The king of Persia who had the temple in Jerusalem finished.",
  artaxerxes_313: "The king of Persia who had the rebuilding of Jerusalem stopped.",
  tabeel_2809:
    "One of those who wrote to King Artaxerxes of Persia against the people of Jerusalem.",
  rehum_2414:
    "A Persian commander who, with Shimshai the scribe, wrote to King Artaxerxes against the rebuilding of Jerusalem and its walls. With the king’s answer in hand they stopped the work by force.",
  shimshai_2707:
    "A scribe who, with the commander Rehum, wrote to King Artaxerxes against the rebuilding of Jerusalem and its walls.",
  "shethar-boznai_2674":
    "A Persian official who, with the governor Tattenai, questioned the Jews about rebuilding the temple and wrote of it to King Darius.",
  artaxerxes_314: "The king of Persia who let Ezra and Nehemiah go to Jerusalem.",
  gershom_1304: "A priest of the line of Phinehas who came home with Ezra.",
  jehiel_777:
    "The father of Obadiah, who came home with Ezra at the head of 218 men of Joab’s family.",
  shelomith_2611:
    "Josiphiah’s son, who came home with Ezra at the head of 160 men of Bani’s family.",
  bebai_421:
    "The father of Zechariah, who came home with Ezra at the head of twenty-eight men of the family of Bebai.",
  hakkatan_1354:
    "The father of Johanan, who came home with Ezra at the head of 110 men of Azgad’s family.",
  johanan_1673: "Hakkatan’s son, who came home with Ezra at the head of 110 men of Azgad’s family.",
  eliphelet_1150:
    "One of three men of Adonikam’s family who came home with Ezra, and with them sixty men.",
  shemaiah_2632:
    "One of three men of Adonikam’s family who came home with Ezra, and with them sixty men.",
  uthai_2907:
    "A man of Bigvai’s family who, with Zaccur, came home with Ezra at the head of seventy men.",
  elnathan_1178: "A leader whom Ezra sent for Levites before the journey home.",
  elnathan_1179: "One of two leaders with this name whom Ezra sent for Levites.",
  elnathan_1180: "A teacher whom Ezra sent for Levites before the journey home.",
  ariel_302: MESSENGER,
  joiarib_1682: MESSENGER,
  meshullam_2028: MESSENGER,
  shemaiah_2633: MESSENGER,
  zechariah_3019: MESSENGER,
  iddo_1596:
    "The leader at Casiphia, to whom Ezra sent for ministers for the house of God. Levites and 220 temple servants came.",
  sherebiah_2667:
    "A Levite of Mahli’s family, a man of insight, who came home with Ezra. He helped the people to understand the law and led them in praise.",
  phinehas_2351:
    "The father of Eleazar, a priest who helped to weigh the silver, the gold and the vessels that Ezra brought to the temple.",
  eliashib_1095: "The father of Jehohanan, in whose room Ezra fasted.",
  jonathan_1697:
    "Asahel’s son who, with Jahzeiah, opposed the plan to send away the foreign wives.",
  maaseiah_1854: foreignWife("A priest of the family of Jeshua"),
  eliezer_1120: foreignWife("A priest of the family of Jeshua"),
  gedaliah_1289: foreignWife("A priest of the family of Jeshua"),
  maaseiah_1855: foreignWife("A priest of the family of Harim"),
  shemaiah_2634: foreignWife("A priest of the family of Harim"),
  uzziah_2927: foreignWife("A priest of the family of Harim"),
  maaseiah_1856: foreignWife("A priest of the family of Pashhur"),
  ishmael_635: foreignWife("A priest of the family of Pashhur"),
  jozabad_1742: foreignWife("A priest of the family of Pashhur"),
  nethaneel_2195: foreignWife("A priest of the family of Pashhur"),
  eliezer_1121: foreignWife("A Levite"),
  shimei_2693: foreignWife("A Levite"),
  kelaiah_1771: foreignWife("A Levite, also called Kelita,"),
  eleazar_1067: foreignWife("A man of the family of Parosh"),
  jeziah_1607: foreignWife("A man of the family of Parosh"),
  malchiah_1902: foreignWife("A man of the family of Parosh"),
  miamin_2044: foreignWife("A man of the family of Parosh"),
  ramiah_2394: foreignWife("A man of the family of Parosh"),
  malchijah_1911: foreignWife("One of two men of the family of Parosh with this name"),
  mattaniah_1955: foreignWife("A man of the family of Elam"),
  jehiel_780: foreignWife("A man of the family of Elam"),
  eliah_1082: foreignWife("A man of the family of Elam"),
  eliashib_1097: foreignWife("A man of the family of Zattu"),
  mattaniah_1956: foreignWife("A man of the family of Zattu"),
  zabad_2948: foreignWife("A man of the family of Zattu"),
  elioenai_1140: foreignWife("A man of the family of Zattu"),
  hananiah_1388: foreignWife("A man of the family of Bebai"),
  jehohanan_788: foreignWife("A man of the family of Bebai"),
  zabbai_2951: foreignWife("A man of the family of Bebai"),
  adaiah_74: foreignWife("A man of the family of Bani"),
  malluch_1919: foreignWife("A man of the family of Bani"),
  meshullam_2030: foreignWife("A man of the family of Bani"),
  sheal_2564: foreignWife("A man of the family of Bani"),
  mattaniah_1957: foreignWife("A man of the family of Pahath-moab"),
  benaiah_447: foreignWife("A man of the family of Pahath-moab"),
  bezaleel_491: foreignWife("A man of the family of Pahath-moab"),
  chelal_927: foreignWife("A man of the family of Pahath-moab"),
  manasseh_1931: foreignWife("A man of the family of Pahath-moab"),
  maaseiah_1857: foreignWife("A man of the family of Pahath-moab"),
  eliezer_1122: foreignWife("A man of the family of Harim"),
  ishijah_628: foreignWife("A man of the family of Harim"),
  malchiah_1903: foreignWife("A man of the family of Harim"),
  shemaiah_2635: foreignWife("A man of the family of Harim"),
  shimeon_2697: foreignWife("A man of the family of Harim"),
  malluch_1920: foreignWife("A man of the family of Harim"),
  shemariah_2646: foreignWife("A man of the family of Harim"),
  shimei_2694: foreignWife("A man of the family of Hashum"),
  zabad_2949: foreignWife("A man of the family of Hashum"),
  eliphelet_1151: foreignWife("A man of the family of Hashum"),
  jeremai_847: foreignWife("A man of the family of Hashum"),
  manasseh_1932: foreignWife("A man of the family of Hashum"),
  mattathah_1962: foreignWife("A man of the family of Hashum"),
  mattenai_1965: foreignWife("A man of the family of Hashum"),
  bani_392:
    "The forefather of a family of Israelites, many of whose men had married foreign wives in Ezra’s day.",
  amram_243: foreignWife("A man of the family of Bani"),
  uel_2888: foreignWife("A man of the family of Bani"),
  maadai_1847: foreignWife("A man of the family of Bani"),
  bedeiah_429: foreignWife("A man of the family of Bani"),
  benaiah_448: foreignWife("A man of the family of Bani"),
  chelluh_928: foreignWife("A man of the family of Bani"),
  eliashib_1098: foreignWife("A man of the family of Bani"),
  meremoth_2007: foreignWife("A man of the family of Bani"),
  vaniah_2936: foreignWife("A man of the family of Bani"),
  mattaniah_1958: foreignWife("A man of the family of Bani"),
  jaasau_665: foreignWife("A man of the family of Bani"),
  mattenai_1966: foreignWife("A man of the family of Bani"),
  shimei_2695: foreignWife("A man of the family of Binnui"),
  bani_393:
    "In the Hebrew text of Ezra 10:38, one of the men who had married a foreign wife. The Berean Bible reads “from the descendants of Binnui” there.",
  binnui_510:
    "The forefather of a family of Israelites, many of whose men had married foreign wives in Ezra’s day.",
  shelemiah_2594: foreignWife("A man of the family of Binnui"),
  nathan_2157: foreignWife("A man of the family of Binnui"),
  adaiah_75: foreignWife("A man of the family of Binnui"),
  machnadebai_1879: foreignWife("A man of the family of Binnui"),
  sharai_2557: foreignWife("A man of the family of Binnui"),
  shashai_2560: foreignWife("A man of the family of Binnui"),
  shelemiah_2595: foreignWife("One of two men of the family of Binnui with this name"),
  shemariah_2647: foreignWife("A man of the family of Binnui"),
  amariah_203: foreignWife("A man of the family of Binnui"),
  zabad_2950: foreignWife("A man of the family of Nebo"),
  benaiah_449: foreignWife("A man of the family of Nebo"),
  joel_1658: foreignWife("A man of the family of Nebo"),
  mattithiah_1975: foreignWife("A man of the family of Nebo"),
  zebina_2999: foreignWife("A man of the family of Nebo"),
  sanballat_2470:
    "The Horonite who led the opposition to Nehemiah. He mocked the builders of Jerusalem’s wall, plotted to attack them and tried to lure Nehemiah away.",
  koz_1800: "The grandfather of Meremoth, who repaired a part of the wall.",
  meshullam_2031:
    "Berechiah’s son, who rebuilt two sections of the Jerusalem wall in Nehemiah’s day. His daughter married Tobiah’s son.",
  jehoiada_795:
    "Paseah’s son who, with Meshullam, repaired the Jeshanah Gate of Jerusalem in Nehemiah’s day.",
  meshullam_2032:
    "Besodeiah’s son who, with Joiada, repaired the Jeshanah Gate of Jerusalem in Nehemiah’s day.",
  paseah_2282:
    "The father of Joiada, who repaired the Jeshanah Gate of Jerusalem in Nehemiah’s day.",
  jadon_688:
    "A man of Meronoth who repaired the wall next to the Jeshanah Gate, with the men of Gibeon and Mizpah.",
  melatiah_1986:
    "A man of Gibeon who repaired the wall next to the Jeshanah Gate in Nehemiah’s day.",
  uzziel_2934:
    "Harhaiah’s son, a goldsmith who repaired a section of the Jerusalem wall in Nehemiah’s day.",
  malchijah_1912: "The son of Harim who repaired the Tower of the Ovens.",
  "pahath-moab_2266": "The father of Hasshub, who repaired the Tower of the Ovens.",
  harim_1417:
    "Forefather of an Israelite family, 320 of whom came home with Zerubbabel. Malchijah, who repaired a part of the wall, was one of them.",
  halohesh_1358: "The father of Shallum, who repaired the wall with the help of his daughters.",
  rechab_2404: "The father of Malchijah, who repaired the Dung Gate.",
  malchiah_1904:
    "Rechab’s son and the ruler of the district of Beth-haccherem, who repaired the Dung Gate in Nehemiah’s day.",
  "col-hozeh_951":
    "The father of Shallun, the ruler of the district of Mizpah, who repaired the Fountain Gate.",
  bavai_417: "The ruler of half the district of Keilah, who repaired a part of Jerusalem’s wall.",
  baruch_407:
    "Zabbai’s son, who worked hard to repair a section of Jerusalem’s wall in Nehemiah’s day.",
  hashub_1443: "A man who repaired the wall of Jerusalem opposite his house.",
  parosh_2275: "The father of Pedaiah, who repaired a part of the wall.",
  immer_600: "The father of Zadok, who repaired the wall opposite his house.",
  hanun_1406: "Zalaph’s sixth son, who repaired a section of Jerusalem’s wall in Nehemiah’s day.",
  arah_284: "The father of Shecaniah, whose son-in-law was Tobiah.",
  daughter_of_meshullam_987: "The wife of Jehohanan, whose father Tobiah opposed Nehemiah.",
  anaiah_250: "One of the men who stood at Ezra’s right when he read the law to the people.",
  shema_2617: "One of the men who stood at Ezra’s right when he read the law to the people.",
  hodijah_1545: "A Levite who helped the people understand the law when Ezra read it.",
  shabbethai_2510: "A Levite who helped the people understand the law when Ezra read it.",
  kelita_1772:
    "A Levite who helped the people understand the law when Ezra read it, and who set his seal to the covenant.",
  bani_396: "A Levite who cried out to God from the stairs when the people confessed their sins.",
  bunni_526:
    "One of the Levites who cried out to God from the platform when the people confessed their sins.",
  chenani_934:
    "One of the Levites who cried out to God from the platform when the people confessed their sins.",
  pethahiah_2321:
    "One of the Levites who called on the people to stand up and bless the LORD on the day they confessed their sins.",
  baruch_408: "A priest who set his seal to the covenant in Nehemiah’s day.",
  moadiah_1874:
    "The head of a family of priests after the exile, also called Maadiah. In the days of the high priest Joiakim his house was led by Piltai.",
  binnui_512: "A Levite of the family of Henadad who signed the covenant in Nehemiah’s day.",
  hodijah_1546: "A Levite who signed the covenant in Nehemiah’s day.",
  bani_397: LEADER,
  "pahath-moab_2267": LEADER,
  parosh_2276: LEADER,
  zatthu_2985: LEADER,
  bebai_422: LEADER,
  bigvai_498: LEADER,
  hizkijah_1536: LEADER,
  hodijah_1547: LEADER,
  hariph_1419: LEADER,
  zadok_2978: LEADER,
  hanan_1375: LEADER,
  hanan_1376: "One of two leaders with this name who signed the covenant in Nehemiah’s day.",
  ahijah_140: LEADER,
  harim_1418: LEADER,
  malluch_1922: LEADER,
  mahalaleel_1886:
    "A descendant of Perez and a forefather of Athaiah, who settled in Jerusalem after the exile.",
  "col-hozeh_952": "The grandfather of Maaseiah, who settled in Jerusalem after the exile.",
  hazaiah_1464:
    "A man of Judah, the great-grandfather of Maaseiah, who settled in Jerusalem after the exile.",
  meshullam_2036: "The father of Sallu, a man of Benjamin who settled in Jerusalem.",
  sallu_2460: "A man of Benjamin who settled in Jerusalem after the exile.",
  joed_1646:
    "A man of Benjamin, the grandfather of Sallu, who settled in Jerusalem after the exile.",
  pedaiah_2297:
    "A man of Benjamin, Joed’s father and a forefather of Sallu, who settled in Jerusalem after the exile.",
  maaseiah_1863:
    "A man of Benjamin, Ithiel’s son and a forefather of Sallu, who settled in Jerusalem after the exile.",
  gabbai_1260: "A man of Benjamin who settled in Jerusalem with Sallu after the exile.",
  senuah_2490: "The father of Judah, who was over the Second District of Jerusalem.",
  joel_1659:
    "Zichri’s son, the officer over the 928 men of Benjamin who settled in Jerusalem after the exile.",
  judah_1753:
    "Hassenuah’s son, a man of Benjamin who was over the Second District of Jerusalem in Nehemiah’s day.",
  zechariah_3024:
    "A priest, Pashhur’s son and a forefather of Adaiah, who served in Jerusalem after the exile.",
  ahzai:
    "A priest of the line of Immer, and the grandfather of Amashai, who settled in Jerusalem after the exile.",
  haggedolim:
    "The father of Zabdiel, who was over 128 mighty men of valor among the priests of Jerusalem.",
  bunni_528:
    "A Levite, the father of Hashabiah and a forefather of Shemaiah, who settled in Jerusalem after the exile.",
  bakbukiah_592:
    "A Levite who stood second to Mattaniah in leading the thanksgiving, and who guarded the storerooms at the gates.",
  eliashib_1100: "High priest in Nehemiah’s day.",
  johanan_1698:
    "The high priest after Joiada, also called Jonathan. The heads of the Levite families were recorded up to his days.",
  jaddua_687: "Jonathan’s son, the last high priest in Nehemiah’s list.",
  adna_93: "The head of Harim’s family of priests in the days of Joiakim the high priest.",
  zechariah_3025: "The head of Iddo’s family of priests in the days of Joiakim.",
  piltai_2359: "The head of Moadiah’s family of priests in the days of Joiakim the high priest.",
  shammua_2546: "The head of Bilgah’s family of priests in the days of Joiakim the high priest.",
  darius_979: "A later king of Persia, in whose reign the priests were listed.",
  jeshua_898:
    "A leader of the Levites who gave praise and thanksgiving in the temple, one section answering the other.",
  jonathan_1700:
    "A Levite descended from Asaph and the father of Zechariah, who made music at the dedication of Jerusalem’s wall.",
  zechariah_3026:
    "Jonathan’s son, a descendant of Asaph. He and his associates played the instruments of David at the dedication of Jerusalem’s wall.",
  shemaiah_2640: "A musician at the dedication of Jerusalem’s wall.",
  azarael_369: MUSICIAN,
  hanani_1383: MUSICIAN,
  judah_1755: MUSICIAN,
  maai_1848: MUSICIAN,
  nethaneel_2197: MUSICIAN,
  eliakim_1086:
    "One of the priests who blew trumpets at the dedication of Jerusalem’s wall in Nehemiah’s day.",
  shemaiah_2641: "A priest at the dedication of Jerusalem’s wall.",
  uzzi_2923: "One of those who took part in the dedication of Jerusalem’s wall.",
  eliashib_1101: "The priest who gave Tobiah a room in the temple.",
  son_of_joiada_2768:
    "A grandson of Eliashib the high priest. Nehemiah drove him away, since he was Sanballat’s son-in-law.",
  joshua_893:
    "The high priest who came home from exile with Zerubbabel and helped to rebuild the temple.",
  azariah_545: "Azariah, one of the three friends of Daniel who walked through the fiery furnace.",
  tobiah_2872: "An Ammonite who mocked Nehemiah’s men as they built the wall.",
  elihu_1130: "The young man who spoke to Job after his three friends.",
  mithredath_2097:
    "The treasurer of King Cyrus of Persia, who counted out the vessels of the temple to Sheshbazzar.",
  hallohesh_1357: LEADER,
  jaala_661: returned("Solomon’s servants"),
  kadmiel_1767:
    "The head of a family of Levites who came home with Zerubbabel and helped to rebuild the temple.",
  iddo_1595: "The grandfather of the prophet Zechariah.",
  tatnai_2831:
    "The Persian governor who asked the Jews by whose leave they were rebuilding the temple.",
  geshem_1307: "The Arab who mocked Nehemiah for rebuilding the wall of Jerusalem.",
};
