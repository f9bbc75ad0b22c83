import { BookOpen } from "lucide-react";
import type { ReactNode } from "react";
import type { WorldResourceLink } from "../../../contracts/world/links";
import { mapPalette } from "../../../map/styles";
import { FoldingPlate } from "../../kit/plate";
import { RowDisc, RowFrame } from "../../kit/row-frame";
import { WorldSection } from "../../kit/section";

interface WorldResourcesSectionProps {
  readonly title: string;
  readonly items: readonly WorldResourceLink[];
  readonly onOpenResource: (item: WorldResourceLink) => void;
}

const RESOURCES_SHOWN = 4;

export function WorldResourcesSection(props: WorldResourcesSectionProps): ReactNode {
  const { title, items, onOpenResource } = props;
  return (
    <WorldSection title={title} toneColor={mapPalette.amberDeep}>
      <FoldingPlate section={title} items={items} preview={items.slice(0, RESOURCES_SHOWN)}>
        {(shown) =>
          shown.map((item) => (
            <RowFrame
              key={item.id}
              contained
              title={item.label}
              disc={<RowDisc glyph={BookOpen} />}
              onPress={() => onOpenResource(item)}
              teaser={item.summary ?? item.meta ?? item.kind}
            />
          ))
        }
      </FoldingPlate>
    </WorldSection>
  );
}
