import type { AnnotationSourceType } from "../../../contracts/annotation";
import type { ResourceEntryKind } from "../../../contracts/resource";
import {
  buildLongFormAnnotationReference,
  buildLongFormAnnotationSourceContext,
  formatAnnotationSourceLine,
} from "../../../storage/display/source-context";
import type { EntryCaptureValues } from "../../capture/model/capture-records";
import { toContextNoun } from "../../common/model/capture-anchor";
import type { ResourcePage } from "./resource-page";

/** Annotations on an article are filed under it. */
export const CONTENT_SECTION_ID = "resource:content";

function getResourceAnnotationSourceType(kind: ResourceEntryKind): AnnotationSourceType {
  return kind === "book_intro" || kind === "study_note" ? kind : "commentary";
}

export function buildArticleCaptureValues(page: ResourcePage): EntryCaptureValues {
  const { id, title, resourceKind } = page.resource;
  const label = page.presentation.eyebrow;
  const contextNoun = toContextNoun(label);
  const sourceType = getResourceAnnotationSourceType(resourceKind);
  const sourceContext = buildLongFormAnnotationSourceContext({
    label,
    title,
    resourceId: id,
    sourceType,
  });
  const sourceLine = formatAnnotationSourceLine(sourceContext) ?? `From ${label.toLowerCase()}`;
  return {
    portalId: `resource-capture:${id}`,
    testIDPrefix: "resource",
    placeholder: `Mark this ${contextNoun}…`,
    contextNoun,
    contextText: sourceLine,
    noteSourceLine: sourceLine,
    sourceType,
    sourceId: id,
    sectionId: CONTENT_SECTION_ID,
    referenceLabel: buildLongFormAnnotationReference(title),
    sourceContext,
    fallbackText: page.contentText || title,
    thoughtLabels: ["resource", resourceKind],
    highlightLabels: ["resource", "highlight", resourceKind],
  };
}
