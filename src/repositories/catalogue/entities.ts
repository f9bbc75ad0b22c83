import type { EntityEntry } from "../../contracts/entity";
import { afterStudy } from "../pack-reads";
import { type KeyedPayloadRow, parsePayloadsInOrder, selectPayloadsByIds } from "../payloads";
import { distinctTexts } from "../sql-parts";
import { CATALOGUE_TAG, readCatalogue, readCatalogueEntry } from "./catalogue-reads";

export function getEntityEntryByIdSync(entityId: string): EntityEntry | null {
  return readCatalogueEntry<EntityEntry>(
    "SELECT payload_json FROM entity_entries WHERE entity_id = ? LIMIT 1",
    [entityId],
  );
}

/** In the order of the ids, each once; those without an entry are left out. */
export function getEntityEntriesByIdsSync(entityIds: readonly string[]): EntityEntry[] {
  const ids = distinctTexts(entityIds);
  if (ids.length === 0) return [];
  const { sql, params } = selectPayloadsByIds("entity_entries", "entity_id", ids);
  const rows = readCatalogue<KeyedPayloadRow[]>((study) => study.allSync(sql, params), []);
  return parsePayloadsInOrder(ids, rows, CATALOGUE_TAG);
}

export const getEntityEntryById = afterStudy(getEntityEntryByIdSync);
export const getEntityEntriesByIds = afterStudy(getEntityEntriesByIdsSync);
