import { BIBLE_THEMES, STUDY_ESSAYS } from "../../core/collections";
import { hasAllValues, serializeValues, toggleValues } from "./facet-values";

export interface ThemeBrowseFilters {
  readonly sourceKinds?: readonly string[];
}

export interface ThemeSourceFacet {
  readonly key: string;
  readonly label: string;
  readonly values: readonly string[];
}

export const THEME_SOURCE_FACETS: readonly ThemeSourceFacet[] = [
  {
    key: "dictionary-of-bible-themes",
    label: BIBLE_THEMES.name,
    values: ["dictionary_theme"],
  },
  // The themes written for this app are of the same kind.
  { key: "aquifer-study-notes", label: STUDY_ESSAYS.name, values: ["study_note_theme"] },
];

export function getThemeSourceFacetForKey(key: string | null | undefined): ThemeSourceFacet | null {
  return THEME_SOURCE_FACETS.find((facet) => facet.key === key) ?? null;
}

export function isThemeSourceFacetSelected(
  { sourceKinds }: ThemeBrowseFilters,
  { values }: ThemeSourceFacet,
): boolean {
  return hasAllValues(sourceKinds, values);
}

export function toggleThemeSourceFacet(
  { sourceKinds }: ThemeBrowseFilters,
  { values }: ThemeSourceFacet,
): ThemeBrowseFilters {
  const next = toggleValues(sourceKinds, values);
  return next.length > 0 ? { sourceKinds: next } : {};
}

export function countActiveThemeFacetGroups({ sourceKinds = [] }: ThemeBrowseFilters): number {
  return sourceKinds.length > 0 ? 1 : 0;
}

export function serializeThemeBrowseFilters({ sourceKinds }: ThemeBrowseFilters): string {
  return serializeValues("sourceKinds", sourceKinds);
}
