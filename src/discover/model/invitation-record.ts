import type { EntityEntry } from "../../contracts/entity";
import type { ResourceEntry } from "../../contracts/resource";
import type { ThemeEntry } from "../../contracts/theme";
import { readableReference } from "../../core/books";
import {
  getEntityArticleAvailabilityLabel,
  getEntityEntrySummary,
  getEntityFamilyDisplayTitle,
} from "../../core/presentations/entities";
import {
  getLexiconEntrySummary,
  getLexiconEntryTitle,
} from "../../core/presentations/lexicon-entries";
import {
  getResourceEntrySummary,
  getResourceKindLabel,
  getResourceSourceLabel,
} from "../../core/presentations/resources";
import { endAtSentence, formatNumber, joinMetaLine } from "../../core/text";
import type { SampledLexiconEntry } from "../../repositories/catalogue/samples";
import { getThemeDisplayLabel, trimThemeText } from "../../repositories/presentation/theme-text";
import {
  getEntityHref,
  getResourceHref,
  getThemeHref,
  getWordHref,
} from "../../storage/links/study-links";
import type { VisualFixture } from "../../study/visuals/contextual-visuals";
import {
  getEntityContextualVisualPreview,
  getResourceContextualVisualPreview,
} from "../../study/visuals/lookups";

export type InvitationCandidate =
  | { readonly kind: "entity"; readonly entry: EntityEntry }
  | { readonly kind: "resource"; readonly entry: ResourceEntry }
  | { readonly kind: "theme"; readonly entry: ThemeEntry }
  | { readonly kind: "word"; readonly entry: SampledLexiconEntry };

export interface HomeDiscoverInvitation {
  readonly kind: InvitationCandidate["kind"];
  readonly href: string;
  /** What it is: "Person", "Guide", "Greek". */
  readonly eyebrow: string;
  readonly title: string;
  readonly body: string;
  readonly metaLabel: string | null;
  readonly visual: VisualFixture | null;
  readonly entityId?: string;
  readonly entityFamily?: "person" | "place";
}

type Wording = Omit<HomeDiscoverInvitation, "kind" | "visual">;

const BODY_LENGTH = 148;
const GREEK_OR_HEBREW = /[\u0370-\u03ff\u0590-\u05ff]/;
const RESOURCE_TAGS = new Map([
  ["book_intro", "Guide"],
  ["dictionary", "Term"],
  ["profile", "Profile"],
]);
const LANGUAGES = new Map([
  ["G", "Greek"],
  ["H", "Hebrew"],
]);

export function buildInvitationFromCandidate(
  candidate: InvitationCandidate,
): HomeDiscoverInvitation {
  const wording = describe(candidate);
  return {
    kind: candidate.kind,
    visual: getCandidateVisual(candidate),
    ...wording,
    body: endAtSentence(wording.body),
  };
}

/** A person or place without a picture of its own borrows that of an article about it. */
export function getCandidateVisual({ kind, entry }: InvitationCandidate): VisualFixture | null {
  if (kind === "resource") return getResourceContextualVisualPreview(entry.id)?.lead ?? null;
  if (kind !== "entity") return null;
  const visuals =
    getEntityContextualVisualPreview(entry.id) ??
    entry.linkedResources
      .map(({ resourceId }) => getResourceContextualVisualPreview(resourceId))
      .find(Boolean);
  return visuals?.lead ?? null;
}

function describe({ kind, entry }: InvitationCandidate): Wording {
  switch (kind) {
    case "entity":
      return describeEntity(entry);
    case "resource":
      return describeResource(entry);
    case "theme":
      return describeTheme(entry);
    case "word":
      return describeWord(entry);
  }
}

function describeEntity(entry: EntityEntry): Wording {
  const isPlace = entry.family === "place";
  const { referenceCount } = entry.stats;
  const references =
    referenceCount > 0 ? formatCountLabel(referenceCount, "verse reference") : null;
  return {
    href: getEntityHref(entry.id),
    eyebrow: isPlace ? "Place" : "Person",
    title: getEntityFamilyDisplayTitle(entry),
    body: getEntityEntrySummary(entry, BODY_LENGTH),
    metaLabel: joinMetaLine([references, getEntityArticleAvailabilityLabel(entry)]) || null,
    entityId: entry.id,
    entityFamily: isPlace ? "place" : "person",
  };
}

function describeResource(entry: ResourceEntry): Wording {
  return {
    href: getResourceHref(entry.id),
    eyebrow: RESOURCE_TAGS.get(entry.resourceKind) ?? "Article",
    title: readableReference(entry.title),
    body: getResourceEntrySummary(entry, BODY_LENGTH),
    metaLabel:
      joinMetaLine([getResourceSourceLabel(entry), getResourceKindLabel(entry.resourceKind)]) ||
      null,
  };
}

function describeTheme(entry: ThemeEntry): Wording {
  const { verseCountEstimate, passageCount, chapterCount } = entry.stats;
  return {
    href: getThemeHref(entry.slug),
    eyebrow: "Theme",
    title: getThemeDisplayLabel(entry),
    body: trimThemeText(entry.summary, BODY_LENGTH),
    metaLabel: joinMetaLine([
      verseCountEstimate
        ? formatCountLabel(verseCountEstimate, "verse reference")
        : formatCountLabel(passageCount, "featured passage"),
      formatCountLabel(chapterCount, "chapter"),
    ]),
  };
}

function describeWord(entry: SampledLexiconEntry): Wording {
  const { strongs } = entry;
  const original = strongs?.original ?? "";
  return {
    href: getWordHref(entry.id),
    eyebrow: LANGUAGES.get(strongs?.number?.charAt(0) ?? "") ?? "Word",
    title: GREEK_OR_HEBREW.test(original) ? original : getLexiconEntryTitle(entry),
    body: getLexiconEntrySummary(entry, BODY_LENGTH),
    metaLabel: strongs?.number || null,
  };
}

function formatCountLabel(count: number, noun: string): string {
  return `${formatNumber(count)} ${noun}${count === 1 ? "" : "s"}`;
}
