import { Moon, Sun } from "lucide-react";
import type { ReactNode } from "react";
import { useStore } from "zustand";
import {
  type NotePaperDarkVariant,
  type NotePaperLightVariant,
  notePaperAppearance$,
  setLiveDarkNotePaperVariant,
  setLiveLightNotePaperVariant,
} from "../../notes/editor/shared/paper/appearance";
import { Icon } from "../../platform/view/icon";
import { useThemeMode } from "../../ui/theme/appearance";
import { type Choice, ChoiceCards, labelOfChoice } from "../primitives/choice-cards";
import { SettingsCaption, SettingsField } from "../primitives/field";
import { NotePaperPreview } from "./note-paper-preview";

const LIGHT_NOTE_PAPER_OPTIONS: readonly Choice<NotePaperLightVariant>[] = [
  {
    value: "plain",
    label: "Plain",
    helper: "Uses the standard warm note page with no added texture.",
  },
  { value: "dots", label: "Dots", helper: "Warm paper with a soft ink lattice." },
  {
    value: "grain",
    label: "Grain",
    helper: "Warm paper with a soft tooth. Quiet enough for everyday notes.",
  },
  {
    value: "linen",
    label: "Linen",
    helper: "A woven page with more structure. Slightly more crafted and tactile.",
  },
];

const DARK_NOTE_PAPER_OPTIONS: readonly Choice<NotePaperDarkVariant>[] = [
  {
    value: "plain",
    label: "Plain",
    helper: "Uses the standard dark note page with no added atmosphere or texture.",
  },
  { value: "dots", label: "Dots", helper: "Charcoal with a faint amber lattice." },
  {
    value: "wash",
    label: "Light wash",
    helper: "A warm dark page with no visible weave. Cleanest textured option for night reading.",
  },
  {
    value: "linen",
    label: "Linen",
    helper:
      "Near-black cloth with faint gold filaments. More atmospheric without going theatrical.",
  },
];

export function NotePaperControls(): ReactNode {
  const { lightVariant, darkVariant } = useStore(notePaperAppearance$);
  const inForce =
    useThemeMode() === "dark"
      ? `Dark · ${labelOfChoice(DARK_NOTE_PAPER_OPTIONS, darkVariant)}`
      : `Light · ${labelOfChoice(LIGHT_NOTE_PAPER_OPTIONS, lightVariant)}`;
  return (
    <SettingsField label="Note surface" helper={inForce}>
      <SettingsCaption>Surfaces are stored separately for light and dark.</SettingsCaption>
      <SettingsField label="Light mode" leading={<Icon glyph={Sun} size={14} />}>
        <ChoiceCards
          testIDPrefix="note-paper-light-"
          options={LIGHT_NOTE_PAPER_OPTIONS}
          current={lightVariant}
          onChoose={setLiveLightNotePaperVariant}
          renderPreview={(variant) => <NotePaperPreview mode="light" variant={variant} />}
        />
      </SettingsField>
      <SettingsField label="Dark mode" leading={<Icon glyph={Moon} size={14} />}>
        <ChoiceCards
          testIDPrefix="note-paper-dark-"
          options={DARK_NOTE_PAPER_OPTIONS}
          current={darkVariant}
          onChoose={setLiveDarkNotePaperVariant}
          renderPreview={(variant) => <NotePaperPreview mode="dark" variant={variant} />}
        />
      </SettingsField>
    </SettingsField>
  );
}
