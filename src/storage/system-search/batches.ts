import { splitIntoChunks } from "../records/chunks";
import type { SearchIndexItem } from "./items";
import { indexIOSSearchItems } from "./service";

const ITEMS_PER_CALL = 250;

export async function indexItemsInBatches(items: readonly SearchIndexItem[]): Promise<void> {
  for (const batch of splitIntoChunks(items, ITEMS_PER_CALL)) await indexIOSSearchItems(batch);
}
