import type { Bible, Sources } from "../pipeline/types";
import { createGreekNumbers } from "../words/greek-numbers";
import type { OriginalText } from "../words/types";
import { type GreekWord, readGreekText } from "./greek-text";
import { readHebrewText } from "./hebrew-text";
import type { StrongsEntry } from "./strongs";

/** The words of both testaments with their dictionary numbers. */
export function readOriginalText(
  sources: Sources,
  bible: Bible,
  strongs: ReadonlyMap<string, StrongsEntry>,
): OriginalText {
  const hebrew = readHebrewText(sources) ?? new Map();
  const greek = readGreekText(sources, bible) ?? new Map<string, readonly GreekWord[]>();
  const numberOf = createGreekNumbers(strongs);
  const words = new Map(hebrew);
  for (const [osis, verse] of greek) {
    words.set(
      osis,
      verse.map((word) => ({
        lexiconId: numberOf(word),
        homonym: "",
        form: word.form,
        morph: word.morph,
        ...(word.lemma !== null && { lemma: word.lemma.normalize("NFC") }),
      })),
    );
  }
  return words;
}
