import { projectMapCoordinateToWorld } from "../../../contracts/map/projection";
import { overlaps } from "../../../core/overlap";
import { rememberByIdentity } from "../../../core/remember";
import { projectBoundsToWorld, scaleOfZoom } from "../geo/viewport";
import type { ScreenRect } from "../objects/records";
import type { AtlasScreen } from "../objects/screen";
import { type Anchor, BESIDE_DOT, listNameBoxes } from "./name-boxes";
import { type Box, createSheet } from "./sheet";
import type { AtlasSurvivor } from "./survivors";

/** A name on the screen. */
export interface NameRoom extends ScreenRect {
  readonly chapterCount: number;
}

/**
 * Where the camera rests, a town whose name an edge or a control would cut has it on another side of its
 * dot. Where that is taken, it goes with its dot.
 */
export function keepNamesWhole(
  survivors: readonly AtlasSurvivor[],
  zoom: number,
  screen: AtlasScreen,
  covers: readonly ScreenRect[],
): readonly AtlasSurvivor[] {
  const toBoxes = projectNames(zoom, screen);
  const boxes = new Map(
    survivors
      .filter((name) => isNamedAt(name, zoom))
      .map((name) => [name, toBoxes(name, name.anchor)]),
  );
  const taken = createSheet([...boxes.values()].flat());
  const covered = createSheet(covers.map(toBox));
  const isWhole = (box: Box) => isInside(box, screen) && covered.isFree(box);

  return survivors.flatMap((survivor) => {
    const [name, dot] = boxes.get(survivor) ?? [];
    if (!name || !dot || !isInside({ ...dot, across: 0, down: 0 }, screen) || isWhole(name)) {
      return survivor;
    }
    for (const anchor of BESIDE_DOT) {
      const [box] = toBoxes(survivor, anchor);
      const isFree =
        box && taken.listTouching(box).every((other) => other === name || other === dot);
      if (!isFree || !isWhole(box)) continue;
      taken.lay(box);
      return withAnchors(survivor)[anchor];
    }
    return [];
  });
}

export function listNameRooms(
  survivors: readonly AtlasSurvivor[],
  zoom: number,
  screen: AtlasScreen,
): NameRoom[] {
  const toBoxes = projectNames(zoom, screen);
  return survivors
    .filter((name) => isNamedAt(name, zoom))
    .flatMap((name) =>
      toBoxes(name, name.anchor).map(({ x, y, across, down }) => {
        const size = { width: 2 * across, height: 2 * down };
        return { ...size, x: x - across, y: y - down, chapterCount: name.chapterCount };
      }),
    )
    .filter((room) => overlaps(room, { x: 0, y: 0, width: screen.width, height: screen.height }));
}

function projectNames(zoom: number, { bounds }: AtlasScreen) {
  const scale = scaleOfZoom(zoom);
  const { minX, minY } = projectBoundsToWorld(bounds);
  return ({ title, letters, at }: AtlasSurvivor, anchor: Anchor): Box[] => {
    const point = projectMapCoordinateToWorld(at);
    return listNameBoxes({ title, letters, point, anchor }, zoom).map((box) => ({
      ...box,
      x: box.x - minX * scale,
      y: box.y - minY * scale,
    }));
  };
}

function isNamedAt({ fromZoom, untilZoom }: AtlasSurvivor, zoom: number): boolean {
  return fromZoom <= zoom && zoom < untilZoom;
}

/** The same records again, so that a view that comes back sends the engine nothing new. */
const withAnchors = rememberByIdentity(
  (survivor: AtlasSurvivor): Readonly<Record<(typeof BESIDE_DOT)[number], AtlasSurvivor>> => ({
    left: { ...survivor, anchor: "left" },
    right: { ...survivor, anchor: "right" },
    top: { ...survivor, anchor: "top" },
    bottom: { ...survivor, anchor: "bottom" },
  }),
);

function toBox({ x, y, width, height }: ScreenRect): Box {
  return { x: x + width / 2, y: y + height / 2, across: width / 2, down: height / 2 };
}

function isInside({ x, y, across, down }: Box, { width, height }: AtlasScreen): boolean {
  return x >= across && y >= down && x + across <= width && y + down <= height;
}
