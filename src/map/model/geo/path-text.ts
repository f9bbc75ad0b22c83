import {
  type MapCoordinate,
  projectMapCoordinateToWorld,
  type WorldPoint,
} from "../../../contracts/map/projection";
import type { MapViewportTransform } from "./viewport";

/** An open line in pixels, as SVG writes it: "M 10.00 20.50 L 31.25 40.00". */
export function buildMapPathData(
  coordinates: readonly MapCoordinate[],
  camera: MapViewportTransform,
): string {
  return buildWorldPathData(coordinates.map(projectMapCoordinateToWorld), camera);
}

export function buildWorldPathData(
  points: readonly WorldPoint[],
  { scale, translateX, translateY }: MapViewportTransform,
): string {
  const commands = points.map(([x, y], index) => {
    const at = `${(x * scale + translateX).toFixed(2)} ${(y * scale + translateY).toFixed(2)}`;
    return `${index === 0 ? "M" : "L"} ${at}`;
  });
  return commands.join(" ");
}
