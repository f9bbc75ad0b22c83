import { isEnglishFunctionWord } from "../../src/core/search-text/english-words";
import type { Bible } from "../pipeline/types";
import type { WordGroup } from "../readers/berean-words";
import { learnAffinity } from "./affinity";
import { englishWords } from "./english";
import { linkWordGroups } from "./group-links";
import type { WordLink } from "./types";

export interface LinkQuality {
  /** Share of the words that carry meaning which got a link. */
  readonly linked: number;
  /** Share of the links that have the number of the word data. */
  readonly right: number;
}

/** Compares links that were found without numbers with the numbers. */
export function measureLinks(
  bible: Bible,
  links: ReadonlyMap<string, readonly WordLink[]>,
  groups: ReadonlyMap<string, readonly WordGroup[]>,
): LinkQuality {
  const affinity = learnAffinity(groups.values());
  let words = 0;
  let linked = 0;
  let right = 0;
  for (const verse of bible.verses.values()) {
    const verseGroups = groups.get(verse.osis);
    if (verseGroups === undefined) continue;
    words += englishWords(verse.text).filter((word) => !isEnglishFunctionWord(word.text)).length;
    const numbers = new Map(
      linkWordGroups(verse.text, verseGroups, affinity).flatMap(({ lexiconId, spans }) =>
        spans.map((span) => [span.start, lexiconId] as const),
      ),
    );
    for (const { lexiconId, spans } of links.get(verse.osis) ?? []) {
      linked += spans.length;
      right += spans.filter((span) => numbers.get(span.start) === lexiconId).length;
    }
  }
  return { linked: linked / words, right: right / linked };
}
