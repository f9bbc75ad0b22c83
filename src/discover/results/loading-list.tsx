import type { ReactNode } from "react";
import { View } from "../../platform/view/view";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { rowStyles } from "./result-row";

const ROWS = [1, 2, 3, 4, 5, 6];

const styles = createThemedStyles(({ colors }) => ({
  bars: { flex: 1, gap: 10 },
  title: { width: "48%", height: 16, borderRadius: 8, backgroundColor: colors.surfaceTint },
  meta: { width: "34%", height: 10, borderRadius: 5, backgroundColor: colors.surfaceElevated },
  summary: { width: "62%", height: 12, borderRadius: 6, backgroundColor: colors.surfaceElevated },
}));

export function LoadingList(): ReactNode {
  return (
    <View busy>
      {ROWS.map((row) => (
        <View key={row} style={rowStyles.row}>
          <View style={styles.bars}>
            <View style={styles.title} />
            <View style={styles.meta} />
            <View style={styles.summary} />
          </View>
          {row < ROWS.length && <View style={rowStyles.rule} />}
        </View>
      ))}
    </View>
  );
}
