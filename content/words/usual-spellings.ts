import type { DictionaryWord } from "./dictionary";

// People write Hebrew and Greek as they heard it in a sermon or read it in a book.

/** "kurios" for "kyrios", and "hesed" for "chesed". Names are found by their English. */
export function listUsualSpellings({ id, translit, isName }: DictionaryWord): readonly string[] {
  const listed = SPELLINGS.get(id) ?? [];
  if (isName) return listed;
  if (id.startsWith("G")) return [...listed, translit.replaceAll("y", "u")];
  const plain = translit
    .replace(/[ʼʽ]/gu, "")
    .replaceAll("kh", "ch")
    .replaceAll("q", "k")
    .replaceAll("ts", "tz")
    .replaceAll("ph", "f");
  // "kabod" and "berith" are older, "hesed" and "kavod" newer.
  return [
    ...listed,
    plain,
    plain.replaceAll("ch", "h"),
    plain.replace(/v/gu, "b").replace(/t$/u, "th"),
  ];
}

/** What no rule tells: other forms of the word, and what English has made of it. */
const SPELLINGS: ReadonlyMap<string, readonly string[]> = new Map(
  `H136 adonai; H157 ahab; H410 el; H430 elohai elohenu; H433 eloah; H922 vohu; H1285 brit
  H1288 baruch barukh; H1330 bethulah; H1350 goel; H1984 halleluyah; H2009 hineni hinneni
  H2403 chattat hattat; H2416 chayim chaim lechaim; H2451 hokhmah hokmah; H2617 hasid chasid
  H2896 tob; H3068 yahweh yahveh jehovah yhvh jireh nissi shammah tsidkenu tzidkenu; H3374 yirah
  H3444 yeshuah; H3548 cohen; H3722 kipper kippur; H4150 moed moedim; H4397 malak malach
  H4687 mitzvot mitzvoth; H4899 moshiach; H5303 nefilim; H5521 sukkah sukkot sukkoth succoth
  H5945 el elyon; H6035 anawim; H6381 niphla nifla; H6635 tzevaot tsevaot sabaoth
  H6664 tsedek tsedeq; H6918 kadosh; H7307 ruakh hakodesh; H7356 rachamim; H7495 rophe
  H7706 el shaddai; H7931 shekinah shekhinah; H8085 shema; H8435 toledot toledoth
  H8605 tefillah tephillah
  G32 aggelos; G40 agios; G165 eon; G602 apocalypse; G726 rapture; G1100 glossolalia
  G1249 diaconos deacon; G1466 egkrateia; G1484 ethne; G1492 oida; G1504 ikon icon
  G1510 ego eimi; G1577 ecclesia; G1834 exegesis; G1985 episcopos; G2098 evangelion euaggelion
  G2169 eucharist; G2583 canon; G2588 cardia; G2758 kenosis; G2889 cosmos; G2891 cumi
  G3009 liturgy; G3875 paraclete paracletos; G4487 rema; G4697 splagchnizomai
  G4698 splanchna splagchna splagchnon; G5055 tetelestai; G5207 hyios; G5368 fileo
  G5381 philoxenia; G5485 karis; G5486 charismata; G5550 kronos`
    .split(/\s*[;\n]\s*/u)
    .map((entry) => {
      const [id = "", ...spellings] = entry.trim().split(" ");
      return [id, spellings];
    }),
);
