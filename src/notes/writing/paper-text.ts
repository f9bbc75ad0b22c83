import type { Style } from "../../platform/view/types";
import { fonts } from "../../ui/theme/theme";

/** What a person has written themselves. */
export function handwriting(color: string, fontSize: number | string, lineHeight: number): Style {
  return { fontFamily: fonts.readingItalic, fontSize, lineHeight, color };
}

export function capitals(color: string, fontSize = 9): Style {
  return {
    fontFamily: fonts.sans,
    fontSize,
    lineHeight: fontSize + 4,
    fontWeight: 700,
    letterSpacing: 1.1,
    textTransform: "uppercase",
    color,
  };
}

export function dimWhilePressed(style?: Style) {
  return ({ pressed }: { readonly pressed: boolean }) => [style, pressed && { opacity: 0.55 }];
}
