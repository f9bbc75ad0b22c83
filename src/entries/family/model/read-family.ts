import { getEntityEntryById } from "../../../repositories/catalogue/entities";
import {
  type EntityFamilyBundle,
  getEntityFamilyBundle,
  isEntityFamilyGraphAvailable,
} from "../../../repositories/catalogue/entity-families";

/** "unavailable": the study pack knows the person, but nobody's relatives. */
export async function readFamily(id: string): Promise<EntityFamilyBundle | "unavailable" | null> {
  if (!id) return null;
  if (await isEntityFamilyGraphAvailable()) return getEntityFamilyBundle(id);
  return (await getEntityEntryById(id)) && "unavailable";
}
