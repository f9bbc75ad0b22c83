import { BookOpen, Globe } from "lucide-react";
import type { ReactNode } from "react";
import { Icon } from "../../platform/view/icon";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { createThemedStyles } from "../theme/live-styles";
import { colors } from "../theme/theme";

const styles = createThemedStyles(({ colors, fonts }) => ({
  lockup: { flexDirection: "row", alignItems: "center", gap: 10 },
  mark: { alignItems: "center", justifyContent: "center" },
  badge: { width: 32, height: 32, borderRadius: 9, backgroundColor: colors.text },
  name: { fontFamily: fonts.serif, fontSize: 22, color: colors.text },
  orb: { width: 40, height: 40, borderRadius: 20, backgroundColor: colors.surfaceMuted },
}));

export function BrandLockup(): ReactNode {
  return (
    <View style={styles.lockup}>
      <View style={[styles.mark, styles.badge]}>
        <Icon glyph={BookOpen} size={18} color={colors.background} />
      </View>
      <Text style={styles.name}>Selvandrine</Text>
    </View>
  );
}

export function WorldOrbPreview(): ReactNode {
  return (
    <View style={[styles.mark, styles.orb]}>
      <Icon glyph={Globe} size={20} color={colors.accent} />
    </View>
  );
}
