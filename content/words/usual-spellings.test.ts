import { expect, test } from "vitest";
import type { DictionaryWord } from "./dictionary";
import { listUsualSpellings } from "./usual-spellings";

test.each([
  ["H2617", "chesed", "hesed"],
  ["H3519", "kavod", "kabod"],
  ["H571", "ʼemet", "emeth"],
  ["H4687", "mitsvah", "mitzvah"],
  ["H4341", "makhʼov", "makhov"],
  ["H1339", "bat sheva", "batsheva"],
  ["H3068", "yhwh", "yahweh"],
  ["H7676", "shabat", "shabbat", "shabbâth"],
  ["H6662", "tsadiq", "tzaddik", "tsaddîyq"],
  ["G2962", "kyrios", "kurios"],
  ["G3875", "paraklētos", "paraclete"],
])("%s, %s, is found as %s", (id, translit, typed, older = translit) => {
  const entry = { translit: older };
  const word = { id, translit, entry, isName: id === "H3068" } as DictionaryWord;
  expect(listUsualSpellings(word)).toContain(typed);
});
