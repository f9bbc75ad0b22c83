import type { ReactNode } from "react";
import { useStore } from "zustand";
import { tokenizeNoteContent } from "../../core/note-text/mentions";
import { NoteInlineContent } from "../../notes/editor/classic/inline-content";
import {
  type NoteInlineReferenceVisualStyle,
  noteInlineReferenceStyle$,
  setLiveNoteInlineReferenceVisualStyle,
} from "../../notes/editor/shared/model/reference-style";
import { colors, fonts } from "../../ui/theme/theme";
import { type Choice, ChoiceCards, labelOfChoice } from "../primitives/choice-cards";
import { SettingsCaption, SettingsField, SettingsPreviewCard } from "../primitives/field";

const NOTE_INLINE_REFERENCE_STYLE_OPTIONS: readonly Choice<NoteInlineReferenceVisualStyle>[] = [
  {
    value: "linked-note-highlight",
    label: "Washed highlight",
    helper: "Keeps the text calm and lets the link show through a soft wash.",
  },
  { value: "legacy-underline", label: "Underline", helper: "Uses a simple continuous underline." },
  {
    value: "legacy-dotted-underline",
    label: "Dotted underline",
    helper: "Uses a quieter dotted line for dense reference-heavy notes.",
  },
];

const NOTE_INLINE_REFERENCE_PREVIEW_TOKENS = tokenizeNoteContent(
  "Write beside @Genesis 1:1 without breaking the flow.",
);

export function NoteInlineReferenceControls(): ReactNode {
  const style = useStore(noteInlineReferenceStyle$);
  return (
    <SettingsField
      label="Note verse links"
      helper={labelOfChoice(NOTE_INLINE_REFERENCE_STYLE_OPTIONS, style)}
    >
      <SettingsCaption>Changes linked passages while you write in notes.</SettingsCaption>
      <ChoiceCards
        testIDPrefix="note-inline-reference-style-"
        options={NOTE_INLINE_REFERENCE_STYLE_OPTIONS}
        current={style}
        onChoose={setLiveNoteInlineReferenceVisualStyle}
      />
      <SettingsPreviewCard label="Preview">
        <NoteInlineContent
          testID="note-inline-reference-preview"
          tokens={NOTE_INLINE_REFERENCE_PREVIEW_TOKENS}
          textStyle={{
            fontFamily: fonts.reading,
            fontSize: 18,
            lineHeight: 28,
            color: colors.textBody,
          }}
        />
      </SettingsPreviewCard>
    </SettingsField>
  );
}
