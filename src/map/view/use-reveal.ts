import { useEffect } from "react";
import { motionNow, onEveryFrame } from "../../platform/motion/frames";
import { prefersReducedMotion } from "../../platform/motion/reduce-motion";
import { buildRevealPaint } from "../model/layers/reveal";
import type { MapInputs } from "./map-props";
import type { CameraDriver } from "./use-camera";

const REVEAL_MS = 500;

/** A journey that is taken up draws itself along its lines, without a render. */
export function useWalkingReveal(map: MapInputs, { mapRef }: CameraDriver): void {
  const journey = [map.selectedRouteId, ...map.traces.map(({ id }) => id)].join();
  const key = map.mapObjectState === "walking" ? journey : null;
  useEffect(() => {
    if (key === null || prefersReducedMotion()) return;
    const paint = (progress: number) => {
      for (const [id, gradient] of buildRevealPaint(progress)) {
        mapRef.current?.setPaint(id, "line-gradient", gradient);
      }
    };
    const start = motionNow();
    paint(0);
    const stop = onEveryFrame((now) => {
      paint((now - start) / REVEAL_MS);
      if (now - start >= REVEAL_MS) stop();
    });
    return () => {
      stop();
      paint(1);
    };
  }, [key, mapRef]);
}
