/** Linear between neighbouring points; `inputs` ascend. Beyond the ends the last value holds. */
export function interpolate(
  value: number,
  inputs: readonly number[],
  outputs: readonly number[],
): number {
  const place = segmentOf(value, inputs);
  const from = outputs[place.index] ?? 0;
  const to = outputs[place.index + 1] ?? from;
  return from + (to - from) * place.progress;
}

export function interpolateColor(
  value: number,
  inputs: readonly number[],
  colors: readonly string[],
): string {
  const place = segmentOf(value, inputs);
  const from = colors[place.index] ?? "transparent";
  return blendColors(from, colors[place.index + 1] ?? from, place.progress);
}

function segmentOf(value: number, inputs: readonly number[]) {
  const last = inputs.length - 1;
  const next = inputs.findIndex((input) => value < input);
  if (next < 0) return { index: Math.max(0, last), progress: 0 };
  if (next === 0) return { index: 0, progress: 0 };
  const start = inputs[next - 1] ?? 0;
  const end = inputs[next] ?? start;
  return { index: next - 1, progress: (value - start) / (end - start) };
}

type Channels = readonly [red: number, green: number, blue: number, alpha: number];

/** Mixes two colours (`#…`, `rgb()`, `rgba()` or "transparent"). */
export function blendColors(from: string, to: string, progress: number): string {
  if (progress <= 0 || from === to) return from;
  if (progress >= 1) return to;
  const [a, b] = [channelsOf(from), channelsOf(to)];
  const alpha = a[3] + (b[3] - a[3]) * progress;
  // Weighted by opacity, or a fade to "transparent" would pass through grey.
  const mix = (start: number, end: number) =>
    alpha === 0 ? 0 : (start * a[3] * (1 - progress) + end * b[3] * progress) / alpha;
  const [red, green, blue] = [mix(a[0], b[0]), mix(a[1], b[1]), mix(a[2], b[2])].map(Math.round);
  return `rgba(${red}, ${green}, ${blue}, ${Number(alpha.toFixed(3))})`;
}

const known = new Map<string, Channels>();

function channelsOf(color: string): Channels {
  let channels = known.get(color);
  if (!channels) {
    channels = parseColor(color);
    known.set(color, channels);
  }
  return channels;
}

function parseColor(color: string): Channels {
  if (color === "transparent") return [0, 0, 0, 0];
  if (color.startsWith("#")) {
    const short = color.length < 7;
    const digits = short ? color.slice(1).replace(/./g, "$&$&") : color.slice(1);
    const at = (index: number) => Number.parseInt(digits.slice(index, index + 2), 16);
    return [at(0), at(2), at(4), digits.length > 6 ? at(6) / 255 : 1];
  }
  const [red, green, blue, alpha = "1"] = color.match(/[\d.]+%?/g) ?? [];
  if (!color.startsWith("rgb") || blue === undefined)
    throw new Error(`Cannot blend the colour "${color}".`);
  const opacity = alpha.endsWith("%") ? Number.parseFloat(alpha) / 100 : Number(alpha);
  return [Number(red), Number(green), Number(blue), opacity];
}
