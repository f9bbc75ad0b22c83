/** Any CSS colour, variables too, at a share of the opacity that it has. */
export function fadeColor(color: string, opacity: number): string {
  return `color-mix(in srgb, ${color} ${Number((opacity * 100).toFixed(3))}%, transparent)`;
}
