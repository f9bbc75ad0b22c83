import type { Theme } from "../themes/theme-index";
import { type FoundReference, toRange } from "./found";

const MOST_LINKS = 2;

/** From each passage that we chose for a theme to the next ones of the same theme. */
export function* themeReferences(themes: readonly Theme[]): Generator<FoundReference> {
  for (const { articles, passages } of themes) {
    for (const [index, { verses }] of passages.entries()) {
      const others = [...passages.slice(index + 1), ...passages.slice(0, index)];
      for (const other of others.slice(0, MOST_LINKS)) {
        const source = `Theme: ${articles[0].title}`;
        yield {
          verses: verses.slice(0, 1),
          target: toRange(other.verses),
          source,
          anchorPhrase: null,
        };
      }
    }
  }
}
