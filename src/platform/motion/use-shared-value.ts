import { useState } from "react";
import { createSharedValue } from "./shared-value";
import type { SharedValue } from "./types";

/** One value for the life of the component; later initial values do nothing. */
export function useSharedValue<T>(initial: T): SharedValue<T> {
  return useState(() => createSharedValue(initial))[0];
}
