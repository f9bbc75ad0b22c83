import type { DictionarySubjectFamily } from "../../../src/contracts/entity";
import { labelMatchesVerseText } from "../../../src/core/builders/dictionary-matching";
import { describeTerm } from "../../authored/dictionary-terms";
import type { Bible } from "../../pipeline/types";
import { citedVerses, isPointer, toPlainText } from "./article-text";
import { type EastonArticle, type EastonItem, naturalTerm } from "./easton";
import { sortVerses } from "./source-table";

/** What the dictionary explains beside people and places. */
export interface Topic {
  readonly family: DictionarySubjectFamily;
  readonly title: string;
  readonly alternateLabels: readonly string[];
  readonly article: EastonArticle;
  readonly verses: readonly string[];
}

/** Below this an article whose other parts belong to people only says what their name means. */
const MIN_REMAINDER = 200;

/** The articles, or the parts of them, that no person or place has claimed. */
export function buildTopics(
  bible: Bible,
  articles: readonly EastonArticle[],
  claimed: ReadonlySet<EastonItem>,
): Topic[] {
  const index = indexWords(bible);
  return articles.flatMap((article): Topic[] => {
    const items = article.items.filter(
      (item) => !claimed.has(item) && !isPointer(toPlainText(item.text)),
    );
    const length = items.reduce((sum, item) => sum + item.text.length, 0);
    const isWhole = items.length === article.items.length;
    if (items.length === 0 || (!isWhole && length < MIN_REMAINDER)) return [];

    const { family, modern, isAmbiguous } = describeTerm(article.term);
    const said = naturalTerm(article.term);
    const title = modern ?? said;
    const names = [...new Set([title, said])];
    const cited = items
      .flatMap((item) => citedVerses(item.text))
      .filter((osis) =>
        names.some((name) => labelMatchesVerseText(name, bible.verses.get(osis)?.text)),
      );
    const named =
      family === "topic" || isAmbiguous ? [] : names.flatMap((name) => index.find(name));
    return [
      {
        family,
        title,
        alternateLabels: [...new Set([said, article.term])].filter((label) => label !== title),
        article: { ...article, items },
        verses: sortVerses(bible, [...new Set([...cited, ...named])]),
      },
    ];
  });
}

interface WordIndex {
  /** Verses that hold a name, in singular or plural. */
  find(name: string): string[];
}

function indexWords(bible: Bible): WordIndex {
  const versesByWord = new Map<string, Set<string>>();
  const texts = new Map<string, string>();
  for (const [osis, { text }] of bible.verses) {
    const words = splitWords(text);
    texts.set(osis, ` ${words.map(toSingular).join(" ")} `);
    for (const word of words) {
      const singular = toSingular(word);
      const verses = versesByWord.get(singular) ?? new Set();
      versesByWord.set(singular, verses);
      verses.add(osis);
    }
  }
  return {
    find(name) {
      const words = splitWords(name).map(toSingular);
      const phrase = ` ${words.join(" ")} `;
      const verses = [...(versesByWord.get(words.at(-1) ?? "") ?? [])];
      return words.length === 1
        ? verses
        : verses.filter((osis) => texts.get(osis)?.includes(phrase));
    },
  };
}

function splitWords(text: string): string[] {
  return text.toLowerCase().match(/\p{L}+/gu) ?? [];
}

const UNEVEN_PLURALS: ReadonlyMap<string, string> = new Map([
  ["oxen", "ox"],
  ["mice", "mouse"],
  ["wolves", "wolf"],
  ["calves", "calf"],
  ["loaves", "loaf"],
  ["knives", "knife"],
]);

function toSingular(word: string): string {
  const uneven = UNEVEN_PLURALS.get(word);
  if (uneven) return uneven;
  if (/(?:ss|us|is)$/u.test(word) || word.length < 4) return word;
  if (word.endsWith("ies")) return `${word.slice(0, -3)}y`;
  if (/(?:sh|ch|x|ss)es$/u.test(word)) return word.slice(0, -2);
  return word.endsWith("s") ? word.slice(0, -1) : word;
}
