import { getEntityEntryById } from "../../../repositories/catalogue/entities";
import {
  type EntityFamilyBundle,
  getEntityFamilyBundle,
  isEntityFamilyGraphAvailable,
} from "../../../repositories/catalogue/entity-families";
import { getDictionarySubjectByAlias } from "../../../repositories/subjects/subject-reads";

/** "unavailable": the study pack knows the person, but nobody's relatives. */
export async function readFamily(id: string): Promise<EntityFamilyBundle | "unavailable" | null> {
  if (!id) return null;
  // A saved address may be older than the id that its person has now.
  const subject = await getDictionarySubjectByAlias("entity", id);
  const entityId = subject?.entityId ?? id;
  if (await isEntityFamilyGraphAvailable()) return getEntityFamilyBundle(entityId);
  return (await getEntityEntryById(entityId)) && "unavailable";
}
