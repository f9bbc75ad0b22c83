import { describeTerm } from "../authored/dictionary-terms";
import type { EntityContent } from "../pipeline/types";
import { citedVerses } from "../study/entities/article-text";
import { naturalTerm } from "../study/entities/easton";
import { EASTON } from "../study/entities/resources";
import { chapterOf } from "../tables/rows";
import type { FoundReference } from "./found";

/** Brackets that hold two to four references and nothing else. */
const CITED_TOGETHER = /\(((?:\[[^\]]*\]\([^)]*\)(?:[;,]\s*)?){2,4})\)/gu;

/** Two verses that have no more in common than a knife don't explain each other. */
const THINGS: ReadonlySet<string> = new Set(["fauna", "flora", "realia"]);

/** Verses that an article cites side by side for one and the same thing. */
export function* articleReferences(articles: EntityContent["articles"]): Generator<FoundReference> {
  for (const { term, text } of articles) {
    if (THINGS.has(describeTerm(term).family)) continue;
    const source = `${EASTON}: ${naturalTerm(term)}`;
    for (const [, citations = ""] of text.matchAll(CITED_TOGETHER)) {
      const verses = citedVerses(citations);
      for (const from of verses) {
        for (const target of verses) {
          const isElsewhere = chapterOf(from) !== chapterOf(target);
          if (isElsewhere) yield { verses: [from], target, source, anchorPhrase: null };
        }
      }
    }
  }
}
