import type { ReactNode } from "react";
import type { WorldEntityRef } from "../../../contracts/world/entity-ref";
import type { WorldGeographicContextItem } from "../../../contracts/world/section-items";
import { mapPalette } from "../../../map/styles";
import { Text } from "../../../platform/view/text";
import type { StyleInput } from "../../../platform/view/types";
import { View } from "../../../platform/view/view";
import { WorldPlate } from "../../kit/plate";
import { type SectionHeading, WorldSection } from "../../kit/section";
import { WorldStreamRow } from "../../kit/stream-row";
import type { Fact } from "../../model/route-facts";
import { isNumericValue } from "../../model/section-items";
import { styles } from "../../styles/world-styles";

interface WorldGeographicContextSectionProps {
  readonly title: string;
  readonly items: readonly WorldGeographicContextItem[];
  readonly onOpenEntity: (entity: WorldEntityRef) => void;
}

export function WorldFactsSection({
  items,
  ...heading
}: SectionHeading & { readonly items: readonly Fact[] }): ReactNode {
  return (
    <WorldSection {...heading}>
      <View style={styles.factGrid}>
        {items.map((fact) => (
          <View key={fact.label} style={styles.factTile}>
            <FactTexts {...fact} />
          </View>
        ))}
      </View>
    </WorldSection>
  );
}

export function WorldGeographicContextSection(
  props: WorldGeographicContextSectionProps,
): ReactNode {
  const { title, items, onOpenEntity } = props;
  return (
    <WorldSection title={title} toneColor={mapPalette.sage}>
      <WorldPlate>
        {items.map(({ id, label, value, summary, entity }) =>
          entity ? (
            <WorldStreamRow
              key={id}
              contained
              entity={entity}
              eyebrow={label === title ? null : label}
              teaser={summary}
              rightText={value === entity.title ? null : value}
              onPress={() => onOpenEntity(entity)}
            />
          ) : (
            <View key={id} style={styles.factRow}>
              <FactTexts label={label} value={value} valueStyle={styles.factRowValue} />
            </View>
          ),
        )}
      </WorldPlate>
    </WorldSection>
  );
}

function FactTexts({ label, value, valueStyle }: Fact & { readonly valueStyle?: StyleInput }) {
  return (
    <>
      <Text style={styles.factLabel}>{label}</Text>
      <Text
        style={[styles.factValue, isNumericValue(value) && styles.factValueNumeric, valueStyle]}
      >
        {value}
      </Text>
    </>
  );
}
