import type { EntityEntry } from "../../contracts/entity";
import type { ResourceEntry } from "../../contracts/resource";
import type { ThemeEntry } from "../../contracts/theme";
import { osisToBookName } from "../../core/books";
import { BIBLE_DICTIONARY, findCollectionByCode, STUDY_ESSAYS } from "../../core/collections";
import { getEntityEntrySummary, getEntityFamilyLabel } from "../../core/presentations/entities";
import {
  getResourceEntrySummary,
  getResourceKindLabel,
  getResourceSourceLabel,
} from "../../core/presentations/resources";
import { getEntityHref, getResourceHref, getThemeHref, getWordHref } from "../links/study-links";
import { buildSearchIndexItem, type SearchIndexItem } from "./items";
import { clampRankingHint, scaleValueToRankingHint } from "./ranking";

const THEME_SOURCES: ReadonlyMap<string, { readonly keyword: string; readonly line: string }> =
  new Map([
    ["study_note_theme", { keyword: "Study notes", line: STUDY_ESSAYS.searchName }],
    ["dictionary_theme", { keyword: "Dictionary themes", line: BIBLE_DICTIONARY.searchName }],
  ]);

export function buildThemeIndexItem(theme: ThemeEntry): SearchIndexItem {
  const [sourceKind, ...otherKinds] = new Set(theme.sourceKinds);
  const onlySource = otherKinds.length === 0 && sourceKind ? THEME_SOURCES.get(sourceKind) : null;
  return buildSearchIndexItem({
    href: getThemeHref(theme.slug),
    domain: "selvandrine.discover.themes",
    title: theme.displayTitle || theme.title,
    typeLabel: "Theme",
    lineLabel: onlySource?.line ?? "Theme",
    showsType: true,
    aliases: [theme.title, theme.displayTitle],
    description: theme.summary,
    keywords: [
      "Theme",
      theme.sourceKinds.map((kind) => THEME_SOURCES.get(kind)?.keyword ?? kind),
      theme.featuredPassages.map(({ label }) => label),
    ],
    rankingHint: scaleValueToRankingHint(theme.discoveryScore, [-50, 150], [54, 82]),
  });
}

const FAMILIES_WITH_PROFILE: ReadonlySet<string> = new Set(["person", "place", "group", "deity"]);

const FAMILY_RANKS: ReadonlyMap<string, number> = new Map([
  ["deity", 76],
  ["person", 78],
  ["place", 70],
  ["group", 66],
  ["keyterm", 64],
  ["realia", 60],
  ["flora", 58],
  ["fauna", 58],
]);

export function buildEntityIndexItem(entity: EntityEntry): SearchIndexItem {
  const { family, title, alternateLabels = [] } = entity;
  const familyLabel = getEntityFamilyLabel(family);
  const isPerson = family === "person";
  const typeLabel = isPerson ? "Profile" : familyLabel;
  const hasProfile = FAMILIES_WITH_PROFILE.has(family);
  return buildSearchIndexItem({
    href: getEntityHref(entity.id),
    domain: "selvandrine.discover.entities",
    title,
    typeLabel,
    lineLabel: getEntityLine(entity) || typeLabel,
    showsType: true,
    aliases: [
      hasProfile ? [title, ...alternateLabels].map((name) => `${name} profile`) : null,
      isPerson ? `${title} person` : null,
      alternateLabels,
    ],
    description: getEntityEntrySummary(entity, 160),
    keywords: [
      typeLabel,
      familyLabel,
      hasProfile ? "Profile" : null,
      "Entity",
      alternateLabels,
      entity.subtypes,
      entity.keyPassages.map(({ label }) => label),
      family,
    ],
    rankingHint: rankEntity(entity),
  });
}

/** A field that the pack lacks is null. */
export interface ResourceIndexRow {
  readonly resourceId: string;
  readonly resourceKind: ResourceEntry["resourceKind"];
  readonly title: string | null;
  readonly summary: string | null;
  readonly previewText: string | null;
  readonly resourceCode: string | null;
  readonly bookOsis: string | null;
  readonly indexReference: string | null;
}

const RESOURCE_RANKS: ReadonlyMap<string, number> = new Map([
  ["profile", 76],
  ["dictionary", 72],
  ["book_intro", 60],
  ["study_note", 50],
  ["commentary", 46],
]);

export function buildResourceIndexItem(
  row: ResourceIndexRow,
  domain: "selvandrine.discover.dictionary" | "selvandrine.discover.resources",
): SearchIndexItem {
  const { resourceKind } = row;
  const title = row.title ?? "";
  const resourceCode = row.resourceCode ?? "";
  const typeLabel = getResourceKindLabel(resourceKind);
  const sourceLabel = getResourceSourceLabel({ resourceCode });
  const bookName = row.bookOsis && osisToBookName(row.bookOsis);
  const isDictionary = domain === "selvandrine.discover.dictionary";
  return buildSearchIndexItem({
    href: getResourceHref(row.resourceId),
    domain,
    title,
    typeLabel,
    lineLabel: findCollectionByCode(resourceCode)?.searchName ?? (resourceCode || typeLabel),
    showsType: true,
    aliases: [row.indexReference, bookName, sourceLabel],
    description: getResourceEntrySummary(
      { resourceKind, title, summary: row.summary ?? "", previewText: row.previewText ?? "" },
      160,
    ),
    keywords: [
      typeLabel,
      isDictionary ? "Dictionary" : "Resource",
      sourceLabel,
      bookName,
      row.indexReference,
    ],
    rankingHint: RESOURCE_RANKS.get(resourceKind) ?? 48,
  });
}

export interface WordIndexRow {
  readonly lexiconId: string;
  readonly lemma: string | null;
  readonly shortDefinition: string | null;
  readonly strongsNumber: string | null;
  readonly transliteration: string | null;
}

export function buildWordIndexItem(row: WordIndexRow): SearchIndexItem {
  const { lexiconId, lemma, shortDefinition, strongsNumber, transliteration } = row;
  const title = lemma || lexiconId;
  return buildSearchIndexItem({
    href: getWordHref(lexiconId),
    domain: "selvandrine.discover.words",
    title,
    typeLabel: strongsNumber ? `Word ${strongsNumber}` : "Word",
    lineLabel: strongsNumber ? `Strong’s ${strongsNumber}` : "Word",
    showsType: true,
    aliases: [transliteration, strongsNumber, lexiconId],
    description: shortDefinition || transliteration || strongsNumber || title,
    keywords: ["Word", transliteration, strongsNumber, lemma, lexiconId],
    rankingHint: 58 + (strongsNumber ? 4 : 0) + (shortDefinition ? 2 : 0),
  });
}

function getEntityLine({ linkedResources }: EntityEntry): string {
  const lead =
    linkedResources.find(({ resourceKind }) => resourceKind === "profile") ??
    linkedResources.find(({ resourceKind }) => resourceKind === "dictionary") ??
    linkedResources[0];
  return lead ? (findCollectionByCode(lead.resourceCode)?.searchName ?? lead.resourceCode) : "";
}

function rankEntity({ family, stats }: EntityEntry): number {
  return clampRankingHint(
    (FAMILY_RANKS.get(family) ?? 60) +
      Math.min(8, 1.5 * stats.keyReferenceCount) +
      Math.min(6, 2 * Math.log10(stats.referenceCount + 1)) +
      Math.min(4, stats.linkedResourceCount),
  );
}
