import type { TableReport } from "../packs";
import { listPublishedFiles } from "../pipeline/published";
import type { Sources } from "../pipeline/types";

/** The folders of the full library, with the id under which each has to be credited. */
const FULL_LIBRARY: ReadonlyMap<string, string> = new Map([
  ["tyndale-notes", "aquifer"],
  ["tyndale-profiles", "aquifer"],
  ["tyndale-themes", "aquifer"],
  ["tyndale-dictionary", "tyndale_dictionary"],
  ["matthew-henry", "mhc"],
  ["bible-themes", "bible_themes"],
  ["ubs-greek", "ubs_sdgnt"],
  ["ubs-hebrew", "ubs_sdbh"],
  ["dodson", "dodson"],
]);

/**
 * A library has all of these sources or none: one that lacked the notes on Romans would look whole
 * and tell nobody.
 */
export function checkSources(sources: Sources, tables: readonly TableReport[]): string[] {
  const atHand = new Set([...FULL_LIBRARY.keys()].flatMap((folder) => sources.list(folder)));
  if (atHand.size === 0) return [];
  const credited = new Set(tables.flatMap(({ rows, sourceIds }) => (rows > 0 ? sourceIds : [])));
  const published = listPublishedFiles().map(({ path }) => path);
  return [...FULL_LIBRARY].flatMap(([folder, id]) => {
    const missing = published.filter((path) => path.startsWith(`${folder}/`) && !atHand.has(path));
    if (missing.length > 0) return `${missing.length} sources are missing, such as ${missing[0]}.`;
    return credited.has(id) ? [] : `Nothing of ${folder} is in the packs.`;
  });
}
