import { fadeColor } from "./fade-color";
import type { Style } from "./types";

export interface Shadow {
  readonly color: string;
  readonly opacity?: number;
  readonly blur: number;
  readonly x?: number;
  readonly y?: number;
}

export function shadowStyle({ color, opacity = 1, blur, x = 0, y = 0 }: Shadow): Style {
  const shade = opacity === 1 ? color : fadeColor(color, opacity);
  return { boxShadow: `${x}px ${y}px ${blur}px ${shade}` };
}
