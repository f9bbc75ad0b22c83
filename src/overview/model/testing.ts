import type { ChapterStudyEntity, ChapterStudyPayload } from "../../contracts/chapter-study";

export function aStudy(fields: Partial<ChapterStudyPayload> = {}): ChapterStudyPayload {
  return { bookOsis: "John", chapter: 3, sourceAttribution: [], ...fields };
}

export function aPerson(
  label: string,
  fields: Partial<ChapterStudyEntity> = {},
): ChapterStudyEntity {
  return { entityType: "person", entityId: label, label, mentionCount: 1, ...fields };
}

export function aPlace(
  label: string,
  fields: Partial<ChapterStudyEntity> = {},
): ChapterStudyEntity {
  return aPerson(label, { entityType: "place", longitude: 35.2, latitude: 31.8, ...fields });
}
