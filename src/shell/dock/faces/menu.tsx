import { Settings, UserRound } from "lucide-react";
import type { ReactNode } from "react";
import { HAIRLINE_WIDTH } from "../../../platform/view/hairline";
import { Icon } from "../../../platform/view/icon";
import { ScrollView } from "../../../platform/view/scroll-view";
import { Text } from "../../../platform/view/text";
import { View } from "../../../platform/view/view";
import { setDockFace } from "../../../ui/dock/dock-store";
import { createThemedStyles } from "../../../ui/theme/live-styles";
import { byTheme } from "../../../ui/theme/theme-variables";
import { PRIMARY_TABS, type PrimaryTabKey } from "../../tabs/primary-tabs";
import { MENU_MEASURES } from "../model/face-geometry";
import { DockButton, DockMenuToggle } from "./controls";

export interface DockMenuActions {
  readonly profileLabel: string;
  readonly syncLabel: string;
  readonly onOpenProfile: () => void;
  readonly onOpenSettings: () => void;
}

interface DockMenuProps {
  readonly owner: string;
  readonly actions: DockMenuActions;
  readonly activeDestination: PrimaryTabKey | null;
  readonly onDestinationPress: (key: PrimaryTabKey) => void;
}

const styles = createThemedStyles(({ colors }) => ({
  menu: { flex: 1 },
  rows: { padding: `${MENU_MEASURES.padding}px 8px` },
  header: {
    height: MENU_MEASURES.header,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingRight: 6,
  },
  profile: { flex: 1, minHeight: 52, gap: 10, padding: "0 6px", borderRadius: 16 },
  portrait: {
    width: 36,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 18,
    backgroundColor: colors.accentSurfaceMuted,
    color: colors.accentInk,
  },
  names: { flex: 1, gap: 1 },
  profileLabel: { fontSize: 14, fontWeight: 700, color: colors.text },
  syncLabel: { fontSize: 10, color: colors.textMuted },
  toggle: { width: 34, minHeight: 44, borderRadius: 16 },
  row: {
    height: MENU_MEASURES.row,
    justifyContent: "flex-start",
    gap: 18,
    padding: "0 15px",
    borderRadius: 16,
    color: colors.textMuted,
  },
  activeRow: { backgroundColor: colors.accentSurfaceMuted, color: colors.accent },
  label: { fontSize: 14, fontWeight: 600 },
  activeLabel: { color: colors.text },
  divider: {
    height: HAIRLINE_WIDTH,
    margin: "6px 12px",
    backgroundColor: byTheme(colors.border, colors.borderStrong),
  },
}));

/** The destinations by name, between the profile and the settings. */
export function DockMenu(props: DockMenuProps): ReactNode {
  const { owner, actions, activeDestination, onDestinationPress } = props;
  const close = () => setDockFace(owner, "field");
  return (
    <ScrollView testID="reader-dock-menu" style={styles.menu} contentContainerStyle={styles.rows}>
      <View style={styles.header}>
        <DockButton
          testID="reader-dock-profile"
          accessibilityLabel={`Open profile for ${actions.profileLabel}`}
          style={styles.profile}
          onPress={actions.onOpenProfile}
        >
          <View style={styles.portrait}>
            <Icon glyph={UserRound} size={19} />
          </View>
          <View style={styles.names}>
            <Text numberOfLines={1} style={styles.profileLabel}>
              {actions.profileLabel}
            </Text>
            <Text numberOfLines={1} style={styles.syncLabel}>
              {actions.syncLabel}
            </Text>
          </View>
        </DockButton>
        <DockMenuToggle expanded style={styles.toggle} onPress={close} />
      </View>
      <View role="tablist">
        {PRIMARY_TABS.map(({ key, label, Icon: Glyph }) => {
          const isActive = key === activeDestination;
          return (
            <DockButton
              key={key}
              testID={`reader-dock-menu-destination-${key}`}
              role="tab"
              selected={isActive}
              style={[styles.row, isActive && styles.activeRow]}
              onPress={isActive ? close : () => onDestinationPress(key)}
            >
              <Glyph size={19} strokeWidth={isActive ? 2.2 : 1.9} />
              <Text style={[styles.label, isActive && styles.activeLabel]}>{label}</Text>
            </DockButton>
          );
        })}
      </View>
      <View style={styles.divider} />
      <DockButton
        testID="reader-dock-settings"
        accessibilityLabel="Open Settings"
        style={styles.row}
        onPress={actions.onOpenSettings}
      >
        <Icon glyph={Settings} size={19} strokeWidth={1.9} />
        <Text style={styles.label}>Settings</Text>
      </DockButton>
    </ScrollView>
  );
}
