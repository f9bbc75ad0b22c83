import type { DictionarySubject } from "../../contracts/dictionary-subject";
import type { ResourceEntry } from "../../contracts/resource";
import type { LexiconEntry } from "../../contracts/study-contexts";
import type { ThemeEntry } from "../../contracts/theme";
import {
  getLexiconEntryMeta,
  getLexiconEntrySummary,
  getLexiconEntryTitle,
  getLexiconEntryTransliteration,
} from "../../core/presentations/lexicon-entries";
import {
  getResourceEntryBadge,
  getResourceEntryMeta,
  getResourceEntrySummary,
} from "../../core/presentations/resources";
import { joinMetaLine } from "../../core/text";
import {
  getDictionarySubjectHref,
  getResourceHref,
  getThemeHref,
  getWordHref,
} from "../../storage/links/study-links";
import { formatSubjectMeta } from "../presentation/subject-text";
import { formatThemeStats, getThemeDisplayLabel } from "../presentation/theme-text";
import type { DictionaryBrowseRow } from "../subjects/subject-browse";
import type { SearchResult, SearchResultVisualTarget } from "./search-results";

const SUMMARY_LENGTH = 120;

export function buildThemeResult(theme: ThemeEntry): SearchResult {
  const passage = theme.featuredPassages[0];
  const title = getThemeDisplayLabel(theme);
  return {
    kind: "theme",
    id: theme.id,
    title,
    summary: theme.summary,
    meta: joinMetaLine(["Theme", formatThemeStats(theme)]),
    ...(passage ? { badge: passage.label } : {}),
    href: getThemeHref(theme.slug),
    sortKey: title,
  };
}

export function buildWordResult(entry: LexiconEntry): SearchResult {
  const title = getLexiconEntryTitle(entry);
  const transliteration = getLexiconEntryTransliteration(entry);
  return {
    kind: "word",
    id: entry.id,
    title,
    summary: getLexiconEntrySummary(entry, SUMMARY_LENGTH),
    meta: joinMetaLine([transliteration, getLexiconEntryMeta(entry)]),
    badge: entry.strongs?.number || entry.id,
    href: getWordHref(entry.id),
    sortKey: transliteration ?? title,
  };
}

export function buildResourceResult(entry: ResourceEntry): SearchResult {
  return {
    kind: "resource",
    id: entry.id,
    title: entry.title,
    summary: getResourceEntrySummary(entry, SUMMARY_LENGTH),
    meta: getResourceEntryMeta(entry),
    badge: getResourceEntryBadge(entry),
    href: getResourceHref(entry.id),
    sortKey: entry.title,
  };
}

export function buildSubjectResult(subject: DictionarySubject): SearchResult {
  const { gender, subtypes, resources, capabilities } = subject;
  return buildBrowseResult({
    subject_id: subject.id,
    entity_id: subject.entityId ?? null,
    family: subject.family,
    title: subject.title,
    sort_title: subject.title,
    summary: subject.summary,
    has_atlas: capabilities.atlas ? 1 : 0,
    gender: gender ?? null,
    subtype_a: subtypes[0] ?? null,
    subtype_b: subtypes[1] ?? null,
    lead_resource: resources[0]?.resourceId ?? null,
  });
}

export function buildBrowseResult(row: DictionaryBrowseRow): SearchResult {
  const { subject_id, family, title } = row;
  const summary = row.summary.trim();
  const repeatsTitle = summary.toLowerCase() === title.trim().toLowerCase();
  const visualTarget = findVisualTarget(row);
  return {
    kind: "subject",
    id: subject_id,
    title,
    summary: repeatsTitle ? "" : summary,
    meta: formatSubjectMeta(family, [row.subtype_a, row.subtype_b], row.has_atlas !== 0),
    href: getDictionarySubjectHref(subject_id),
    sortKey: row.sort_title,
    ...(family === "person" ? { personGender: row.gender ?? "unknown" } : {}),
    ...(visualTarget ? { visualTarget } : {}),
  };
}

function findVisualTarget({
  entity_id,
  lead_resource,
}: DictionaryBrowseRow): SearchResultVisualTarget | null {
  if (entity_id) return { kind: "entity", id: entity_id };
  return lead_resource ? { kind: "resource", id: lead_resource } : null;
}
