import { afterDelay, type Cancel, onNextFrame } from "../system/schedule";
import { type Engine, toTouch } from "./engine";
import type { MapTouch } from "./types";

export interface PressListener {
  /** Not for the taps of a double tap. */
  readonly onPress: (touch: MapTouch) => void;
  /** Whether a press there would pick something. */
  readonly isPickable: (touch: MapTouch) => boolean;
}

const DOUBLE_TAP_MS = 250;

/** The listener is null while the map cannot be asked what it shows. The answer drops what still waits. */
export function listenForPresses(engine: Engine, listener: () => PressListener | null): Cancel {
  let cancelPress: Cancel | undefined;
  let cancelHover: Cancel | undefined;
  let lastDownAt = 0;

  engine.on("click", (event) => {
    const { detail, timeStamp } = event.originalEvent;
    // On a busy phone the first tap's click comes only after the second tap has begun.
    if (detail > 1 || timeStamp < lastDownAt) return;
    const touch = toTouch(engine, event);
    cancelPress = afterDelay(DOUBLE_TAP_MS, () => listener()?.onPress(touch));
  });
  const onDown = ({ originalEvent }: { readonly originalEvent: Event }) => {
    lastDownAt = Math.max(lastDownAt, originalEvent.timeStamp);
    cancelPress?.();
  };
  engine.on("mousedown", onDown);
  engine.on("touchstart", onDown);

  engine.on("mousemove", (event) => {
    cancelHover?.();
    cancelHover = onNextFrame(() => {
      const { style } = engine.getCanvas();
      if (event.originalEvent.buttons > 0) style.cursor = "grabbing";
      else style.cursor = listener()?.isPickable(toTouch(engine, event)) ? "pointer" : "grab";
    });
  });

  return () => {
    cancelPress?.();
    cancelHover?.();
  };
}
