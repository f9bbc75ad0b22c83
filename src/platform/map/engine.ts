import {
  Map as Engine,
  type GeoJSONSource,
  type MapMouseEvent,
  type StyleSpecification,
  setWorkerUrl,
} from "maplibre-gl";
import workerUrl from "maplibre-gl/dist/maplibre-gl-worker.mjs?worker&url";
import type { Camera, CameraLimits, Coordinate, MapScene, MapTouch } from "./types";

export type { Engine };

setWorkerUrl(workerUrl);

/** Beyond two device pixels a point the map costs much and gains nothing. */
const MAX_PIXEL_RATIO = 2;

/** Throws where there is no WebGL. A still engine takes no gestures, and its canvas can be copied. */
export function createEngine(
  container: HTMLElement,
  scene: MapScene,
  camera: Camera,
  use: "full" | "still",
): Engine {
  const engine = new Engine({
    container,
    style: toStyle(scene),
    center: [...camera.center],
    zoom: camera.zoom,
    interactive: use === "full",
    attributionControl: false,
    // A hidden screen has no size, which the engine would take for 400 × 300.
    trackResize: false,
    renderWorldCopies: false,
    dragRotate: false,
    touchPitch: false,
    maxPitch: 0,
    pixelRatio: Math.min(window.devicePixelRatio, MAX_PIXEL_RATIO),
    ...(use === "still" && {
      fadeDuration: 0,
      canvasContextAttributes: { preserveDrawingBuffer: true },
    }),
  });
  engine.touchZoomRotate.disableRotation();
  engine.keyboard.disableRotation();
  // A tile that cannot be had offline leaves plain ground; the engine would log each as an error.
  engine.on("error", ({ error, ...event }) => {
    if (!("tile" in event)) console.warn("[map]", error);
  });
  Object.assign(engine.getCanvas().style, { display: "block", touchAction: "none" });
  return engine;
}

export async function loadFonts({ fonts }: MapScene): Promise<void> {
  // A font that fails leaves its labels in the system's face.
  await Promise.allSettled(fonts.map((font) => document.fonts.load(font)));
}

/** Changes what differs, in place: a style that is loaded again flickers. */
export function changeScene(engine: Engine, shown: MapScene, next: MapScene): void {
  for (const [id, source] of Object.entries(next.sources)) {
    const before = shown.sources[id];
    if (source.type !== "geojson" || before?.type !== "geojson") continue;
    if (before.data === source.data) continue;
    void engine.getSource<GeoJSONSource>(id)?.setData(source.data as GeoJSON.GeoJSON | string);
  }
  if (shown.layers === next.layers) return;
  // The engine skips values that are equal to those it has.
  for (const { id, paint, layout = {} } of next.layers) {
    for (const [name, value] of Object.entries(paint)) {
      engine.setPaintProperty(id, name as never, value as never);
    }
    for (const [name, value] of Object.entries(layout)) {
      engine.setLayoutProperty(id, name as never, value as never);
    }
  }
}

export function setLimits(engine: Engine, { minZoom, maxZoom, bounds }: CameraLimits): void {
  engine.setMinZoom(minZoom).setMaxZoom(maxZoom);
  engine.setMaxBounds(bounds && [[...bounds[0]], [...bounds[1]]]);
}

export function toTouch(engine: Engine, { point: { x, y }, lngLat }: MapMouseEvent): MapTouch {
  return {
    coordinate: lngLat.toArray(),
    featuresNear: (layerIds, reach) =>
      engine
        .queryRenderedFeatures(
          [
            [x - reach, y - reach],
            [x + reach, y + reach],
          ],
          { layers: [...layerIds] },
        )
        .map(({ properties, geometry }) => ({ properties, point: pointOf(geometry) })),
  };
}

function pointOf(geometry: GeoJSON.Geometry): Coordinate | null {
  if (geometry.type !== "Point") return null;
  const [longitude = 0, latitude = 0] = geometry.coordinates;
  return [longitude, latitude];
}

// Our layers are plain records, so that models need not know the library; a test validates them.
function toStyle({ sources, layers }: MapScene): StyleSpecification {
  return { version: 8, sources, layers } as StyleSpecification;
}
