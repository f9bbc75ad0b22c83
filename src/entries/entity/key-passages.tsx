import type { ReactNode } from "react";
import type { EntityEntry } from "../../contracts/entity";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { ArrowRow } from "../../ui/common/arrow-row";
import { SurfaceCard } from "../../ui/common/surface-card";
import { DETAIL_META } from "../../ui/rich-text/detail-type";
import { getAccentInk } from "../../ui/theme/accent-ink";
import { useAppTheme } from "../../ui/theme/appearance";
import { createThemedStyles } from "../../ui/theme/live-styles";

interface EntityKeyPassagesProps {
  readonly passages: EntityEntry["keyPassages"];
  readonly expandedKey: string | null;
  readonly onExpand: (key: string | null) => void;
  readonly onOpenPassage: (reference: string) => void;
}

const styles = createThemedStyles((theme) => {
  const { colors, fonts } = theme;
  return {
    column: { gap: 12 },
    chips: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
    chip: {
      minHeight: 36,
      justifyContent: "center",
      padding: "0 14px",
      border: `1px solid ${colors.borderStrong}`,
      borderRadius: 999,
      fontFamily: fonts.sans,
      fontSize: 13,
      fontWeight: 600,
      color: colors.textBody,
    },
    openChip: {
      borderColor: colors.borderAccent,
      backgroundColor: colors.accentSurfaceMuted,
      color: getAccentInk(theme),
    },
    pressed: { opacity: 0.72 },
    card: { gap: 2, paddingBottom: 4 },
    title: { fontFamily: fonts.reading, fontSize: 19, lineHeight: 25, color: colors.text },
    range: { ...DETAIL_META, fontFamily: fonts.sans, color: colors.textMuted },
  };
});

/** A chip for each passage, and a card for the one that is open. */
export function EntityKeyPassages(props: EntityKeyPassagesProps): ReactNode {
  useAppTheme();
  const passages = props.passages.map((passage, index) => {
    const key = `${passage.osisStart}-${passage.osisEnd}-${index}`;
    return { ...passage, key, isOpen: key === props.expandedKey };
  });
  const open = passages.find(({ isOpen }) => isOpen);
  return (
    <View style={styles.column}>
      <View style={styles.chips}>
        {passages.map(({ key, label, isOpen }) => (
          <Pressable
            key={key}
            expanded={isOpen}
            hitSlop={4}
            style={({ pressed }) => [
              styles.chip,
              isOpen && styles.openChip,
              pressed && styles.pressed,
            ]}
            onPress={() => props.onExpand(isOpen ? null : key)}
          >
            {label}
          </Pressable>
        ))}
      </View>
      {open && (
        <SurfaceCard style={styles.card}>
          <Text style={styles.title}>{open.label}</Text>
          {open.osisStart !== open.osisEnd && (
            <Text style={styles.range}>{`${open.osisStart}–${open.osisEnd}`}</Text>
          )}
          <ArrowRow label="Open passage" onPress={() => props.onOpenPassage(open.label)} />
        </SurfaceCard>
      )}
    </View>
  );
}
