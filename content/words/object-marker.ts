import type { WordGroup } from "../readers/berean-words";
import type { OriginalText, OriginalWord } from "./types";

const MARKER = { lexiconId: "H853", morph: "To" };
const WITH = { lexiconId: "H854", morph: "R" };

/**
 * One Hebrew word is "with" and the sign of the object, and the analysis takes some for the other.
 * Where the English words count one "with" less and one sign more, it is the sign.
 */
export function findObjectMarkers(
  original: OriginalText,
  groups: ReadonlyMap<string, readonly WordGroup[]>,
): OriginalText {
  return new Map(
    Array.from(original, ([osis, words]) => {
      const ofVerse = groups.get(osis) ?? [];
      const surplusOf = (id: string) =>
        words.filter(({ lexiconId }) => lexiconId === id).length -
        ofVerse.filter(({ lexiconId }) => lexiconId === id).length;
      const wrong = surplusOf(WITH.lexiconId);
      const isSure =
        ofVerse.length > 0 &&
        wrong > 0 &&
        surplusOf(MARKER.lexiconId) === -wrong &&
        words.filter(isBare).length === wrong;
      return [osis, isSure ? words.map((word) => (isBare(word) ? mark(word) : word)) : words];
    }),
  );
}

/** Without another preposition before it or a person behind it. */
function isBare({ lexiconId, morph }: OriginalWord): boolean {
  return lexiconId === WITH.lexiconId && /^H(?:C\/)?R$/u.test(morph);
}

function mark(word: OriginalWord): OriginalWord {
  const morph = word.morph.slice(0, -WITH.morph.length) + MARKER.morph;
  return { ...word, lexiconId: MARKER.lexiconId, homonym: "", morph };
}
