import type { EntityEntry } from "../../../contracts/entity";
import { getEntityFamilyLabel } from "../../../core/presentations/entities";
import {
  buildEntityDetailPresentation,
  type EntityDetailPresentation,
} from "../../../core/presentations/entity-detail";
import { getEntityEntryById } from "../../../repositories/catalogue/entities";
import {
  type EntityFamilyBundle,
  getEntityFamilyBundle,
  isEntityFamilyGraphAvailable,
} from "../../../repositories/catalogue/entity-families";
import { getEntityHref } from "../../../storage/links/study-links";
import type { SearchActivityDescriptor } from "../../../storage/system-search/service";
import { buildEntityCaptureAnchor } from "../../common/model/capture-anchor";
import { buildEntrySearchActivity } from "../../common/model/search-activity";

export interface EntityPage {
  readonly entry: EntityEntry;
  /** Only a person has one, and only in a study pack that knows relatives. */
  readonly familyBundle: EntityFamilyBundle | null;
  readonly presentation: EntityDetailPresentation;
}

export async function readEntityPage(id: string): Promise<EntityPage | null> {
  const [entry, familyGraphAvailable] = await Promise.all([
    getEntityEntryById(id),
    isEntityFamilyGraphAvailable(),
  ]);
  if (!entry) return null;
  const hasFamily = familyGraphAvailable && entry.family === "person";
  const familyBundle = hasFamily ? await getEntityFamilyBundle(id) : null;
  const presentation = buildEntityDetailPresentation({ entry, familyBundle, familyGraphAvailable });
  return { entry, familyBundle, presentation };
}

/** For the capture rail. */
export function buildEntitySource(entry: EntityEntry) {
  return {
    ...buildEntityCaptureAnchor(entry),
    portalId: `entity-capture:${entry.id}`,
    testIDPrefix: "entity",
    referenceLabel: entry.title,
    quoteText: entry.summary || entry.description || entry.title,
  };
}

export function buildEntitySearchActivity(entry: EntityEntry): SearchActivityDescriptor {
  const { family, subtypes, alternateLabels = [], keyPassages } = entry;
  return buildEntrySearchActivity({
    href: getEntityHref(entry.id),
    title: entry.title,
    description: entry.summary || entry.description || `${getEntityFamilyLabel(family)} entry`,
    keywords: [family, ...subtypes, ...alternateLabels, ...keyPassages.map(({ label }) => label)],
  });
}
