import { useLayoutEffect } from "react";
import { animate } from "./animate";
import { prefersReducedMotion } from "./reduce-motion";
import type { SharedValue, TimedMotion } from "./types";
import { useSharedValue } from "./use-shared-value";

/**
 * Begins at the target and runs after it whenever a render brings another; it jumps for whoever
 * asked for less motion. Keep the motion's record.
 */
export function useFollowingValue(target: number, motion: TimedMotion): SharedValue<number> {
  const value = useSharedValue(target);
  useLayoutEffect(() => {
    if (value.get() !== target && !prefersReducedMotion())
      return animate(value, target, motion).stop;
    value.set(target);
  }, [value, target, motion]);
  return value;
}
