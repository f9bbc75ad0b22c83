import type { MapCoordinate } from "../../../contracts/map/projection";
import { overlaps } from "../../../core/overlap";
import type { Size } from "../../../platform/view/types";
import { scaleOfZoom } from "../geo/viewport";
import { STOP_CAPTIONS_MIN_ZOOM } from "../layers/stops";
import type { ScreenRect } from "./records";
import { type AtlasScreen, projectAtlasCoordinate } from "./screen";

/** A place that the selection marks and names on the map. */
export interface MarkedPlace {
  readonly title: string;
  readonly coordinate: MapCoordinate;
  /** A stop is named at its side where there is room, any other place beneath or above its dot. */
  readonly isStop: boolean;
}

/** Of the whole earth's width, which a scale multiplies. */
const WORLD_UNITS = 256;
const DOT_RADIUS = 10;
const NAME_HEIGHT = 20;
/** With the two lines beneath a stop's name, which come with the zoom. */
const CAPTION = { width: 124, height: 56 };
/** Of the place names' face at the sizes at which whole journeys are seen. */
const CHARACTER_WIDTH = 6.4;

/**
 * What no paper may cover: the dots in view, each with its name on the side on which the map will set
 * it, the first that neither a dot nor an earlier name has taken.
 */
export function listMarkedRooms(
  marked: readonly MarkedPlace[],
  screen: AtlasScreen,
  except: { readonly coordinate: MapCoordinate } | null,
): ScreenRect[] {
  const [[west], [east]] = screen.bounds;
  const hasCaptions =
    screen.width / (east - west) >= (scaleOfZoom(STOP_CAPTIONS_MIN_ZOOM) * WORLD_UNITS) / 360;
  const shown = marked.flatMap((place) => {
    const { x, y } = projectAtlasCoordinate(place.coordinate, screen);
    const isInView = x >= 0 && y >= 0 && x <= screen.width && y <= screen.height;
    if (!isInView || place.coordinate.join() === except?.coordinate.join()) return [];
    return { ...place, dot: around(x, y, 2 * DOT_RADIUS, 2 * DOT_RADIUS) };
  });
  const rooms = shown.map(({ dot }) => dot);
  for (const { title, isStop, dot } of shown) {
    const name = { width: title.length * CHARACTER_WIDTH, height: NAME_HEIGHT };
    const sides = listSides(dot, isStop && hasCaptions ? CAPTION : name);
    const inOrder = isStop ? sides : [...sides.slice(2), ...sides.slice(0, 2)];
    const free = inOrder.find((side) => !rooms.some((other) => overlaps(side, other)));
    if (free) rooms.push(free);
  }
  return rooms;
}

/** Right, left, beneath, above. */
function listSides(dot: ScreenRect, { width, height }: Size): ScreenRect[] {
  const [x, y] = [dot.x + DOT_RADIUS, dot.y + DOT_RADIUS];
  const [across, down] = [DOT_RADIUS + width / 2, DOT_RADIUS + height / 2];
  return [
    around(x + across, y, width, height),
    around(x - across, y, width, height),
    around(x, y + down, width, height),
    around(x, y - down, width, height),
  ];
}

function around(x: number, y: number, width: number, height: number): ScreenRect {
  return { x: x - width / 2, y: y - height / 2, width, height };
}
