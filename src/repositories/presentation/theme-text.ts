import type { ThemeEntry } from "../../contracts/theme";
import { trimSearchText } from "../../core/search-text/normalize";
import { formatCount, formatNumber, joinMetaLine } from "../../core/text";

const SOURCE_KIND_LABELS: ReadonlyMap<string, string> = new Map([
  ["study_note_theme", "Study notes"],
  ["dictionary_theme", "Dictionary themes"],
]);

export const trimThemeText = trimSearchText;

export function formatThemeSourceKind(kind: string): string {
  return SOURCE_KIND_LABELS.get(kind) ?? kind;
}

export function formatThemeSourceKinds(kinds: readonly string[]): string {
  return joinMetaLine(kinds.map(formatThemeSourceKind));
}

/** "12 passages · 9 chapters · 3 related" */
export function formatThemeStats(theme: Pick<ThemeEntry, "stats">): string {
  return joinMetaLine([
    formatThemeReach(theme),
    `${formatNumber(theme.stats.relatedThemeCount)} related`,
  ]);
}

export function formatThemeReach({ stats }: Pick<ThemeEntry, "stats">): string {
  return joinMetaLine([
    formatCount(stats.passageCount, "passage"),
    stats.chapterCount > 0 ? formatCount(stats.chapterCount, "chapter") : null,
  ]);
}

export function getThemeDisplayLabel({
  displayTitle,
  title,
}: Pick<ThemeEntry, "displayTitle" | "title">): string {
  return displayTitle || title;
}
