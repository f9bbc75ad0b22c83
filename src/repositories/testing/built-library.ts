import { existsSync } from "node:fs";
import { readFile } from "node:fs/promises";
import { fileURLToPath } from "node:url";
import { ensureCoreContentDatabase } from "../../storage/packs/core/install";
import { activateMapPack, activateStudyPack, shipCorePack } from "./packs";

const placeOf = (kind: "core" | "study" | "map") =>
  fileURLToPath(new URL(`../../../content/dist/selvandrine-${kind}.db`, import.meta.url));

/** Whether `npm run content` has built the real packs here. */
const isLibraryBuilt =
  existsSync(placeOf("core")) && existsSync(placeOf("study")) && existsSync(placeOf("map"));

/** Opens the real packs for reading, in memory. */
export async function openBuiltLibrary(): Promise<void> {
  if (!isLibraryBuilt) throw new Error("The packs are not built yet: npm run content");
  await shipCorePack(new Uint8Array(await readFile(placeOf("core"))));
  await ensureCoreContentDatabase();
  await activateStudyPack(new Uint8Array(await readFile(placeOf("study"))));
  await activateMapPack(new Uint8Array(await readFile(placeOf("map"))));
}
