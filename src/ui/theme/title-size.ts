/**
 * For what may be a name. Where pages are enlarged until a window is 200 pixels wide, one as long as
 * "Nebuchadnezzar" would break within.
 */
export function toTitleSize(fontSize: number | string): string {
  return `min(${typeof fontSize === "number" ? `${fontSize}px` : fontSize}, 11vw)`;
}
