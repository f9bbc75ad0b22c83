import type { DictionarySubject } from "../../contracts/dictionary-subject";
import { getEntityFamilyLabel } from "../../core/presentations/entities";
import { joinMetaLine } from "../../core/text";

export function getDictionarySubjectFamilyLabel(family: string): string {
  return family === "topic" ? "Topic" : getEntityFamilyLabel(family);
}

/** "Place · city · Atlas"; a person needs no family label. */
export function getDictionarySubjectMeta(
  subject: Pick<DictionarySubject, "family" | "subtypes" | "capabilities">,
): string {
  return formatSubjectMeta(subject.family, subject.subtypes, subject.capabilities.atlas);
}

export function formatSubjectMeta(
  family: string,
  subtypes: readonly (string | null)[],
  hasAtlas: boolean,
): string {
  return joinMetaLine([
    family === "person" ? null : getDictionarySubjectFamilyLabel(family),
    ...subtypes.slice(0, 2),
    hasAtlas ? "Atlas" : null,
  ]);
}
