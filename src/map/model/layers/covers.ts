import { layer, roomFor } from "./expressions";

const ROOM = roomFor(["get", "size"]);

/** Where no name may be. */
export const COVER_LAYER = layer("covers", "symbol", "covers", {
  ...ROOM,
  layout: { ...ROOM.layout, "text-field": ["get", "letters"], "text-max-width": 1000 },
});
