import { type ReactNode, useEffect, useRef, useState } from "react";
import type { StillRequest } from "./stills";
import type { MapState } from "./types";

const FILL = { position: "absolute", inset: 0, width: "100%", height: "100%" } as const;

/** A picture of a map, drawn once it is near the view, and again when what it shows changes. */
export function StillMap(props: StillRequest & { readonly fallback: ReactNode }): ReactNode {
  const { scene, camera, width, height } = props;
  const canvas = useRef<HTMLCanvasElement>(null);
  const [state, setState] = useState<MapState>("loading");

  useEffect(() => {
    const element = canvas.current;
    if (!element) return;
    let isWanted = true;
    const draw = async () => {
      const { drawStill } = await import("./stills");
      await drawStill(element, { scene, camera, width, height }, () => isWanted);
      if (isWanted) setState("idle");
    };
    const nearness = new IntersectionObserver(
      (entries) => {
        if (!entries.some((entry) => entry.isIntersecting)) return;
        nearness.disconnect();
        draw().catch((error: unknown) => {
          console.warn("[map] a preview could not be drawn:", error);
          if (isWanted) setState("unavailable");
        });
      },
      { rootMargin: "200px" },
    );
    nearness.observe(element);
    return () => {
      isWanted = false;
      nearness.disconnect();
    };
  }, [scene, camera, width, height]);

  return (
    <>
      <canvas ref={canvas} data-testid="still-map" data-map-state={state} style={FILL} />
      {state === "unavailable" && props.fallback}
    </>
  );
}
