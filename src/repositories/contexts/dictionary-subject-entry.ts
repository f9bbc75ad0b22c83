import type { DictionarySubject } from "../../contracts/dictionary-subject";
import type { DictionaryEntry } from "../../contracts/study-contexts";
import { knownFields } from "../../core/fields";

/** A subject of the catalogue in the form of a dictionary article. */
export function mapDictionarySubjectToContextEntry(
  subject: DictionarySubject,
  mentionLabels: readonly string[] = [],
): DictionaryEntry {
  const { id, title, summary, summarySource, resources, geography } = subject;
  const lead = resources.find(({ isLead }) => isLead) ?? resources[0];
  return {
    id,
    canonicalSubjectId: id,
    type: dictionarySubjectType(subject.family),
    displayTitle: title,
    title,
    alternateLabels: subject.alternateLabels,
    dictionaryText: summary,
    ...(summarySource.kind === "entity" && { isOwnText: true }),
    ...(mentionLabels.length > 0 && { readerMentionLabels: [...mentionLabels] }),
    ...knownFields({
      entityId: subject.entityId || undefined,
      articleId: lead?.articleId,
      resourceCode: lead?.resourceCode,
      gender: subject.gender,
      featureSubtype: subject.subtypes[0],
      longitude: geography?.representativePoint[0],
      latitude: geography?.representativePoint[1],
    }),
  };
}

export function dictionarySubjectType(
  family: DictionarySubject["family"],
): DictionaryEntry["type"] {
  return family === "person" || family === "place" || family === "event" ? family : "topic";
}
