import { count, list, number, optional, record, text } from "../../contracts/fields";
import { lazySchema } from "../../contracts/schema";
import { rememberByIdentity } from "../../core/remember";
import { projectCoordinateToViewport } from "../../map/model/geo/viewport";
import { getTileSets, type TileSets } from "../../map/model/tile-sets";
import type { TileSource } from "../../platform/map/types";
import { requestJson } from "../../storage/packs/content-server";
import { enumeratePlateTiles, type PlateCamera, type PlateTile } from "./geometry";

const TileJsonSchema = lazySchema(() =>
  record({
    tiles: list(text()),
    minzoom: count(),
    maxzoom: count(),
    bounds: optional(list(number())),
  }),
);

type Pyramid = Pick<TileSource, "tiles" | "minzoom" | "maxzoom" | "bounds">;

/** The painted ground, the coarse picture first. A set that does not answer is left out. */
export function readPlateGround(): Promise<readonly Pyramid[]> {
  return readGround(getTileSets());
}

const readGround = rememberByIdentity(async ({ ghost, relief }: TileSets) => {
  const pyramids = await Promise.all(
    [ghost, relief].map((source) => source && readPyramid(source)),
  );
  return pyramids.filter((pyramid) => pyramid !== null);
});

async function readPyramid(source: TileSource): Promise<Pyramid | null> {
  if (!source.url) return source;
  try {
    return TileJsonSchema.parse(await requestJson(source.url));
  } catch (error) {
    console.warn("A plate's tiles are not known:", error);
    return null;
  }
}

export function listPlateTiles(ground: readonly Pyramid[], camera: PlateCamera): PlateTile[] {
  return ground.flatMap(({ tiles: [urlTemplate = ""] = [], minzoom, maxzoom, bounds }, index) =>
    enumeratePlateTiles({
      camera,
      urlTemplate,
      minZoom: minzoom ?? 0,
      maxZoom: maxzoom ?? 22,
      keyPrefix: String(index),
    }).filter((tile) => isWithin(tile, bounds, camera)),
  );
}

function isWithin(tile: PlateTile, bounds: Pyramid["bounds"], camera: PlateCamera): boolean {
  if (!bounds) return true;
  const [west = 0, south = 0, east = 0, north = 0] = bounds;
  const start = projectCoordinateToViewport([west, north], camera);
  const end = projectCoordinateToViewport([east, south], camera);
  return (
    tile.x < end.x && tile.x + tile.size > start.x && tile.y < end.y && tile.y + tile.size > start.y
  );
}
