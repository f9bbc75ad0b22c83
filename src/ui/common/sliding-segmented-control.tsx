import type { ComponentProps, ReactNode } from "react";
import { MobileSlidingSegmentedControl, type SegmentedPalette } from "../paper/segmented-control";
import { type AppTheme, useAppTheme } from "../theme/appearance";
import { useFontFamilyMap } from "../theme/font-family-map";
import { useMobileTheme } from "../theme/use-mobile-theme";

type SlidingSegmentedControlProps<Value extends string> = Omit<
  ComponentProps<typeof MobileSlidingSegmentedControl<Value>>,
  "theme" | "fontFamilyMap" | "palette"
>;

/** The sliding row of choices in the colours and faces of the app. */
export function SlidingSegmentedControl<Value extends string>(
  props: SlidingSegmentedControlProps<Value>,
): ReactNode {
  return (
    <MobileSlidingSegmentedControl
      {...props}
      theme={useMobileTheme()}
      fontFamilyMap={useFontFamilyMap()}
      palette={getSlidingSegmentedControlPalette(useAppTheme())}
    />
  );
}

export function getSlidingSegmentedControlPalette({ dark, colors }: AppTheme): SegmentedPalette {
  return {
    trackBackground: colors.surfaceMuted,
    trackBorder: colors.border,
    selection: dark ? colors.surfaceElevated : colors.surface,
    selectionBorder: colors.accent,
    label: colors.textMuted,
    selectedLabel: colors.text,
  };
}
