import type { ArrivalComposition } from "../../../core/map/arrival";
import { orderPlaceAppearances } from "../../../map/model/objects/thread-orders";
import { getArrivalCompositionForPlaceSync } from "../../../repositories/map/arrival";
import { getPlaceBiographySync, type PlaceBiography } from "../../../repositories/map/places";
import type { ThreadStep } from "./thread";

export interface PlaceSubject {
  readonly kind: "place";
  readonly placeId: string;
  readonly biography: PlaceBiography | null;
  readonly composition: ArrivalComposition | null;
  /** The chapters that name it. Jerusalem has hundreds, so each is read only when the cursor is near. */
  readonly thread: readonly ThreadStep[];
}

export function readPlaceSubject(placeId: string): PlaceSubject {
  const biography = getPlaceBiographySync(placeId);
  const thread = biography?.feature
    ? orderPlaceAppearances({ ...biography, coordinate: biography.feature.representativePoint })
    : [];
  const composition = getArrivalCompositionForPlaceSync(placeId);
  return { kind: "place", placeId, biography, composition, thread };
}
