import { groupBy } from "../../src/core/group";
import type { Sources } from "../pipeline/types";
import { GREEK_FILES, writeAlone } from "../readers/greek-text";

/** Each dictionary form of the New Testament with the forms that mostly belong to it, a line for each. */
export function takeGreekForms(sources: Sources): string {
  const counts = new Map<string, Map<string, number>>();
  for (const { file } of GREEK_FILES) {
    const lines = sources.read(`sblgnt/${file}-morphgnt.txt`)?.text.trim().split("\n") ?? [];
    for (const line of lines) {
      const [, , , , form = "", , lemma = ""] = line.normalize("NFC").split(" ");
      const lemmas = counts.get(writeAlone(form)) ?? new Map<string, number>();
      counts.set(writeAlone(form), lemmas.set(lemma, (lemmas.get(lemma) ?? 0) + 1));
    }
  }
  const forms = Array.from(counts, ([form, lemmas]) => {
    const [[lemma] = [""]] = [...lemmas].sort(([, a], [, b]) => b - a);
    return { form, lemma };
  });
  return [...groupBy(forms, ({ lemma }) => lemma)]
    .map(([lemma, all]) => [lemma, ...all.map(({ form }) => form).sort()].join(" "))
    .sort()
    .concat("")
    .join("\n");
}
