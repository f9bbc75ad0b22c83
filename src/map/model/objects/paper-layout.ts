import type { MapBounds, MapCoordinate } from "../../../contracts/map/projection";
import { clamp } from "../../../core/clamp";
import type { ScreenRect } from "./records";
import { type AtlasScreen, hasSize, projectAtlasCoordinate } from "./screen";

export const ATLAS_TODAY_SLIP_WIDTH = 238;
export const ATLAS_MOMENT_PLATE_WIDTH = 218;
/** What is kept free above the plate's place. */
export const ATLAS_MOMENT_PLATE_HEIGHT = 132;

export const ATLAS_CHROME_BACK_INSET = 16;
export const ATLAS_CHROME_BACK_TOP_GAP = 12;
export const ATLAS_CHROME_BACK_SIZE = 42;
export const ATLAS_CHROME_RAIL_INSET = 18;
export const ATLAS_CHROME_RAIL_TOP_GAP = 18;
export const ATLAS_CHROME_RAIL_BUTTON_SIZE = 50;
export const ATLAS_CHROME_RAIL_BUTTONS = 4;

/** Between a paper and the map's edge, or another paper. */
const MARGIN = 8;
/** So far a paper reaches beyond its tether at least. */
const PAPER_OVERHANG = 24;
const LEAST_TOP_INSET = 12;

interface PlateOnScreen extends AtlasScreen {
  readonly coordinate: MapCoordinate;
}

/** The shift to the right that keeps a paper in view, as far as it can while it stays over its place. */
export function resolveAtlasPaperLean(paper: {
  readonly coordinate: MapCoordinate;
  readonly bounds: MapBounds;
  readonly viewportWidth: number;
  readonly paperWidth: number;
}): number {
  const { coordinate, bounds, viewportWidth: width, paperWidth } = paper;
  if (bounds[1][0] <= bounds[0][0] || width <= 0) return 0;
  const { x } = projectAtlasCoordinate(coordinate, { bounds, width, height: 0 });
  const reach = paperWidth / 2 + MARGIN;
  const most = Math.max(0, paperWidth / 2 - PAPER_OVERHANG);
  if (x < reach) return Math.min(most, Math.ceil(reach - x));
  return x > width - reach ? -Math.min(most, Math.ceil(x - (width - reach))) : 0;
}

export function getAtlasMomentPlateShiftX(plate: PlateOnScreen): number {
  const reach = ATLAS_MOMENT_PLATE_WIDTH / 2 + MARGIN;
  if (!hasSize(plate) || plate.width < 2 * reach) return 0;
  const { x } = projectAtlasCoordinate(plate.coordinate, plate);
  return Math.round(clamp(x, reach, plate.width - reach) - x);
}

export function getAtlasMomentPlateExclusion(plate: PlateOnScreen): ScreenRect | null {
  if (!hasSize(plate)) return null;
  const { x, y } = projectAtlasCoordinate(plate.coordinate, plate);
  return withMargin({
    x: x - ATLAS_MOMENT_PLATE_WIDTH / 2 + getAtlasMomentPlateShiftX(plate),
    y: y - ATLAS_MOMENT_PLATE_HEIGHT,
    width: ATLAS_MOMENT_PLATE_WIDTH,
    height: ATLAS_MOMENT_PLATE_HEIGHT,
  });
}

/** The back button, then the rail of controls. */
export function getAtlasChromeExclusions(chrome: {
  readonly width: number;
  readonly topInset: number;
}): ScreenRect[] {
  if (chrome.width <= 0) return [];
  const top = Math.max(chrome.topInset, LEAST_TOP_INSET);
  const back = {
    x: ATLAS_CHROME_BACK_INSET,
    y: top + ATLAS_CHROME_BACK_TOP_GAP,
    width: ATLAS_CHROME_BACK_SIZE,
    height: ATLAS_CHROME_BACK_SIZE,
  };
  const rail = {
    x: chrome.width - ATLAS_CHROME_RAIL_INSET - ATLAS_CHROME_RAIL_BUTTON_SIZE,
    y: top + ATLAS_CHROME_RAIL_TOP_GAP,
    width: ATLAS_CHROME_RAIL_BUTTON_SIZE,
    height: ATLAS_CHROME_RAIL_BUTTON_SIZE * ATLAS_CHROME_RAIL_BUTTONS,
  };
  return [back, rail].map(withMargin);
}

function withMargin({ x, y, width, height }: ScreenRect): ScreenRect {
  return { x: x - MARGIN, y: y - MARGIN, width: width + 2 * MARGIN, height: height + 2 * MARGIN };
}
