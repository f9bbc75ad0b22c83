import { Layers } from "lucide-react";
import type { ReactNode } from "react";
import { Text } from "../../platform/view/text";
import { FieldHeader } from "../../settings/primitives/field";
import { settingsStyles } from "../../settings/primitives/styles";
import { SurfaceCard } from "../../ui/common/surface-card";
import { FoldedCard } from "../../ui/paper/folded-card";
import { LabSection, labStyles, Sideways } from "./pieces";

export function Surfaces(): ReactNode {
  return (
    <LabSection
      label="Surfaces"
      helper="Passive, interactive, and localized preview surfaces"
      icon={Layers}
    >
      <SurfaceCard style={labStyles.card}>
        <FieldHeader label="SurfaceCard" helper="Passive bordered surface" />
        <Text style={labStyles.prose}>
          Use for utility panels and passive grouped content. Keep this out of card-led page
          stacking where rows or sheets are the better grammar.
        </Text>
      </SurfaceCard>
      <FieldHeader label="FoldedCard" helper="Localized preview exception" />
      <Sideways accessibilityLabel="Folded cards">
        <FoldedCardPreview
          title="Cross-reference preview"
          body="Use on localized shelves, study context, and preview strips rather than as a general page container."
        />
        <FoldedCardPreview
          active
          title="Selected preview"
          body="The folded surface can carry active emphasis without becoming the default grammar for the whole app."
        />
      </Sideways>
    </LabSection>
  );
}

interface FoldedCardPreviewProps {
  readonly title: string;
  readonly body: string;
  readonly active?: boolean;
}

function FoldedCardPreview({ title, body, active = false }: FoldedCardPreviewProps): ReactNode {
  return (
    <FoldedCard isActive={active} activeVariant={active ? "ambient" : "accent"} height={168}>
      <Text style={settingsStyles.label}>{active ? "Selected preview" : "Localized preview"}</Text>
      <Text style={settingsStyles.title}>{title}</Text>
      <Text numberOfLines={4} style={[labStyles.prose, { fontSize: 14, lineHeight: 21 }]}>
        {body}
      </Text>
    </FoldedCard>
  );
}
