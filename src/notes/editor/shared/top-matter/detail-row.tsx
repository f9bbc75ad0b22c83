import type { LucideIcon } from "lucide-react";
import type { ReactNode } from "react";
import { HAIRLINE_WIDTH } from "../../../../platform/view/hairline";
import { Icon } from "../../../../platform/view/icon";
import { Pressable } from "../../../../platform/view/pressable";
import { Text } from "../../../../platform/view/text";
import type { PressableProps } from "../../../../platform/view/types";
import { View } from "../../../../platform/view/view";
import { createThemedStyles } from "../../../../ui/theme/live-styles";
import { colors } from "../../../../ui/theme/theme";

interface DetailRowProps {
  readonly glyph: LucideIcon;
  readonly label: string;
  readonly isLit: boolean;
  readonly hasDivider: boolean;
  readonly keyTestID: string;
  readonly labelTestID?: string;
  readonly children: ReactNode;
}

interface DetailValueProps
  extends Pick<PressableProps, "accessibilityLabel" | "accessibilityHint" | "onPress" | "testID"> {
  readonly value: string;
  readonly placeholder: string;
  readonly isLink?: boolean;
}

const KEY_WIDTH = 80;
const GAP = 10;

const styles = createThemedStyles(({ colors, fonts }) => ({
  row: {
    minHeight: 34,
    flexDirection: "row",
    alignItems: "center",
    gap: GAP,
    fontFamily: fonts.sans,
  },
  key: { width: KEY_WIDTH, flexDirection: "row", alignItems: "center", gap: 6 },
  label: { fontSize: 12, lineHeight: 18, fontWeight: 500, color: colors.textMuted },
  litLabel: { fontWeight: 600, color: colors.accentInk },
  divider: {
    position: "absolute",
    left: KEY_WIDTH + GAP,
    right: 0,
    bottom: 0,
    height: HAIRLINE_WIDTH,
    opacity: 0.34,
    backgroundColor: colors.border,
  },
  value: { flex: 1, minWidth: 0, minHeight: 24, justifyContent: "center" },
  text: { fontSize: 14, lineHeight: 18, color: colors.text },
  link: { color: colors.accentInk },
  placeholder: { color: colors.textMuted },
}));

/** A key with its icon, and beside it whatever shows or edits the value. */
export function DetailRow(props: DetailRowProps): ReactNode {
  return (
    <View style={styles.row}>
      <View style={styles.key} testID={props.keyTestID}>
        <Icon
          glyph={props.glyph}
          size={13}
          color={props.isLit ? colors.accentDeep : colors.textMuted}
        />
        <Text style={[styles.label, props.isLit && styles.litLabel]} testID={props.labelTestID}>
          {props.label}
        </Text>
      </View>
      {props.children}
      {props.hasDivider && <View style={styles.divider} />}
    </View>
  );
}

export function DetailValue({
  value,
  placeholder,
  isLink,
  ...button
}: DetailValueProps): ReactNode {
  return (
    <Pressable {...button} hitSlop={6} style={styles.value}>
      <Text
        numberOfLines={1}
        style={[styles.text, isLink && styles.link, !value && styles.placeholder]}
      >
        {value || placeholder}
      </Text>
    </Pressable>
  );
}
