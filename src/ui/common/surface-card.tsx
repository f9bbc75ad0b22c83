import type { ReactNode } from "react";
import type { ViewProps } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { createThemedStyles } from "../theme/live-styles";

export const surfaceStyles = createThemedStyles(({ colors }) => ({
  card: {
    padding: 14,
    border: `1px solid ${colors.border}`,
    borderRadius: 18,
    backgroundColor: colors.surface,
  },
}));

export function SurfaceCard({ children, style }: Pick<ViewProps, "children" | "style">): ReactNode {
  return <View style={[surfaceStyles.card, style]}>{children}</View>;
}
