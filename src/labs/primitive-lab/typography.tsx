import { CaseSensitive } from "lucide-react";
import type { ReactNode } from "react";
import { Text } from "../../platform/view/text";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { FieldHeader, SettingsPreviewCard } from "../../settings/primitives/field";
import { OptionCopy } from "../../settings/primitives/options";
import { settingsStyles } from "../../settings/primitives/styles";
import { DetailHero } from "../../ui/common/detail-hero";
import { SectionHeader } from "../../ui/common/section-header";
import { SurfaceCard } from "../../ui/common/surface-card";
import { useReaderAppearance } from "../../ui/theme/appearance";
import { scaleReadingMetric } from "../../ui/theme/reader-appearance";
import { colors, fonts } from "../../ui/theme/theme";
import { LabSection, labStyles } from "./pieces";

const EYEBROW: Style = {
  fontFamily: fonts.sans,
  fontSize: 11,
  fontWeight: 700,
  textTransform: "uppercase",
};

const ROLES: readonly (readonly [label: string, sample: string, style: Style])[] = [
  ["Eyebrow", "Reader appearance", { ...EYEBROW, letterSpacing: 1.1, color: colors.textSubtle }],
  ["Section", "Study content", { ...EYEBROW, letterSpacing: 1.2, color: colors.accent }],
  [
    "Title",
    "Selvandrine mobile",
    {
      fontFamily: fonts.sans,
      fontSize: 28,
      lineHeight: 32,
      fontWeight: 700,
      letterSpacing: -0.4,
      color: colors.text,
    },
  ],
  [
    "Meta",
    "DM Sans · 12–13 · muted",
    {
      fontFamily: fonts.sans,
      fontSize: 12,
      lineHeight: 17,
      fontWeight: 600,
      color: colors.textMuted,
    },
  ],
  [
    "Body serif",
    "Long-form editorial body text stays calm and readable.",
    { fontFamily: fonts.serif, fontSize: 17, lineHeight: 27, color: colors.textBody },
  ],
  [
    "Supporting",
    "Short supporting line for detail context and status.",
    {
      fontFamily: fonts.sans,
      fontSize: 12,
      lineHeight: 18,
      fontWeight: 500,
      color: colors.textMuted,
    },
  ],
  [
    "Display",
    "Selective ceremonial emphasis",
    {
      fontFamily: fonts.display,
      fontSize: 30,
      lineHeight: 36,
      fontStyle: "italic",
      letterSpacing: -0.5,
      color: colors.text,
    },
  ],
];

export function Typography(): ReactNode {
  const reader = useReaderAppearance();
  return (
    <LabSection
      label="Typography roles"
      helper="Current shared roles + documented role samples"
      icon={CaseSensitive}
    >
      <SettingsPreviewCard label="Shared header primitives">
        <FieldHeader label="FieldHeader" helper="Uppercase micro label" />
        <SectionHeader
          label="SectionHeader"
          tone="accent"
          trailing={<Text style={labStyles.helper}>Accent</Text>}
        />
        <OptionCopy
          label="OptionCopy"
          body="Label + supporting line for selectable rows and cards."
          active={false}
        />
      </SettingsPreviewCard>
      <SurfaceCard style={labStyles.card}>
        <FieldHeader label="Role samples" helper="Documented text roles" />
        {ROLES.map(([label, sample, style]) => (
          <TextRoleSample key={label} label={label} sample={sample} style={style} />
        ))}
        <TextRoleSample
          label="Reading"
          sample="Reader-controlled body preview"
          style={{
            fontFamily: reader.fontFamily,
            fontSize: scaleReadingMetric(18, reader),
            lineHeight: scaleReadingMetric(29, reader),
            color: colors.text,
          }}
        />
      </SurfaceCard>
      <SurfaceCard style={labStyles.card}>
        <FieldHeader label="Detail hero" helper="Shared hero primitive" />
        <DetailHero
          eyebrow="DetailHero"
          title="Shared title, meta, and body hierarchy"
          metaLine="Sans title · serif body · supporting copy"
          body="Use this when a detail surface needs a readable hero stack without inventing a new title system."
          supportingLine="Prefer extending this before creating another detail hero pattern."
        />
      </SurfaceCard>
    </LabSection>
  );
}

interface TextRoleSampleProps {
  readonly label: string;
  readonly sample: string;
  readonly style: Style;
}

function TextRoleSample({ label, sample, style }: TextRoleSampleProps): ReactNode {
  return (
    <View>
      <Text style={settingsStyles.label}>{label}</Text>
      <Text style={style}>{sample}</Text>
    </View>
  );
}
