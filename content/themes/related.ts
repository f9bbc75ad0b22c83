import type { ThemeRelationshipType } from "../../src/contracts/theme-refs";
import type { Theme } from "./theme-index";

export interface RelatedTheme {
  readonly theme: Theme;
  readonly type: ThemeRelationshipType;
  readonly weight: number;
}

const MAX_RELATED = 8;
/** A verse in common says more than standing in the same list. */
const VERSE_WEIGHT = 3;
const CLUSTER_WEIGHT = 5;

/** Themes that share passages with each one, then its neighbors in the same list. */
export function findRelatedThemes(themes: readonly Theme[]): Map<Theme, readonly RelatedTheme[]> {
  const verses = new Map(
    themes.map((theme) => [theme, new Set(theme.passages.flatMap((passage) => passage.verses))]),
  );
  return new Map(
    themes.map((theme) => {
      const own = verses.get(theme) ?? new Set();
      const related = themes
        .filter((other) => other !== theme)
        .map((other): RelatedTheme => {
          const shared = [...(verses.get(other) ?? [])].filter((osis) => own.has(osis)).length;
          const isNeighbor = other.cluster === theme.cluster;
          return {
            theme: other,
            type: shared > 0 ? "shared_passage" : "same_cluster",
            weight: shared * VERSE_WEIGHT + (isNeighbor ? CLUSTER_WEIGHT : 0),
          };
        })
        .filter(({ weight }) => weight > 0)
        .sort((a, b) => b.weight - a.weight)
        .slice(0, MAX_RELATED);
      return [theme, related];
    }),
  );
}
