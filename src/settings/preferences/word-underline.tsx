import type { ReactNode } from "react";
import { useStore } from "zustand";
import type { UnderlineDensity } from "../../core/lexicon/underline-density";
import { wordUnderlineDensity$ } from "../../core/state/reader-preferences";
import { alertFailure } from "../../ui/common/alert-failure";
import { type Choice, ChoiceCards, labelOfChoice } from "../primitives/choice-cards";
import { SettingsCaption, SettingsField } from "../primitives/field";

const WORD_UNDERLINE_DENSITY_OPTIONS: readonly Choice<UnderlineDensity>[] = [
  {
    value: "key",
    label: "Key words",
    helper: "Nouns, verbs, and modifiers. Roughly two words in five.",
  },
  {
    value: "all",
    label: "All words",
    helper: "Every word with an original-language word behind it.",
  },
];

export function WordUnderlineControls(): ReactNode {
  const density = useStore(wordUnderlineDensity$);
  return (
    <SettingsField
      label="Greek and Hebrew study"
      helper={labelOfChoice(WORD_UNDERLINE_DENSITY_OPTIONS, density)}
    >
      <SettingsCaption>
        Underlined words open the word study. Word study itself always shows every original-language
        word, whichever setting is on.
      </SettingsCaption>
      <ChoiceCards
        testIDPrefix="word-underline-density-"
        options={WORD_UNDERLINE_DENSITY_OPTIONS}
        current={density}
        onChoose={chooseDensity}
      />
    </SettingsField>
  );
}

function chooseDensity(density: UnderlineDensity): void {
  try {
    wordUnderlineDensity$.set(density);
  } catch (error) {
    alertFailure("Could not change the underlined words")(error);
  }
}
