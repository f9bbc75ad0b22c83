import { BookOpen } from "lucide-react";
import type { ReactNode } from "react";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { FieldHeader } from "../../settings/primitives/field";
import { settingsStyles } from "../../settings/primitives/styles";
import { SurfaceCard } from "../../ui/common/surface-card";
import { createThemedStyles } from "../../ui/theme/live-styles";
import {
  CANONICAL_COMPONENTS,
  type CanonicalComponentEntry,
  type CanonicalComponentLayer,
} from "./catalogue";
import { LabSection, labStyles, Sideways } from "./pieces";

const LABELS: Readonly<Record<CanonicalComponentLayer, string>> = {
  primitive: "Base primitive",
  wrapper: "Canonical wrapper",
  composite: "Canonical composite",
};
const LAYERS = Object.keys(LABELS) as CanonicalComponentLayer[];
const SHOWN = CANONICAL_COMPONENTS.filter(({ lab }) => lab);

const styles = createThemedStyles(({ colors, fonts }) => ({
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  chip: {
    minHeight: 24,
    justifyContent: "center",
    paddingInline: 10,
    borderRadius: 12,
    fontFamily: fonts.sans,
    fontSize: 11,
    lineHeight: 16,
    fontWeight: 700,
  },
  primitive: {
    border: `1px solid ${colors.borderAccent}`,
    backgroundColor: colors.accentSurface,
    color: colors.accentDeep,
  },
  wrapper: {
    border: `1px solid ${colors.successBorder}`,
    backgroundColor: colors.successSurface,
    color: colors.successText,
  },
  composite: {
    border: `1px solid ${colors.warningBorder}`,
    backgroundColor: colors.warningSurface,
    color: colors.warningText,
  },
  ledger: { width: 248, flexShrink: 0, gap: 8 },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 8 },
}));

export function CanonicalMap(): ReactNode {
  return (
    <LabSection
      label="Canonical map"
      helper="Source primitives, wrappers, and composites"
      icon={BookOpen}
    >
      <SurfaceCard style={labStyles.card}>
        <FieldHeader label="Legend" helper="Quick classification" />
        <View style={styles.chips}>
          {LAYERS.map((layer) => (
            <VariantChip key={layer} layer={layer} />
          ))}
        </View>
        <Text style={settingsStyles.caption}>
          The lab surfaces the canonical layer only. Full duplicate and drift tracking stays in the
          markdown audit docs.
        </Text>
      </SurfaceCard>
      <Sideways accessibilityLabel="Canonical pieces">
        {SHOWN.map((entry) => (
          <VariantLedgerCard key={entry.name} entry={entry} />
        ))}
      </Sideways>
    </LabSection>
  );
}

function VariantChip({ layer }: { readonly layer: CanonicalComponentLayer }): ReactNode {
  return (
    <View style={[styles.chip, styles[layer]]}>
      <Text>{LABELS[layer]}</Text>
    </View>
  );
}

function VariantLedgerCard({ entry }: { readonly entry: CanonicalComponentEntry }): ReactNode {
  return (
    <SurfaceCard style={styles.ledger}>
      <View style={styles.row}>
        <Text style={settingsStyles.label}>{entry.family}</Text>
        <VariantChip layer={entry.layer} />
      </View>
      <Text style={settingsStyles.title}>{entry.name}</Text>
      <Text style={settingsStyles.caption}>{entry.whenToUse}</Text>
      <Text style={settingsStyles.label}>Variation</Text>
      <Text style={settingsStyles.caption}>{entry.variantModel}</Text>
    </SurfaceCard>
  );
}
