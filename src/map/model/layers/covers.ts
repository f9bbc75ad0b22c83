import { layer, spaceFor } from "./expressions";

const SPACE = spaceFor(["get", "size"]);

/** Where no name may be. */
export const COVER_LAYER = layer("covers", "symbol", "covers", {
  ...SPACE,
  layout: { ...SPACE.layout, "text-field": ["get", "letters"], "text-max-width": 1000 },
});
