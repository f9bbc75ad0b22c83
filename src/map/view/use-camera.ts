import { type Ref, type RefObject, useEffect, useImperativeHandle, useRef, useState } from "react";
import type { MapBounds, MapCoordinate } from "../../contracts/map/projection";
import type { Camera, Region, VectorMapHandle } from "../../platform/map/types";
import { monotonicNow } from "../../platform/system/schedule";
import {
  type CameraFrame,
  type CameraMove,
  correctZoom,
  getFittedCamera,
  moveToBounds,
  moveToCoordinate,
  reframe,
  stepZoom,
} from "../model/camera/moves";

export interface SelvandrineMapHandle {
  zoomIn(): void;
  zoomOut(): void;
  fitToTrace(): void;
  focusCoordinate(coordinate: MapCoordinate, options?: { readonly minZoom: number }): void;
  focusBounds(bounds: MapBounds): void;
}

interface MapCamera {
  readonly initialCamera: Camera;
  readonly mapRef: RefObject<VectorMapHandle | null>;
  readonly onRegionChanged: (region: Region) => void;
}

/** So long after a focus the map does not fit itself: a selection also changes the sheet's height. */
const WORLD_AUTO_FIT_SUPPRESSION_MS = 900;

/** Fits new content, keeps the middle when the frame changes, and takes the owner's commands. */
export function useCamera(
  frame: CameraFrame,
  fitBounds: MapBounds,
  handleRef: Ref<SelvandrineMapHandle> | undefined,
): MapCamera {
  const mapRef = useRef<VectorMapHandle>(null);
  const [initialCamera] = useState(() => getFittedCamera(fitBounds, frame));
  /** Where the camera is, or is on its way to. */
  const camera = useRef(initialCamera);
  const fitted = useRef({ frame, fitBounds });
  const heldUntil = useRef(0);

  const run = (move: CameraMove | null) => {
    if (!move) return;
    camera.current = move.camera;
    mapRef.current?.moveTo(move.camera, move.motion);
  };
  const focus = (move: CameraMove) => {
    heldUntil.current = monotonicNow() + WORLD_AUTO_FIT_SUPPRESSION_MS;
    run(move);
  };

  useImperativeHandle(handleRef, () => ({
    zoomIn: () => run(stepZoom(camera.current, 1, frame)),
    zoomOut: () => run(stepZoom(camera.current, -1, frame)),
    fitToTrace: () => run(moveToBounds(camera.current, fitBounds, frame)),
    focusBounds: (bounds) => focus(moveToBounds(camera.current, bounds, frame)),
    focusCoordinate: (coordinate, options) =>
      focus(moveToCoordinate(camera.current, coordinate, frame, options?.minZoom)),
  }));

  useEffect(() => {
    const before = fitted.current;
    fitted.current = { frame, fitBounds };
    if (monotonicNow() < heldUntil.current) return;
    if (before.fitBounds.join() !== fitBounds.join()) {
      run(moveToBounds(camera.current, fitBounds, frame));
    } else if (before.frame !== frame) {
      run(reframe(camera.current, before.frame.insets, frame));
    }
  });

  const onRegionChanged = ({ center, zoom, byUser }: Region) => {
    if (!byUser) return;
    camera.current = { center, zoom };
    run(correctZoom(camera.current));
  };
  return { initialCamera, mapRef, onRegionChanged };
}
