import { SourceError } from "../pipeline/problems";
import type { Sources } from "../pipeline/types";

export interface HebrewSense {
  /** "H1254" */
  readonly lexiconId: string;
  /** Letter that tells homonyms of one number apart, as in the Hebrew text. */
  readonly homonym: string;
  readonly gloss: string;
  /** The chief meanings; finer ones below them are left out. */
  readonly meanings: readonly string[];
}

const PATH = "stepbible/TBESH.txt";

/** The short Hebrew lexicon: one sense for each homonym, in its order. Empty without the source. */
export function readHebrewLexicon(sources: Sources): readonly HebrewSense[] {
  const lines = sources.read(PATH)?.text.split("\n") ?? [];
  const senses = new Map<string, HebrewSense>();
  lines.forEach((line, index) => {
    const match = /^H(\d+)([a-z]?)\t/u.exec(line);
    if (match === null) return;
    const [, , , , , , gloss, meaning] = line.split("\t");
    if (gloss === undefined || meaning === undefined) {
      throw new SourceError({
        file: PATH,
        line: index + 1,
        sentence: "An entry without its gloss.",
      });
    }
    const [, number, homonym = ""] = match;
    const key = `H${Number(number)}${homonym}`;
    // Further lines of the same number are names and phrases in which the word takes part.
    if (senses.has(key)) return;
    senses.set(key, {
      lexiconId: `H${Number(number)}`,
      homonym,
      gloss: gloss.trim(),
      meanings: readMeanings(meaning),
    });
  });
  return [...senses.values()];
}

function readMeanings(text: string): string[] {
  const lines = text.split(/<br>/iu).map((line) => line.replace(/<[^>]*>/gu, "").trim());
  const numbered = lines.flatMap((line) => /^\d+\) (.+)/u.exec(line)?.[1] ?? []);
  const chief = numbered.length > 0 ? numbered : lines.filter(Boolean).slice(0, 1);
  return chief.map((line) => line.replace(/^: /u, "").replace(/\s+/gu, " ").trim()).filter(Boolean);
}
