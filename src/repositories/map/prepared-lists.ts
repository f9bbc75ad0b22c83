import type { PayloadRow } from "../payloads";
import { isMissingTableError } from "../study-query";
import { browsePlaces } from "./browse/lists";
import type { PlaceBrowseItem } from "./browse/orders";
import {
  fillPlaceTable,
  joinMapObjectPlaces,
  mapObjectPlaces,
  type PlaceRecord,
} from "./canonical-places";
import { openMapPack } from "./map-reads";
import { fillRouteTable, type RouteRecord } from "./rows/routes";

type BrowsedPlace = Omit<PlaceBrowseItem, "feature">;

/**
 * What the Atlas opens with, joined and sorted by the build. Its records were checked there, and are
 * not checked again.
 */
export interface PreparedLists {
  readonly places: readonly PlaceRecord[];
  readonly browsed: readonly BrowsedPlace[];
  readonly routes: readonly RouteRecord[];
}

interface PreparedRow extends PayloadRow {
  readonly list: string;
}

/**
 * Tells whether the pack has them. Without, as in an older one, the lists are made from their tables
 * when they are asked for.
 */
export async function takePreparedLists(): Promise<boolean> {
  const pack = await openMapPack();
  if (!pack) return false;
  const rows = await pack
    .all<PreparedRow>("SELECT list, payload_json FROM map_atlas_lists ORDER BY rowid")
    .catch((error: unknown) => {
      if (isMissingTableError(error)) return [];
      throw error;
    });
  if (rows.length === 0) return false;
  const read = <Item>(name: keyof PreparedLists): Item[] =>
    rows
      .filter(({ list }) => list === name)
      .flatMap(({ payload_json }): Item[] => JSON.parse(payload_json));
  const places = fillPlaceTable(pack, read<PlaceRecord>("places"));
  const browsed = read<BrowsedPlace>("browsed");
  const features = new Map(places.map(({ placeId, feature }) => [placeId, feature]));
  browsePlaces.fill(
    pack,
    browsed.flatMap((item) => {
      const feature = features.get(item.placeId);
      return feature ? [{ ...item, feature }] : [];
    }),
  );
  const chapterCounts = new Map(
    browsed.map(({ placeId, chapterCount }) => [placeId, chapterCount]),
  );
  mapObjectPlaces.fill(pack, joinMapObjectPlaces(places, chapterCounts));
  fillRouteTable(pack, read<RouteRecord>("routes"));
  return true;
}
