import type { ReactNode } from "react";
import { usePathname } from "../../platform/router/hooks";
import { useSafeAreaInsets } from "../../platform/system/safe-area";
import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { useAppTheme } from "../../ui/theme/appearance";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { tabSwitchMetrics } from "../telemetry/tab-switch-metrics";
import { PRIMARY_TABS, type PrimaryTabEntry, primaryTabOfPath } from "./primary-tabs";

const styles = createThemedStyles(({ colors, fonts }) => ({
  bar: {
    alignItems: "center",
    backgroundColor: colors.background,
    borderTop: `${HAIRLINE_WIDTH}px solid ${colors.border}`,
  },
  tabs: { flexDirection: "row", width: "100%", maxWidth: 560 },
  tab: { flex: 1, height: 56, alignItems: "center", justifyContent: "center", gap: 3 },
  label: { fontFamily: fonts.sans, fontSize: 11.5, lineHeight: 14, fontWeight: 500 },
}));

interface TabBarProps {
  /** Shows a tab as it was left. */
  readonly onJump: (route: string) => void;
}

/** The five tabs at the foot of their screens. */
export function TabBar({ onJump }: TabBarProps): ReactNode {
  const { colors } = useAppTheme();
  const active = primaryTabOfPath(usePathname());
  const { bottom } = useSafeAreaInsets();
  const open = ({ tab, route }: PrimaryTabEntry) => {
    tabSwitchMetrics.record({ fromTab: active, toTab: tab });
    onJump(route);
  };
  return (
    <View
      testID="tab-bar"
      role="navigation"
      accessibilityLabel="Main"
      style={[styles.bar, { paddingBottom: bottom }]}
    >
      <View role="tablist" style={styles.tabs}>
        {PRIMARY_TABS.map((entry) => {
          const isActive = entry.tab === active;
          const color = isActive ? colors.accent : colors.textMuted;
          return (
            <Pressable
              key={entry.tab}
              testID={`tab-${entry.tab}`}
              role="tab"
              selected={isActive}
              style={[styles.tab, { color }]}
              onPress={() => open(entry)}
            >
              <Icon glyph={entry.icon} size={22} strokeWidth={isActive ? 2.1 : 1.7} />
              <Text style={styles.label}>{entry.label}</Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}
