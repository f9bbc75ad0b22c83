import type { ReactNode } from "react";
import type { WorldEntityRef } from "../../../contracts/world/entity-ref";
import type { WorldPassageLink, WorldResourceLink } from "../../../contracts/world/links";
import type { WorldDetailSection } from "../../../contracts/world/sections";
import { mapPalette } from "../../../map/styles";
import {
  isPersonShelf,
  listEntityItems,
  previewEntityItems,
  toneOfRows,
} from "../../model/section-items";
import { categoryColor } from "../../styles/look";
import { WorldEntityRowsSection, WorldEntityShelfSection } from "./entities";
import { WorldFactsSection, WorldGeographicContextSection } from "./facts";
import { WorldPathSection } from "./path";
import { WorldResourcesSection } from "./resources";
import { WorldPassagesSection, WorldPresenceSection } from "./scripture";

export interface SectionOpeners {
  readonly onOpenEntity: (entity: WorldEntityRef) => void;
  readonly onOpenPassage: (link: WorldPassageLink) => void;
  readonly onOpenResource: (item: WorldResourceLink) => void;
}

interface WorldSectionsRendererProps {
  readonly sections: readonly WorldDetailSection[];
  readonly openers: SectionOpeners;
}

export function WorldSectionsRenderer({
  sections,
  openers,
}: WorldSectionsRendererProps): ReactNode {
  return sections.map((section, position) => {
    const key = `${section.kind}:${section.title}:${position}`;
    return <Section key={key} section={section} openers={openers} />;
  });
}

function Section(props: {
  readonly section: WorldDetailSection;
  readonly openers: SectionOpeners;
}): ReactNode {
  const { section, openers } = props;
  const { title } = section;
  switch (section.kind) {
    case "facts": {
      const tone = title === "Timing" ? mapPalette.amberDeep : null;
      return <WorldFactsSection title={title} items={section.items} toneColor={tone} />;
    }
    case "geographic-context":
      return <WorldGeographicContextSection {...section} {...openers} />;
    case "entity-connections":
    case "related-entities":
    case "entity-relations": {
      const list = { title, items: listEntityItems(section), onOpenEntity: openers.onOpenEntity };
      if (isPersonShelf(section)) {
        const isCut = section.kind === "entity-connections" && section.isCut === true;
        return <WorldEntityShelfSection {...list} isCut={isCut} />;
      }
      const tone = toneOfRows(section);
      return (
        <WorldEntityRowsSection
          {...list}
          preview={previewEntityItems(section)}
          toneColor={tone && categoryColor(tone)}
        />
      );
    }
    case "path":
      return <WorldPathSection {...section} {...openers} />;
    case "presence":
      return <WorldPresenceSection {...section} {...openers} />;
    case "passages":
      return <WorldPassagesSection {...section} {...openers} />;
    case "resources":
      return <WorldResourcesSection {...section} {...openers} />;
    case "timeline":
      return null;
  }
}
