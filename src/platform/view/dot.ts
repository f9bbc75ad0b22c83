import type { Style } from "./types";

/** A small mark with a meaning. Forced colours take its fill away and leave it the edge. */
export function solidDot(size: number, color: string): Style {
  return {
    width: size,
    height: size,
    borderRadius: "50%",
    border: `${size / 2}px solid ${color}`,
    backgroundColor: color,
  };
}
