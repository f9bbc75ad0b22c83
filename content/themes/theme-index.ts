import type { ThemeFeaturedPassage } from "../../src/contracts/theme";
import { type Passage, resolvePassage, toFeaturedPassage, versesOf } from "../authored/references";
import { AUTHORED_THEMES } from "../authored/themes";
import type { AuthoredTheme } from "../authored/themes/types";
import type { Bible, BuildInput } from "../pipeline/types";

export interface ThemePassage {
  readonly passage: Passage;
  readonly featured: ThemeFeaturedPassage;
  readonly note: string;
  /** OSIS verses */
  readonly verses: readonly string[];
}

/** A theme with the passages that we chose for it and the verses that use its words. */
export interface Theme {
  readonly id: string;
  readonly text: AuthoredTheme;
  /** Which of the lists it stands in. */
  readonly cluster: number;
  readonly passages: readonly ThemePassage[];
  readonly wordVerses: readonly string[];
}

export function buildThemes(input: BuildInput): Theme[] {
  const versesByWord = indexWords(input.bible);
  return AUTHORED_THEMES.flatMap((themes, cluster) =>
    themes.map((text) => ({
      id: `theme:${text.slug}`,
      text,
      cluster,
      passages: text.passages.flatMap(({ passage, note }): ThemePassage[] => {
        const resolved = resolvePassage(input, {
          file: "content/authored/themes.ts",
          entry: text.title,
          passage,
        });
        if (!resolved) return [];
        const verses = versesOf(input.bible, resolved).map((verse) => verse.osis);
        return [{ passage: resolved, featured: toFeaturedPassage(resolved), note, verses }];
      }),
      wordVerses: [...new Set(text.words.flatMap((word) => versesByWord.get(word) ?? []))],
    })),
  );
}

function indexWords(bible: Bible): Map<string, string[]> {
  const versesByWord = new Map<string, string[]>();
  for (const [osis, { text }] of bible.verses) {
    const words = text.match(/\p{L}+(?:-\p{L}+)*/gu) ?? [];
    for (const word of new Set([...words, ...words.map((each) => each.toLowerCase())])) {
      const verses = versesByWord.get(word);
      if (verses) verses.push(osis);
      else versesByWord.set(word, [osis]);
    }
  }
  return versesByWord;
}
