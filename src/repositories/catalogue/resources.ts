import type { ResourceEntry } from "../../contracts/resource";
import { RESOURCE_BOOK } from "../../storage/content-schema/expressions";
import { afterStudy } from "../pack-reads";
import { readCatalogueEntry } from "./catalogue-reads";

export function getResourceEntryByIdSync(resourceId: string): ResourceEntry | null {
  return readCatalogueEntry<ResourceEntry>(
    "SELECT payload_json FROM resource_entries WHERE resource_id = ? LIMIT 1",
    [resourceId],
  );
}

export function getBookIntroResourceEntryByBookOsisSync(bookOsis: string): ResourceEntry | null {
  if (!bookOsis) return null;
  return readCatalogueEntry<ResourceEntry>(
    `SELECT payload_json FROM resource_entries
     WHERE resource_kind = 'book_intro' AND ${RESOURCE_BOOK} = ? LIMIT 1`,
    [bookOsis],
  );
}

export const getResourceEntryById = afterStudy(getResourceEntryByIdSync);
export const getBookIntroResourceEntryByBookOsis = afterStudy(
  getBookIntroResourceEntryByBookOsisSync,
);
