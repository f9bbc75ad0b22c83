import { User } from "lucide-react";
import type { ReactNode } from "react";
import { Icon } from "../platform/view/icon";
import { Text } from "../platform/view/text";
import { View } from "../platform/view/view";
import { createThemedStyles } from "../ui/theme/live-styles";
import { colors } from "../ui/theme/theme";
import { settingsStyles } from "./primitives/styles";

export function ProfileTab(): ReactNode {
  return (
    <View style={[styles.block, settingsStyles.ruled]}>
      <View style={settingsStyles.row}>
        <View style={styles.tile}>
          <Icon glyph={User} size={24} color={colors.accent} />
        </View>
        <View style={settingsStyles.copy}>
          <Text style={settingsStyles.label}>Profile</Text>
          <Text heading={2} style={styles.title}>
            On this device
          </Text>
        </View>
      </View>
      <Text style={styles.sentence}>
        Your notes, reading history, preferences, and downloads are stored locally.
      </Text>
    </View>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  block: { gap: 16, paddingTop: 28, paddingBottom: 24 },
  tile: {
    width: 52,
    height: 52,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: "50%",
    backgroundColor: colors.accentSurfaceMuted,
  },
  title: { fontFamily: fonts.displayStrong, fontSize: 28, lineHeight: 32, color: colors.text },
  sentence: { fontFamily: fonts.sans, fontSize: 15, lineHeight: 22, color: colors.textBody },
}));
