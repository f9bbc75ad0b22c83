import { lexiconHeadCandidates } from "../../src/core/lexicon/head-words";
import { LEXICON_HEAD_AUXILIARY_WORDS } from "../../src/core/search-text/english-words";
import type { WordGroup } from "../readers/berean-words";
import { type EnglishWord, englishWords } from "./english";
import type { WordLink } from "./types";

// The object marker and the Greek article have no English word of their own: what stands beside
// their number belongs to the next word.
export const UNTRANSLATED = new Set(["", "H853", "G3588"]);

const PRONOUNS = new Set("he him she her it they them we us i me you".split(" "));

/** Words in brackets. */
const SUPPLIED = /(\[[^\]]*\])/gu;

/** Carries the numbers of word groups over to the words of the verse as it is printed. */
export function linkWordGroups(text: string, groups: readonly WordGroup[]): WordLink[] {
  const printed = englishWords(text);
  const grouped = groups.flatMap(({ text: groupText, lexiconId }, group) => {
    const ownWords = englishWords(groupText.replace(SUPPLIED, " "));
    const hasOwn = ownWords.some((word) => !CONNECTIVES.has(word.plain));
    return groupText.split(SUPPLIED).flatMap((part) =>
      englishWords(part).map((word) => {
        // No original word stands behind what the translators supplied, but in "and [He]" it is the
        // only word that can stand for God.
        const isOwn = !part.startsWith("[") || (!hasOwn && PRONOUNS.has(word.plain));
        return { plain: word.plain, group: isOwn && lexiconId !== null ? group : null };
      }),
    );
  });
  const wordsByGroup = new Map<number, EnglishWord[]>();
  for (const [left, right] of matchInOrder(printed, grouped)) {
    const group = grouped[right]?.group;
    const word = printed[left];
    if (group === null || group === undefined || word === undefined) continue;
    wordsByGroup.set(group, [...(wordsByGroup.get(group) ?? []), word]);
  }
  return [...wordsByGroup].flatMap(([group, words]) => {
    const lexiconId = groups[group]?.lexiconId ?? "";
    if (UNTRANSLATED.has(lexiconId)) return [];
    return { lexiconId, spans: headWords(lexiconId, words), source: null };
  });
}

/** "To be" and "to become": for every other word an auxiliary only helps it into English. */
const BEING = new Set(["H1961", "G1510", "G1096", "G5225"]);
const CONNECTIVES = new Set(["and", "but", "yet", "nor", "when", "if", "because", "while"]);

/** Only the words that carry the meaning are linked: "beginning" of "In the beginning". */
function headWords(lexiconId: string, words: readonly EnglishWord[]): readonly EnglishWord[] {
  const own = withoutAny(words, CONNECTIVES);
  const chosen = chooseHeads(own);
  const isHelping = chosen.every((word) => LEXICON_HEAD_AUXILIARY_WORDS.has(word.plain));
  return isHelping && !BEING.has(lexiconId)
    ? chooseHeads(withoutAny(own, LEXICON_HEAD_AUXILIARY_WORDS))
    : chosen;
}

function chooseHeads(words: readonly EnglishWord[]): readonly EnglishWord[] {
  const heads = new Set(lexiconHeadCandidates(words.map((word) => word.text)));
  return words.filter((word) => heads.has(word.text));
}

/** All of them when nothing else would be left. */
function withoutAny(words: readonly EnglishWord[], list: ReadonlySet<string>) {
  const others = words.filter((word) => !list.has(word.plain));
  return others.length > 0 ? others : words;
}

interface Comparable {
  readonly plain: string;
}

/** Pairs of places of the longest common run of words, in order; words may lack on either side. */
function matchInOrder(
  left: readonly Comparable[],
  right: readonly Comparable[],
): (readonly [number, number])[] {
  if (left.length === right.length && left.every((word, at) => word.plain === right[at]?.plain)) {
    return left.map((_, at) => [at, at]);
  }
  const width = right.length + 1;
  const lengths = new Uint16Array((left.length + 1) * width);
  const lengthAt = (i: number, j: number) => lengths[i * width + j] ?? 0;
  for (let i = left.length - 1; i >= 0; i -= 1) {
    for (let j = right.length - 1; j >= 0; j -= 1) {
      lengths[i * width + j] =
        left[i]?.plain === right[j]?.plain
          ? lengthAt(i + 1, j + 1) + 1
          : Math.max(lengthAt(i + 1, j), lengthAt(i, j + 1));
    }
  }
  const pairs: (readonly [number, number])[] = [];
  let i = 0;
  let j = 0;
  while (i < left.length && j < right.length) {
    if (left[i]?.plain === right[j]?.plain) {
      pairs.push([i, j]);
      i += 1;
      j += 1;
    } else if (lengthAt(i + 1, j) >= lengthAt(i, j + 1)) {
      i += 1;
    } else {
      j += 1;
    }
  }
  return pairs;
}
