import { useMemo } from "react";
import type { Style } from "../../platform/view/types";
import { useAppTheme, useReaderAppearance } from "../theme/appearance";
import type { FontFamilyMap } from "../theme/mobile-text";
import type { AppFonts } from "../theme/presets";
import { type ResolvedReaderAppearance, scaleReadingMetric } from "../theme/reader-appearance";
import type { SelvaSheetHeaderProps, SheetTitleFont } from "./header-types";

interface HeaderType {
  readonly fonts: AppFonts;
  readonly reader: ResolvedReaderAppearance;
  readonly fontFamilyMap: FontFamilyMap;
}

export function useHeaderType(): HeaderType {
  const { fonts } = useAppTheme();
  const reader = useReaderAppearance();
  return useMemo(() => {
    const { sans: ui, display, mono } = fonts;
    return { fonts, reader, fontFamilyMap: { ui, body: reader.fontFamily, display, mono } };
  }, [fonts, reader]);
}

export function getTitleFontFamily(font: SheetTitleFont, { fonts, reader }: HeaderType): string {
  if (font === "display") return fonts.display;
  return font === "reading" ? reader.fontFamily : fonts.sans;
}

const TITLES = {
  display: { fontSize: 30, lineHeight: 36, fontWeight: "400", letterSpacing: -0.5 },
  reading: { fontSize: 29, lineHeight: 35, fontWeight: "400", letterSpacing: -0.6 },
  sans: { fontSize: 24, lineHeight: 28, fontWeight: "700", letterSpacing: -0.3 },
} as const;

export function getTitleTypography(font: SheetTitleFont, type: HeaderType): Style {
  const title = TITLES[font];
  const fontFamily = getTitleFontFamily(font, type);
  return font === "sans" ? { ...title, fontFamily } : { ...scaled(title, type), fontFamily };
}

export function getMastheadTitleTypography(header: SelvaSheetHeaderProps, type: HeaderType): Style {
  const { mastheadTitleSize = "compact", mastheadTitleWidth = "condensed", titleFont } = header;
  const isCompact = mastheadTitleSize === "compact";
  const size = isCompact ? { fontSize: 18, lineHeight: 22 } : { fontSize: 22, lineHeight: 26 };
  const face: Style =
    mastheadTitleWidth === "condensed"
      ? { fontFamily: type.fonts.sansCondensed, fontWeight: "700", letterSpacing: -0.1 }
      : {
          fontFamily: getTitleFontFamily(titleFont ?? "sans", type),
          fontWeight: "400",
          letterSpacing: -0.35,
        };
  return { ...scaled(size, type), ...face };
}

function scaled<T extends { readonly fontSize: number; readonly lineHeight: number }>(
  style: T,
  { reader }: HeaderType,
) {
  return {
    ...style,
    fontSize: scaleReadingMetric(style.fontSize, reader),
    lineHeight: scaleReadingMetric(style.lineHeight, reader),
  };
}
