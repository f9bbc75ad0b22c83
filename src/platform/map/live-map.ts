import { prefersReducedMotion } from "../motion/reduce-motion";
import { afterDelay, type Cancel, onNextFrame } from "../system/schedule";
import { changeScene, createEngine, type Engine, setLimits, toTouch } from "./engine";
import type {
  Camera,
  CameraLimits,
  CameraMotion,
  MapScene,
  MapState,
  MapTouch,
  Region,
  VectorMapHandle,
} from "./types";

export interface LiveMapInputs {
  readonly scene: MapScene;
  readonly limits: CameraLimits;
  readonly onRegionChanged: (region: Region) => void;
  /** Not for the taps of a double tap. */
  readonly onPress: (touch: MapTouch) => void;
  /** Whether a press there would pick something. */
  readonly isPickable: (touch: MapTouch) => boolean;
}

export interface LiveMap extends VectorMapHandle {
  /** Brings the map up to its inputs. */
  update(): void;
  close(): void;
}

/** The browser takes the context from the oldest of too many maps, and never gives it back. */
const LIVING_MAPS = 2;
const DOUBLE_TAP_MS = 250;
const REBUILD_MS = 500;

/** How each living map lets go of its engine, the oldest first. */
const living = new Set<() => void>();

/** A map that outlives its engine: it builds a new one, at the last camera, whenever it is shown without. */
export function openLiveMap(
  frame: HTMLElement,
  initialCamera: Camera,
  inputs: () => LiveMapInputs,
  report: (state: MapState, camera: Camera) => void,
): LiveMap {
  let engine: Engine | null = null;
  /** Null until the engine has taken its style. */
  let shown: MapScene | null = null;
  let limits: CameraLimits | null = null;
  let camera = initialCamera;
  let cancelPress: Cancel | undefined;
  let cancelHover: Cancel | undefined;
  let cancelRebuild: Cancel | undefined;
  /** The engine's own motions go through this, so that their events can be told from the user's. */
  const commanded = { isCommanded: true };

  function show(): void {
    if (frame.clientWidth === 0 || frame.clientHeight === 0) return;
    if (engine) return void engine.resize(commanded);
    for (const releaseOther of [...living].slice(0, 1 - LIVING_MAPS)) releaseOther();
    const { scene } = inputs();
    try {
      engine = createEngine(frame, scene, camera, "full");
    } catch (error) {
      console.warn("[map] cannot be drawn:", error);
      report("unavailable", camera);
      return;
    }
    living.add(release);
    report("loading", camera);
    listen(engine, scene);
    update();
  }

  function listen(map: Engine, firstScene: MapScene): void {
    map.once("style.load", () => {
      shown = firstScene;
      update();
    });
    map.on("idle", () => report("idle", camera));
    map.on("movestart", () => report("loading", camera));
    map.on("moveend", (event) => {
      const bounds = map.getBounds();
      camera = { center: map.getCenter().toArray(), zoom: map.getZoom() };
      inputs().onRegionChanged({
        ...camera,
        bounds: [bounds.getSouthWest().toArray(), bounds.getNorthEast().toArray()],
        byUser: !("isCommanded" in event),
      });
    });
    map.on("click", (event) => {
      cancelPress?.();
      if (event.originalEvent.detail > 1) return;
      cancelPress = afterDelay(DOUBLE_TAP_MS, () => inputs().onPress(toTouch(map, event)));
    });
    // The second tap of a finger comes as no click, only as the zoom that it starts.
    map.on("zoomstart", () => cancelPress?.());
    map.on("mousemove", (event) => {
      cancelHover?.();
      cancelHover = onNextFrame(() => {
        const isPickable = shown !== null && inputs().isPickable(toTouch(map, event));
        map.getCanvas().style.cursor = isPickable ? "pointer" : "grab";
      });
    });
    map.on("webglcontextlost", () => {
      if (engine !== map) return;
      shown = null;
      report("loading", camera);
      cancelRebuild = afterDelay(REBUILD_MS, () => {
        release();
        show();
      });
    });
  }

  function update(): void {
    const next = inputs();
    if (engine && limits !== next.limits) {
      limits = next.limits;
      setLimits(engine, limits);
    }
    if (!engine || !shown || shown === next.scene) return;
    changeScene(engine, shown, next.scene);
    shown = next.scene;
  }

  function moveTo(target: Camera, { duration, easing }: CameraMotion): void {
    camera = target;
    const options = {
      center: { lng: target.center[0], lat: target.center[1] },
      zoom: target.zoom,
      duration,
    };
    if (prefersReducedMotion()) engine?.jumpTo(options, commanded);
    else if (easing === "fly") engine?.flyTo(options, commanded);
    else engine?.easeTo(options, commanded);
  }

  function release(): void {
    for (const cancel of [cancelPress, cancelHover, cancelRebuild]) cancel?.();
    const released = engine;
    engine = shown = limits = null;
    living.delete(release);
    released?.remove();
  }

  const sizes = new ResizeObserver(show);
  sizes.observe(frame);
  return {
    update,
    moveTo,
    close() {
      sizes.disconnect();
      release();
    },
  };
}
