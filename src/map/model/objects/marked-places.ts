import type { MapCoordinate } from "../../../contracts/map/projection";
import { scaleOfZoom } from "../geo/viewport";
import { STOP_CAPTIONS_MIN_ZOOM } from "../layers/stops";
import type { ScreenRect } from "./records";
import { type AtlasScreen, projectAtlasCoordinate } from "./screen";

/** A place that the selection marks and names on the map. */
export interface MarkedPlace {
  readonly title: string;
  readonly coordinate: MapCoordinate;
  /** A stop is named on its right, so that the line stays free, any other place beneath its dot. */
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

/** What no paper may cover: the dots in view, each with its name where the map sets it first. */
export function listMarkedRooms(
  marked: readonly MarkedPlace[],
  screen: AtlasScreen,
  except: { readonly coordinate: MapCoordinate } | null,
): ScreenRect[] {
  const [[west], [east]] = screen.bounds;
  const hasCaptions =
    screen.width / (east - west) >= (scaleOfZoom(STOP_CAPTIONS_MIN_ZOOM) * WORLD_UNITS) / 360;
  return marked.flatMap(({ title, coordinate, isStop }) => {
    if (coordinate.join() === except?.coordinate.join()) return [];
    const { x, y } = projectAtlasCoordinate(coordinate, screen);
    if (x < 0 || y < 0 || x > screen.width || y > screen.height) return [];
    const side = 2 * DOT_RADIUS;
    const dot = { x: x - DOT_RADIUS, y: y - DOT_RADIUS, width: side, height: side };
    const name = { width: title.length * CHARACTER_WIDTH, height: NAME_HEIGHT };
    if (!isStop) return [dot, { ...name, x: x - name.width / 2, y: y + DOT_RADIUS }];
    const words = hasCaptions ? CAPTION : name;
    return [dot, { ...words, x: x + DOT_RADIUS, y: y - words.height / 2 }];
  });
}
