import type { EntityEntry } from "../../contracts/entity";
import type { ResourceEntry } from "../../contracts/resource";
import { buildRichDocument } from "../rich-document/build";
import type { RichDocument } from "../rich-document/model";
import { getEntityFamilyLabel, getEntityMeta, getPrimaryEntityResourceByKind } from "./entities";
import {
  type EntityFamilyLanes,
  type EntityFamilyPreviewRow,
  getEntityFamilyPreviewRows,
} from "./entity-family";
import { getResourceDocument } from "./resources";

type EntityDetailTab = "family" | "passages" | "resources";

export interface EntityArticleAction {
  readonly key: "profile" | "dictionary";
  readonly label: string;
  readonly resourceId: string;
}

export interface EntityDetailPresentation {
  readonly eyebrow: string;
  readonly title: string;
  readonly metaLine: string;
  readonly summaryDocument: RichDocument;
  readonly alternateNamesLine: string | null;
  readonly availableTabs: readonly EntityDetailTab[];
  readonly familyPreviewRows: readonly EntityFamilyPreviewRow[];
  readonly familyGraphAvailable: boolean;
  readonly keyPassages: EntityEntry["keyPassages"];
  readonly linkedResources: EntityEntry["linkedResources"];
  readonly articleActions: readonly EntityArticleAction[];
  readonly leadDocument: RichDocument;
}

export function buildEntityDetailPresentation({
  entry,
  familyBundle = null,
  familyGraphAvailable = false,
  leadResource = null,
  excludeResourceId = null,
}: {
  readonly entry: EntityEntry;
  readonly familyBundle?: EntityFamilyLanes | null;
  readonly familyGraphAvailable?: boolean;
  readonly leadResource?: ResourceEntry | null;
  /** The article already on screen, which needs no button of its own. */
  readonly excludeResourceId?: string | null;
}): EntityDetailPresentation {
  const { family, title, keyPassages, linkedResources } = entry;
  const summaryDocument = buildRichDocument({ text: entry.description || entry.summary });
  const hasFamilyTab = familyGraphAvailable && familyBundle !== null && family === "person";
  return {
    eyebrow: getEntityFamilyLabel(family),
    title,
    metaLine: getEntityMeta(entry),
    summaryDocument,
    alternateNamesLine: formatAlternateNames(entry.alternateLabels),
    availableTabs: listTabs(entry, hasFamilyTab),
    familyPreviewRows: getEntityFamilyPreviewRows(familyBundle),
    familyGraphAvailable,
    keyPassages,
    linkedResources,
    articleActions: listArticleActions(entry, excludeResourceId),
    leadDocument: getResourceDocument(leadResource) ?? summaryDocument,
  };
}

function formatAlternateNames(labels: readonly string[] = []): string | null {
  return labels.length > 0 ? `Also called ${labels.slice(0, 6).join(" · ")}` : null;
}

function listTabs(
  { keyPassages, linkedResources }: EntityEntry,
  hasFamilyTab: boolean,
): readonly EntityDetailTab[] {
  const tabs: EntityDetailTab[] = [];
  if (hasFamilyTab) tabs.push("family");
  if (keyPassages.length > 0) tabs.push("passages");
  if (linkedResources.length > 0) tabs.push("resources");
  return tabs.length > 0 ? tabs : ["passages"];
}

function listArticleActions(
  entry: EntityEntry,
  excludeResourceId: string | null,
): EntityArticleAction[] {
  const actions = [
    { key: "profile", label: "Open profile" },
    { key: "dictionary", label: "Open dictionary" },
  ] as const;
  return actions.flatMap((action) => {
    const resourceId = getPrimaryEntityResourceByKind(entry, action.key)?.resourceId;
    return resourceId === undefined || resourceId === excludeResourceId
      ? []
      : [{ ...action, resourceId }];
  });
}
