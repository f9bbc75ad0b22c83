import { ChevronLeft, ChevronRight } from "lucide-react";
import type { ReactNode } from "react";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { View } from "../../platform/view/view";
import { createThemedStyles } from "../theme/live-styles";
import { colors } from "../theme/theme";
import type { TransclusionItem } from "./types";

interface CarouselFooterProps {
  readonly items: readonly TransclusionItem[];
  readonly page: number;
  readonly inView: number;
  readonly onTurnTo: (page: number) => void;
}

const ARROWS = [
  { step: -1, glyph: ChevronLeft, label: "Previous transclusion", reach: { left: 8 } },
  { step: 1, glyph: ChevronRight, label: "Next transclusion", reach: { right: 8 } },
] as const;

export function CarouselFooter({ items, page, inView, onTurnTo }: CarouselFooterProps): ReactNode {
  return (
    <View style={styles.footer}>
      <View style={styles.dots}>
        {items.map(({ id }, index) => (
          <View
            key={id}
            style={[styles.dot, index >= page && index < page + inView && styles.pill]}
          />
        ))}
      </View>
      <View style={styles.arrows}>
        {ARROWS.map(({ step, glyph, label, reach }) => {
          const disabled = page + step < 0 || page + step + inView > items.length;
          return (
            <Pressable
              key={step}
              disabled={disabled}
              onPress={() => onTurnTo(page + step)}
              hitSlop={{ top: 8, bottom: 8, ...reach }}
              style={({ pressed }) => [
                styles.arrow,
                pressed && styles.pressed,
                disabled && styles.disabled,
              ]}
              accessibilityLabel={label}
            >
              <Icon glyph={glyph} size={14} color={colors.textSubtle} />
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = createThemedStyles(({ colors }) => ({
  footer: {
    flexDirection: "row",
    justifyContent: "flex-end",
    alignItems: "center",
    gap: 8,
    marginTop: 10,
  },
  dots: { flexDirection: "row", gap: 4, flexShrink: 1, overflow: "clip" },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: colors.dotInactive, opacity: 0.45 },
  pill: { width: 14, backgroundColor: colors.accent, opacity: 0.88 },
  arrows: { flexDirection: "row", gap: 2 },
  arrow: { width: 22, height: 22, alignItems: "center", justifyContent: "center" },
  pressed: { opacity: 0.72 },
  disabled: { opacity: 0.35 },
}));
