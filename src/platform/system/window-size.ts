import type { Size } from "../view/types";
import { createPhoneValue, usePhoneValue } from "./phone-value";

// What tests see, and code that runs without a page.
const COMMON_PHONE: Size = { width: 390, height: 844 };

function readWindowSize(): Size {
  const page = globalThis.document?.documentElement;
  return page ? { width: page.clientWidth, height: page.clientHeight } : COMMON_PHONE;
}

/** The layout viewport, which a keyboard never changes. */
export const windowSize = createPhoneValue(
  readWindowSize,
  (a, b) => a.width === b.width && a.height === b.height,
);

export function useWindowSize(): Size {
  return usePhoneValue(windowSize);
}

globalThis.window?.addEventListener("resize", () => windowSize.set(readWindowSize()));
