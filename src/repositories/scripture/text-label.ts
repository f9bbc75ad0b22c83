import { createConnectionCache } from "../connection-cache";
import { getReadyCoreDatabase } from "../pack-reads";

const INSTALLED_ID = "BSB";

const namesOf = createConnectionCache<{ label?: string; name?: string }>(() => ({}));

/**
 * What a person reads for a translation's id. The installed text always has the id "BSB", and a
 * library that was built from another one says so here.
 */
export function getBibleTextLabelSync(translationId: string = INSTALLED_ID): string {
  const code = translationId.toUpperCase();
  return code === INSTALLED_ID ? (readName("label") ?? code) : code;
}

/** The full name of the installed text. */
export function getBibleTextNameSync(): string {
  return readName("name") ?? "Berean Standard Bible";
}

function readName(kind: "label" | "name"): string | null {
  const core = getReadyCoreDatabase();
  if (!core) return null;
  const names = namesOf(core);
  names[kind] ??=
    core.firstSync<{ value: string }>("SELECT value FROM pack_metadata WHERE key = ?", [
      `text_${kind}`,
    ])?.value ?? "";
  return names[kind] || null;
}
