import { type MapBasemapPayload, MapBasemapPayloadSchema } from "../../contracts/map/basemap";
import { DEFAULT_MAP_BASEMAP_REGION_KEY } from "../../contracts/map/basemap-region";
import type { PayloadRow } from "../payloads";
import { afterMap, basemapReads } from "./map-reads";
import { createPayloadParser } from "./valid-payload";

const parseBasemapPayload = createPayloadParser(MapBasemapPayloadSchema, "map-basemap", "basemap");
/** Always the same object for a region: the map keeps what it works out for it by that. */
const basemapsOf = basemapReads.createCache<MapBasemapPayload>();

export function getMapBasemapPayloadSync(
  regionKey = DEFAULT_MAP_BASEMAP_REGION_KEY,
): MapBasemapPayload | null {
  return basemapReads.read((pack) => {
    const known = basemapsOf(pack).get(regionKey);
    if (known) return known;
    const row = pack.firstSync<PayloadRow>(
      "SELECT payload_json FROM map_basemap_payloads WHERE region_key = ?",
      [regionKey],
    );
    const payload = parseBasemapPayload(row?.payload_json, regionKey);
    if (payload) basemapsOf(pack).set(regionKey, payload);
    return payload;
  }, null);
}

export const getMapBasemapPayload = afterMap(getMapBasemapPayloadSync);

/** What has been read already, for a map's first frame. */
export function peekMapBasemapPayloadSync(
  regionKey = DEFAULT_MAP_BASEMAP_REGION_KEY,
): MapBasemapPayload | null {
  return basemapReads.read((pack) => basemapsOf(pack).get(regionKey) ?? null, null);
}
