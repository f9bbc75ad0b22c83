import type { ReactNode } from "react";
import { View } from "../../platform/view/view";
import { createThemedStyles } from "../theme/live-styles";

/** What a row of actions begins with. Its icon takes the accent colour unless it names its own. */
export function IconTile({ children }: { readonly children: ReactNode }): ReactNode {
  return <View style={styles.tile}>{children}</View>;
}

const styles = createThemedStyles(({ colors }) => ({
  tile: {
    width: 34,
    height: 34,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 12,
    backgroundColor: colors.accentSurfaceMuted,
    color: colors.accent,
  },
}));
