import { MousePointer } from "lucide-react";
import { type ReactNode, useState } from "react";
import { Text } from "../../platform/view/text";
import { FieldHeader } from "../../settings/primitives/field";
import {
  InteractiveSurface,
  OptionCopy,
  PressableSurface,
  SettingsOptionCard,
} from "../../settings/primitives/options";
import { settingsStyles } from "../../settings/primitives/styles";
import { SurfaceCard } from "../../ui/common/surface-card";
import { SheetPrimaryActionButton } from "../../ui/sheets/primary-action-button";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { InlineChoice } from "./choice";
import { LabSection, labStyles } from "./pieces";

const CHOICES = { classic: "Classic", editorial: "Editorial", quiet: "Quiet" } as const;

const styles = createThemedStyles(({ colors, fonts }) => ({
  pill: {
    alignSelf: "flex-start",
    justifyContent: "center",
    minHeight: 40,
    paddingInline: 16,
    border: `1px solid ${colors.border}`,
    borderRadius: 20,
    backgroundColor: colors.surfaceMuted,
    fontFamily: fonts.sans,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: 700,
    color: colors.textMuted,
  },
  pillActive: {
    border: `1px solid ${colors.borderAccent}`,
    backgroundColor: colors.accentSurface,
    color: colors.text,
  },
  pillPressed: { opacity: 0.82 },
}));

const ignore = () => {};

export function Buttons(): ReactNode {
  const [isPillSelected, setPillSelected] = useState(true);
  const [isSecondActive, setSecondActive] = useState(true);
  const [choice, setChoice] = useState<keyof typeof CHOICES>("editorial");
  return (
    <LabSection
      label="Buttons & selectable surfaces"
      helper="Current low-level interaction family"
      icon={MousePointer}
    >
      <SurfaceCard style={labStyles.card}>
        <FieldHeader label="Foundational pressable" helper="InteractiveSurface" />
        <InteractiveSurface
          active={isPillSelected}
          baseStyle={styles.pill}
          activeStyle={styles.pillActive}
          pressedStyle={styles.pillPressed}
          onPress={() => setPillSelected(!isPillSelected)}
        >
          <Text>{isPillSelected ? "Selected" : "Tap to select"}</Text>
        </InteractiveSurface>
        <Text style={settingsStyles.caption}>
          The reusable base for simple active/pressed tap targets.
        </Text>
      </SurfaceCard>
      <PressableSurface active={!isSecondActive} onPress={() => setSecondActive(false)}>
        <OptionCopy
          label="PressableSurface"
          body="Default selectable utility surface."
          active={!isSecondActive}
        />
      </PressableSurface>
      <PressableSurface active={isSecondActive} onPress={() => setSecondActive(true)}>
        <OptionCopy
          label="Selected surface"
          body="Use when the whole surface is the toggle target."
          active={isSecondActive}
        />
      </PressableSurface>
      <SettingsOptionCard active={false} onPress={ignore}>
        <OptionCopy
          label="SettingsOptionCard"
          body="Domain wrapper over PressableSurface."
          active={false}
        />
      </SettingsOptionCard>
      <SettingsOptionCard active onPress={ignore}>
        <OptionCopy label="Settings active" body="Use inside settings/selection surfaces." active />
      </SettingsOptionCard>
      <SurfaceCard style={labStyles.card}>
        <FieldHeader label="Commit action" helper="Filled accent action" />
        <SheetPrimaryActionButton label="Apply study pack" onPress={ignore} />
      </SurfaceCard>
      <SurfaceCard style={labStyles.card}>
        <FieldHeader label="Inline exclusive choice" helper="SegmentedControl" />
        <InlineChoice labels={CHOICES} current={choice} onChoose={setChoice} />
      </SurfaceCard>
    </LabSection>
  );
}
