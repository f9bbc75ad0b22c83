import type { ReactNode } from "react";
import type { WorldEntityRef } from "../../../contracts/world/entity-ref";
import type { WorldPassageLink } from "../../../contracts/world/links";
import type { WorldPathStop } from "../../../contracts/world/section-items";
import { mapPalette } from "../../../map/styles";
import { View } from "../../../platform/view/view";
import { MiniTrace, type TraceStep } from "../../kit/mini-trace";
import { FoldingPlate } from "../../kit/plate";
import { WorldSection } from "../../kit/section";
import { styles } from "../../styles/world-styles";

interface WorldPathSectionProps {
  readonly title: string;
  readonly summary?: string | undefined;
  readonly items: readonly WorldPathStop[];
  readonly onOpenEntity: (entity: WorldEntityRef) => void;
  readonly onOpenPassage: (link: WorldPassageLink) => void;
}

const STOPS_SHOWN = 5;

export function WorldPathSection(props: WorldPathSectionProps): ReactNode {
  const open = ({ entity, passageLink }: WorldPathStop) => {
    if (entity) props.onOpenEntity(entity);
    else if (passageLink) props.onOpenPassage(passageLink);
  };
  const steps = props.items.map(
    (stop): TraceStep => ({
      key: stop.id,
      title: stop.title,
      reference: stop.subtitle,
      order: stop.order,
      action: { label: `Open ${stop.title}`, run: () => open(stop) },
    }),
  );
  return (
    <WorldSection title={props.title} aside={props.summary} toneColor={mapPalette.rust}>
      <FoldingPlate section={props.title} items={steps} preview={steps.slice(0, STOPS_SHOWN)}>
        {(shown) => (
          <View style={styles.plateBlock}>
            <MiniTrace steps={shown} />
          </View>
        )}
      </FoldingPlate>
    </WorldSection>
  );
}
