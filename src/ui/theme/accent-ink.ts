import type { AppTheme } from "./appearance";

/** The accent for small letters: on light paper the plain one is too pale to read. */
export function getAccentInk({ colors }: Pick<AppTheme, "colors">): string {
  return colors.accentInk;
}
