import type { ReactNode } from "react";
import { useStore } from "zustand";
import {
  NOTE_EDITOR_ENGINE_SWITCH_OPTIONS,
  noteEditorEngine$,
} from "../../notes/editor/choice/preference";
import { ChoiceCards, labelOfChoice } from "../primitives/choice-cards";
import { SettingsField } from "../primitives/field";

const OPTIONS = NOTE_EDITOR_ENGINE_SWITCH_OPTIONS.map(({ key: value, ...option }) => ({
  ...option,
  value,
}));

export function NoteEditorEngineControls(): ReactNode {
  const engine = useStore(noteEditorEngine$);
  return (
    <SettingsField label="Note editor" helper={labelOfChoice(OPTIONS, engine)}>
      <ChoiceCards
        testIDPrefix="note-editor-engine-preference-"
        options={OPTIONS}
        current={engine}
        onChoose={noteEditorEngine$.set}
      />
    </SettingsField>
  );
}
