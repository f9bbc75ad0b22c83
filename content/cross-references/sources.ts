import type { BuildInput, EntityContent } from "../pipeline/types";
import { readVotedReferences } from "../readers/voted-references";
import type { Theme } from "../themes/theme-index";
import type { DictionaryWord } from "../words/dictionary";
import type { VerseWords } from "../words/verse-words";
import { authoredReferences } from "./authored";
import type { ReferenceSource } from "./collect";
import { articleReferences } from "./dictionary";
import { footnoteReferences, headingReferences } from "./publisher";
import { sharedPhraseReferences } from "./shared-phrases";
import { themeReferences } from "./themes";

const VOTED = "openbible_crossrefs";

/** What references are guessed from where nobody has voted on any. */
interface Clues {
  readonly words: ReadonlyMap<string, VerseWords>;
  readonly dictionary: ReadonlyMap<string, DictionaryWord>;
  readonly articles: EntityContent["articles"];
  readonly themes: readonly Theme[];
}

/** The publisher's own all stay; the less sure a source is, the fewer others it may join. */
export function listReferenceSources(input: BuildInput, clues: Clues): ReferenceSource[] {
  const { bible, sources } = input;
  const chosen = [
    { id: "usfm", references: footnoteReferences(bible), most: Number.POSITIVE_INFINITY },
    { id: "usfm", references: headingReferences(bible), most: Number.POSITIVE_INFINITY },
    { id: "selvandrine", references: authoredReferences(input), most: 8 },
  ];
  const voted = readVotedReferences(sources).map(({ from, to }) => ({
    verses: [from],
    target: to,
    source: VOTED,
    anchorPhrase: null,
  }));
  if (voted.length > 0) return [...chosen, { id: VOTED, references: voted, most: 20 }];

  const isName = (id: string) => clues.dictionary.get(id)?.isName ?? false;
  return [
    ...chosen,
    { id: "strongs", references: sharedPhraseReferences(clues.words, isName), most: 5 },
    { id: "easton", references: articleReferences(clues.articles), most: 3 },
    { id: "selvandrine", references: themeReferences(clues.themes), most: 3 },
  ];
}
