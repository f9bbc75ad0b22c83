import { groupBy } from "../../src/core/group";
import type { GreekWord } from "../readers/greek-text";
import type { StrongsEntry } from "../readers/strongs";
import { NUMBERS_BY_ACCENTED_FORM, NUMBERS_BY_FORM, numberOfStem } from "./greek-forms";

// Dictionary forms that the numbers file under another word.
const OTHER_LEMMAS = new Map([
  ["οἶδα", "G1492"],
  ["Μωϋσῆς", "G3475"],
  ["Δαυίδ", "G1138"],
  ["ἔξεστι(ν)", "G1832"],
  ["δείκνυμι", "G1166"],
  ["Μαριάμ", "G3137"],
  ["τεσσεράκοντα", "G5062"],
  ["χρυσοῦς", "G5552"],
  ["Καφαρναούμ", "G2584"],
  ["ἕνεκεν", "G1752"],
  ["ἐλεάω", "G1653"],
  ["μέλει", "G3199"],
  ["λεγιών", "G3003"],
  ["ὀψία", "G3798"],
  ["νοέω", "G3539"],
  ["πίμπλημι", "G4130"],
  ["ἐμπίμπλημι", "G1705"],
  ["ἄρσην", "G730"],
  ["ἕλκω", "G1670"],
  ["Ἰωβήδ", "G5601"],
  ["ἐλωΐ", "G1682"],
  ["εἴωθα", "G1486"],
  ["κράβαττος", "G2895"],
  ["ἐραυνάω", "G2045"],
  ["ἐγκακέω", "G1573"],
  ["ἔνατος", "G1766"],
  ["ἔπειμι", "G1966"],
  ["πλοῦς", "G4144"],
  ["χοῦς", "G5522"],
  ["συνοράω", "G4894"],
  ["σύνοιδα", "G4894"],
  ["Ἄλφα", "G1"],
  ["Μαθθαῖος", "G3156"],
  ["ἀνάγαιον", "G508"],
  ["ἐφοράω", "G1896"],
  ["ἥσσων", "G2276"],
  ["ἔοικα", "G1503"],
  ["οἰκτίρω", "G3627"],
  ["Βόες", "G1003"],
  ["μαμωνᾶς", "G3126"],
  ["τετραάρχης", "G5076"],
  ["τετρααρχέω", "G5075"],
  ["ἐνενήκοντα", "G1768"],
  ["γένημα", "G1081"],
  ["βαλλάντιον", "G905"],
  ["οἶμαι", "G3633"],
  ["Ἰάϊρος", "G2383"],
  ["χρεοφειλέτης", "G5533"],
  ["ὠτάριον", "G5621"],
  ["Μαθθάτ", "G3158"],
  ["λογεία", "G3048"],
]);

/** Forms that the numbers count as words of their own: their lemma, how they begin, the number. */
const OWN_FORMS: readonly (readonly [lemma: string, form: RegExp, number: string])[] = [
  ["λέγω", /^ειπ/u, "G2036"],
  ["λέγω", /^(?:ερ|ειρη|ρη)/u, "G2046"],
  ["ἐσθίω", /^ε?φαγ/u, "G5315"],
  ["δέω", /^(?:δει|εδει|δεη)$/u, "G1163"],
  ["ἱερός", /^ιερ(?:ον|ου|ω)$/u, "G2411"],
  ["πολύς", /^πλει/u, "G4119"],
  ["πρῶτος", /^πρωτον$/u, "G4412"],
  ["μόνος", /^μονον$/u, "G3440"],
  ["ἄρχω", /./u, "G756"],
  ["ἅπτω", /./u, "G680"],
];

/** Finds the dictionary number of a Greek word by its dictionary form, or by its stem without one. */
export function createGreekNumbers(
  strongs: ReadonlyMap<string, StrongsEntry>,
): (word: GreekWord) => string {
  const greek = [...strongs.values()].filter((entry) => entry.id.startsWith("G"));
  // The first of several equal lemmas wins: the later ones are names or rare doubles.
  const byLemma = new Map([...greek].reverse().map((entry) => [entry.lemma, entry.id]));
  const byLetters = new Map(
    [...greek].reverse().map((entry) => [lettersOf(entry.lemma), entry.id]),
  );
  const byStart = groupBy(greek, (entry) => lettersOf(entry.lemma).slice(0, 2));
  const known = new Map<string, string>();

  const find = ({ form, lemma }: GreekWord): string => {
    const letters = lettersOf(form);
    const own = OWN_FORMS.find(([name, start]) => name === lemma && start.test(letters));
    if (own !== undefined) return own[2];
    if (lemma === null) {
      const number =
        NUMBERS_BY_ACCENTED_FORM.get(withAcutes(form)) ??
        NUMBERS_BY_FORM.get(letters) ??
        byLetters.get(letters);
      return number ?? numberOfStem(letters) ?? closestStem(letters, byStart);
    }
    const other = OTHER_LEMMAS.get(lemma) ?? byLemma.get(lemma) ?? byLetters.get(lettersOf(lemma));
    if (other !== undefined) return other;
    const active = lettersOf(lemma.replace(/\(.*\)/u, "")).replace(/ομαι$/u, "ω");
    return byLetters.get(active) ?? closestStem(lettersOf(lemma), byStart);
  };

  return (word) => {
    const key = `${word.lemma ?? ""} ${word.form}`;
    const id = known.get(key) ?? find(word);
    known.set(key, id);
    return id;
  };
}

/** Before another word an acute accent is written as a grave one. */
function withAcutes(form: string): string {
  return form.normalize("NFD").replaceAll("\u0300", "\u0301").normalize("NFC").toLowerCase();
}

function lettersOf(word: string): string {
  return word
    .normalize("NFD")
    .replace(/[^\p{L}]/gu, "")
    .toLowerCase()
    .replaceAll("ς", "σ");
}

/** Endings change, the beginning stays: the lemma that shares the most of it, if that is most of it. */
function closestStem(
  letters: string,
  byStart: ReadonlyMap<string, readonly StrongsEntry[]>,
): string {
  // Past tenses put an epsilon before the stem, or lengthen its first vowel.
  const rest = letters.slice(1);
  const starts = [letters];
  if (letters.startsWith("ε")) starts.push(rest);
  if (letters.startsWith("η")) starts.push(`α${rest}`, `ε${rest}`);
  let best = { id: "", score: 0.55 };
  for (const start of starts) {
    for (const entry of byStart.get(start.slice(0, 2)) ?? []) {
      const lemma = lettersOf(entry.lemma);
      let shared = 0;
      while (shared < lemma.length && lemma[shared] === start[shared]) shared += 1;
      // Of words that differ in their ending alone these are the more frequent.
      const common = /(?:οσ|ω)$/u.test(lemma) ? 0.01 : 0;
      const score = shared < 3 ? 0 : (2 * shared) / (lemma.length + start.length) + common;
      if (score > best.score) best = { id: entry.id, score };
    }
  }
  return best.id;
}
