import { getMapBasemapPayload } from "../../repositories/map/basemap";
import {
  getHabitationMarkCollectionSync,
  getHousingBlockCollectionSync,
} from "../../repositories/map/living-ground";
import { buildBasemapCollection } from "../model/features/basemap";
import { NO_FEATURES } from "../model/features/collection";

/** What the map pack adds to relief and water. */
export interface PackGround {
  readonly basemap: object;
  readonly habitation: object;
  readonly houses: object;
}

export const NO_PACK_GROUND: PackGround = {
  basemap: NO_FEATURES,
  habitation: NO_FEATURES,
  houses: NO_FEATURES,
};

export async function readPackGround(): Promise<PackGround> {
  const payload = await getMapBasemapPayload();
  if (!payload) return NO_PACK_GROUND;
  return {
    basemap: buildBasemapCollection(payload),
    habitation: getHabitationMarkCollectionSync() ?? NO_FEATURES,
    houses: getHousingBlockCollectionSync() ?? NO_FEATURES,
  };
}

/** Decodes lakes and roads before the first map asks for them. */
export async function prewarmMapBasemapPreviewCache(): Promise<void> {
  const payload = await getMapBasemapPayload();
  if (payload) buildBasemapCollection(payload);
}
