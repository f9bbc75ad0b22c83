import type { ReactNode } from "react";
import { shadowStyle } from "../../platform/view/shadow";
import type { Style, ViewProps } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import type { MobileTheme } from "./mobile-theme";

export interface SurfaceOptions {
  readonly tone?: "surface" | "canvas" | "sheet" | undefined;
  readonly elevation?: "flat" | "soft" | "sheet" | undefined;
  readonly border?: "subtle" | "strong" | "none" | undefined;
  /** A token's name or pixels. */
  readonly radius?: keyof MobileTheme["radius"] | number | undefined;
}

interface MobileSurfaceProps extends SurfaceOptions, ViewProps {
  readonly theme: MobileTheme;
}

export function MobileSurface(props: MobileSurfaceProps): ReactNode {
  const { theme, tone, elevation, border, radius, style, ...viewProps } = props;
  return <View {...viewProps} style={[getMobileSurfaceStyle(props), style]} />;
}

export function getMobileSurfaceStyle(
  options: SurfaceOptions & { readonly theme: MobileTheme },
): Style {
  const { theme, tone = "surface", elevation = "flat", border = "subtle", radius } = options;
  return {
    backgroundColor: theme.color[tone],
    borderStyle: "solid",
    borderColor: getBorderColor(theme, border, tone),
    borderWidth: border === "none" ? 0 : 1,
    borderRadius: resolveRadius(theme, radius),
    ...getShadowStyle(theme, elevation),
  };
}

function resolveRadius({ radius: radii }: MobileTheme, radius: SurfaceOptions["radius"]): number {
  return typeof radius === "number" ? radius : radii[radius ?? "lg"];
}

function getShadowStyle(
  theme: MobileTheme,
  elevation: NonNullable<SurfaceOptions["elevation"]>,
): Style | null {
  if (elevation === "flat") return null;
  const { color, opacity, radius, offset } = theme.shadow[elevation];
  return shadowStyle({ color, opacity, blur: radius, x: offset.width, y: offset.height });
}

function getBorderColor(
  { color }: MobileTheme,
  border: SurfaceOptions["border"],
  tone: SurfaceOptions["tone"],
): string {
  if (border === "none") return "transparent";
  if (border === "strong") return color.borderStrong;
  return tone === "sheet" ? color.sheetEdge : color.borderSubtle;
}
