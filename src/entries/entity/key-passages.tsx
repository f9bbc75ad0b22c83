import type { ReactNode } from "react";
import type { EntityEntry } from "../../contracts/entity";
import { readableReference } from "../../core/books";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { ArrowRow } from "../../ui/common/arrow-row";
import { DetailChips } from "../../ui/common/detail-chips";
import { SurfaceCard } from "../../ui/common/surface-card";
import { DETAIL_META } from "../../ui/rich-text/detail-type";
import { createThemedStyles } from "../../ui/theme/live-styles";

interface EntityKeyPassagesProps {
  readonly passages: EntityEntry["keyPassages"];
  readonly expandedKey: string | null;
  readonly onExpand: (key: string | null) => void;
  readonly onOpenPassage: (reference: string) => void;
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  column: { gap: 12 },
  card: { gap: 2, paddingBottom: 4 },
  title: { fontFamily: fonts.reading, fontSize: 19, lineHeight: 25, color: colors.text },
  range: { ...DETAIL_META, fontFamily: fonts.sans, color: colors.textMuted },
}));

/** A chip for each passage, and a card for the one that is open. */
export function EntityKeyPassages(props: EntityKeyPassagesProps): ReactNode {
  const passages = props.passages.map((passage, index) => {
    const key = `${passage.osisStart}-${passage.osisEnd}-${index}`;
    return { ...passage, key, isOpen: key === props.expandedKey };
  });
  const open = passages.find(({ isOpen }) => isOpen);
  return (
    <View style={styles.column}>
      <DetailChips
        chips={passages.map(({ key, label, isOpen }) => ({
          key,
          label: readableReference(label),
          expanded: isOpen,
          onPress: () => props.onExpand(isOpen ? null : key),
        }))}
      />
      {open && (
        <SurfaceCard style={styles.card}>
          <Text style={styles.title}>{readableReference(open.label)}</Text>
          {open.osisStart !== open.osisEnd && (
            <Text style={styles.range}>{`${open.osisStart}–${open.osisEnd}`}</Text>
          )}
          <ArrowRow label="Open passage" onPress={() => props.onOpenPassage(open.label)} />
        </SurfaceCard>
      )}
    </View>
  );
}
