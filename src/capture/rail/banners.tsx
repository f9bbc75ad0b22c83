import { Highlighter, X } from "lucide-react";
import type { ReactNode } from "react";
import { truncateText } from "../../core/text";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { useAppTheme } from "../../ui/theme/appearance";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { ReadingCaptureFeedbackChip } from "./feedback-chip";
import type { CaptureFeedback } from "./use-rail-feedback";

export interface ReadingCaptureBannerSelection {
  readonly text: string;
  readonly label?: string;
  readonly clearLabel?: string;
  readonly onClear: () => void;
  readonly highlightAction?: {
    readonly label?: string;
    readonly disabled?: boolean;
    readonly onPress: () => void;
  };
}

interface ReadingCaptureRailBannersProps {
  readonly feedback: CaptureFeedback | null;
  readonly selection?: ReadingCaptureBannerSelection | null | undefined;
}

const QUOTE_LENGTH = 140;

/** What stands above a rail: the word that a save went well, and the text that is selected. */
export function ReadingCaptureRailBanners(props: ReadingCaptureRailBannersProps): ReactNode {
  useAppTheme();
  return (
    <View pointerEvents="box-none" style={styles.stack}>
      <ReadingCaptureFeedbackChip feedback={props.feedback} />
      {props.selection && <ReadingCaptureSelectionBanner {...props.selection} />}
    </View>
  );
}

function ReadingCaptureSelectionBanner(selection: ReadingCaptureBannerSelection): ReactNode {
  const { label = "Selected text", clearLabel = "Clear selection", highlightAction } = selection;
  return (
    <View style={styles.card}>
      <Text style={styles.caption}>{label}</Text>
      <Text style={styles.quote}>“{truncateText(selection.text, QUOTE_LENGTH)}”</Text>
      <View style={styles.actions}>
        <Pressable
          accessibilityLabel={clearLabel}
          hitSlop={4}
          onPress={selection.onClear}
          style={({ pressed }) => [styles.clear, pressed && styles.dimmed]}
        >
          <Icon glyph={X} size={16} />
        </Pressable>
        {highlightAction && (
          <Pressable
            accessibilityLabel={highlightAction.label ?? "Highlight selection"}
            disabled={highlightAction.disabled}
            hitSlop={4}
            onPress={highlightAction.onPress}
            style={({ pressed }) => [
              styles.highlight,
              (pressed || highlightAction.disabled) && styles.dimmed,
            ]}
          >
            <Icon glyph={Highlighter} size={16} />
            <Text style={styles.highlightLabel}>
              {highlightAction.disabled ? "Saving…" : (highlightAction.label ?? "Highlight")}
            </Text>
          </Pressable>
        )}
      </View>
    </View>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  stack: { alignSelf: "stretch", gap: 6 },
  card: {
    gap: 10,
    padding: "12px 14px",
    borderRadius: 18,
    border: `1px solid ${colors.borderStrong}`,
    backgroundColor: colors.surfaceMuted,
    fontFamily: fonts.sans,
  },
  caption: {
    fontSize: 11,
    fontWeight: 700,
    letterSpacing: 1,
    textTransform: "uppercase",
    color: colors.textMuted,
  },
  quote: { fontFamily: fonts.reading, fontSize: 18, lineHeight: 28, color: colors.text },
  actions: { flexDirection: "row", justifyContent: "space-between", gap: 10 },
  clear: {
    width: 36,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 18,
    border: `1px solid ${colors.borderStrong}`,
    backgroundColor: colors.surface,
    color: colors.textMuted,
  },
  highlight: {
    minHeight: 36,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    padding: "0 12px",
    borderRadius: 12,
    border: `1px solid ${colors.borderAccent}`,
    backgroundColor: colors.accentSurfaceMuted,
    color: colors.accent,
  },
  highlightLabel: { fontSize: 13, fontWeight: 700, color: colors.text },
  dimmed: { opacity: 0.8 },
}));
