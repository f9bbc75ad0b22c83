import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import type { LiveMap, LiveMapInputs } from "./live-map";
import type { Camera, MapState, VectorMapHandle } from "./types";

interface VectorMapProps extends LiveMapInputs {
  /** Read once. */
  readonly initialCamera: Camera;
  /** Shown where the browser cannot draw a map. */
  readonly fallback: ReactNode;
  readonly mapRef: Ref<VectorMapHandle>;
}

const FILL = { position: "absolute", inset: 0 } as const;

/** A map that can be dragged and zoomed, filling its parent. It never turns or tilts. */
export function VectorMap(props: VectorMapProps): ReactNode {
  const frame = useRef<HTMLDivElement>(null);
  const map = useRef<LiveMap | null>(null);
  const latest = useRef(props);
  /** Commands may come before the engine's code does. */
  const start = useRef(props.initialCamera);
  const [isUnavailable, setUnavailable] = useState(false);

  useEffect(() => {
    latest.current = props;
    map.current?.update();
  });

  useImperativeHandle(props.mapRef, () => ({
    moveTo(camera, motion) {
      start.current = camera;
      map.current?.moveTo(camera, motion);
    },
  }));

  // No layout effect: those are cleaned up whenever the screen is covered.
  useEffect(() => {
    const element = frame.current;
    if (!element) return;
    let isGone = false;
    const report = (state: MapState, { center, zoom }: Camera) => {
      element.setAttribute("data-map-state", state);
      element.setAttribute("data-camera", [...center, zoom].map((n) => n.toFixed(3)).join());
      setUnavailable(state === "unavailable");
    };
    const open = async () => {
      const [{ loadFonts }, { openLiveMap }] = await Promise.all([
        import("./engine"),
        import("./live-map"),
      ]);
      await loadFonts(latest.current.scene);
      if (!isGone) map.current = openLiveMap(element, start.current, () => latest.current, report);
    };
    open().catch((error: unknown) => {
      console.warn("[map] could not be loaded:", error);
      report("unavailable", start.current);
    });
    return () => {
      isGone = true;
      map.current?.close();
      map.current = null;
    };
  }, []);

  return (
    <>
      <div ref={frame} data-testid="vector-map" data-map-state="loading" style={FILL} />
      {isUnavailable && props.fallback}
    </>
  );
}
