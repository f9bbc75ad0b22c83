import { type ReactNode, useMemo } from "react";
import { VerticalFade } from "../../platform/view/svg";
import type { Style, StyleInput } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import type { MobileTheme } from "../theme/mobile-theme";
import { getSelvaSheetCornerRadius } from "./sheet-policy";

export type SheetBackgroundTreatment = "gradient" | "flat";

export interface SelvaSheetBackgroundProps {
  readonly mobileTheme: MobileTheme;
  readonly style?: StyleInput;
  readonly backgroundStyle?: StyleInput;
  readonly backgroundTreatment?: SheetBackgroundTreatment;
}

export function SelvaSheetBackgroundComponent(props: SelvaSheetBackgroundProps): ReactNode {
  const { mobileTheme, style, backgroundStyle, backgroundTreatment = "gradient" } = props;
  const { background } = useMemo(() => createSheetStyles(mobileTheme), [mobileTheme]);
  const { sheet, surface } = mobileTheme.color;
  return (
    <View style={[background, style, backgroundStyle]} pointerEvents="none">
      {backgroundTreatment === "gradient" && (
        <VerticalFade
          id="selva-sheet-gradient"
          testID="selva-sheet-background-gradient"
          stops={[
            { offset: 0, color: sheet },
            { offset: 1, color: surface },
          ]}
        />
      )}
    </View>
  );
}

export function createSheetStyles(theme: MobileTheme) {
  const radius = getSelvaSheetCornerRadius(theme);
  const background: Style = {
    backgroundColor: theme.color.sheet,
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
    overflow: "clip",
  };
  const handleBar: Style = {
    backgroundColor: theme.color.sheetEdge,
    width: 42,
    height: 5,
    borderRadius: 999,
  };
  return { background, handleBar };
}
