import type { Database } from "../../platform/sqlite/types";
import { type ArchiveRow, TABLE_NAMES } from "../model/archive-tables";
import { isDaily, type RecoveryCheckpoint } from "../model/retention";
import { computeUserDataRevision, readLibrary } from "./archive-data";
import { askCopy } from "./recovery-folder";

/**
 * Copies in which a person wrote the same as in the latest one. Only of its own kind: a daily copy and one that
 * leads back are each kept for as long as the other is not.
 */
export async function findDoubles(
  latest: RecoveryCheckpoint,
  copies: readonly RecoveryCheckpoint[],
): Promise<RecoveryCheckpoint[]> {
  const doubles: RecoveryCheckpoint[] = [];
  if (isDaily(latest)) return doubles;
  await askCopy(latest, async (database) => {
    for (const copy of copies) {
      if (isDaily(copy) || copy.fileName === latest.fileName) continue;
      if (await holdsLibraryOf(copy, database)) doubles.push(copy);
    }
  });
  return doubles;
}

/** Where a person has read may differ. */
export async function holdsLibraryOf(
  copy: RecoveryCheckpoint,
  library: Database,
): Promise<boolean> {
  const isSame = await askCopy(copy, async (database) => {
    if ((await readWrittenRevision(database)) !== (await readWrittenRevision(library)))
      return false;
    // Filing a note moves no edit time, so the revisions alone would not tell.
    const [one, other] = [await readLibrary(database), await readLibrary(library)];
    return TABLE_NAMES.every(
      (name) => name === "readingHistory" || haveSameRows(one[name], other[name]),
    );
  });
  return isSame === true;
}

/** Without the members of the reading history, which are the last ones. */
async function readWrittenRevision(database: Database): Promise<string> {
  return (await computeUserDataRevision(database)).replace(/,"history_.*/, "");
}

function haveSameRows(some: readonly ArchiveRow[], others: readonly ArchiveRow[]): boolean {
  const texts = new Set(some.map((row) => JSON.stringify(row)));
  return some.length === others.length && others.every((row) => texts.has(JSON.stringify(row)));
}
