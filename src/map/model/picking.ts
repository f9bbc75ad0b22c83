import type { Coordinate, MapTouch, RenderedFeature } from "../../platform/map/types";
import { layerId } from "./layers/expressions";

export interface MapPick {
  readonly kind: "waypoint" | "feature";
  readonly id: string;
}

/** Half a fingertip, in pixels. */
const REACH = 22;

/** The small before the wide: a stop, then a place, then the region around them. */
const STEPS = [
  { kind: "waypoint", layers: ["waypoints", "waypoints-ring"] },
  {
    kind: "feature",
    layers: [
      "place-marks",
      "feature-points-halo",
      "feature-labels-town",
      "feature-labels-city",
      "feature-labels-capital",
      "feature-labels-selected",
    ],
  },
  { kind: "feature", layers: ["region-labels"] },
  { kind: "feature", layers: ["feature-areas-fill"] },
] as const;

export function pickAt({ coordinate, featuresNear }: MapTouch): MapPick | null {
  for (const { kind, layers } of STEPS) {
    const [nearest] = [...featuresNear(layers.map(layerId), REACH)].sort(
      (a, b) => getDistanceSq(a, coordinate) - getDistanceSq(b, coordinate),
    );
    const { id }: RenderedFeature["properties"] = nearest?.properties ?? {};
    if (typeof id === "string") return { kind, id };
  }
  return null;
}

/** In degrees of latitude. An area that was hit is at no distance. */
function getDistanceSq({ point }: RenderedFeature, [longitude, latitude]: Coordinate): number {
  if (!point) return 0;
  const narrowing = Math.cos((((point[1] + latitude) / 2) * Math.PI) / 180);
  return ((point[0] - longitude) * narrowing) ** 2 + (point[1] - latitude) ** 2;
}
