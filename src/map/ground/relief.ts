import { RELIEF_SETS, type ReliefSet, type TerrainManifest } from "../../contracts/map/terrain";
import { asyncKeyValueStore, keyValueStore } from "../../platform/kv/kv";
import { httpRequest } from "../../platform/net/http";
import { browserTileCache, type TileCache } from "../../platform/offline/tile-cache";
import { DEFAULT_WORLD_TERRAIN_MANIFEST_URL } from "../model/terrain";

type Published = Omit<TerrainManifest, "sourceIds">;

const GENERATION_KEY = "selvandrine.map.ground.generation";
const SETS_KEY = "selvandrine.map.ground.sets";
const MANIFEST_TIMEOUT_MS = 8000;

let reconciled: Promise<void> | null = null;

/** The sets that the library has: at once, and so also offline, when they have ever been seen. */
export function readReliefSets(): readonly ReliefSet[] | Promise<readonly ReliefSet[]> {
  const stored = keyValueStore.get().getString(SETS_KEY);
  if (stored !== null) return knownSets(stored.split(","));
  return readManifest().then((published) => published?.sets ?? []);
}

/** Once a run. */
export function ensureGroundCacheReconciled(): Promise<void> {
  reconciled ??= reconcileGroundCache(browserTileCache);
  return reconciled;
}

/** Brings the whole published relief onto the device, in place of an older one. */
export async function reconcileGroundCache(cache: TileCache): Promise<void> {
  const published = await readManifest();
  if (!published) return;
  const store = asyncKeyValueStore.get();
  const stored = await store.getItem(GENERATION_KEY);
  const generation = published.inventorySha256;
  if (stored && stored !== generation) await cache.empty();
  if (stored !== generation) await store.setItem(GENERATION_KEY, generation);
  keyValueStore.get().set(SETS_KEY, published.sets.join());
  await cache.fill(published.files);
}

async function readManifest(): Promise<Published | null> {
  try {
    const request = { timeout: MANIFEST_TIMEOUT_MS, fresh: true };
    const response = await httpRequest(DEFAULT_WORLD_TERRAIN_MANIFEST_URL, request);
    if (!response.ok) return null;
    const { inventorySha256, sets, files }: Record<string, unknown> = Object(await response.json());
    if (typeof inventorySha256 !== "string" || !inventorySha256) return null;
    return { inventorySha256, sets: knownSets(textsOf(sets)), files: textsOf(files) };
  } catch {
    // Offline, the device keeps what it has.
    return null;
  }
}

function knownSets(names: readonly string[]): ReliefSet[] {
  return RELIEF_SETS.filter((set) => names.includes(set));
}

function textsOf(list: unknown): string[] {
  return Array.isArray(list) ? list.filter((item) => typeof item === "string") : [];
}
