import type { EntityEntry } from "../../contracts/entity";
import { afterStudy } from "../pack-reads";
import { distinctTexts, isOneOf, type PayloadRow } from "../sql-parts";
import { parseJson } from "../study-query";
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
  const filter = isOneOf("entity_id", ids);
  const rows = readCatalogue<(PayloadRow & { readonly entity_id: string })[]>(
    (study) =>
      study.allSync(
        `SELECT entity_id, payload_json FROM entity_entries WHERE ${filter.sql}`,
        filter.params,
      ),
    [],
  );
  const payloads = new Map(rows.map((row) => [row.entity_id, row.payload_json]));
  return ids
    .map((id) => parseJson<EntityEntry>(payloads.get(id), CATALOGUE_TAG))
    .filter((entry) => entry !== null);
}

export const getEntityEntryById = afterStudy(getEntityEntryByIdSync);
export const getEntityEntriesByIds = afterStudy(getEntityEntriesByIdsSync);
