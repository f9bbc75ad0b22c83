import { createStore } from "zustand/vanilla";
import type { NoteFieldEdits } from "../../../model/document/field-edits";
import { getPersistedNoteTitleValue } from "../model/masthead";
import {
  getStoredTeachingDetailsCollapsedSync,
  setStoredTeachingDetailsCollapsedSync,
} from "../model/note-preferences";

/** For the title, the summary and the teaching details of any editor. */
export function createTopMatterActions(
  noteId: string,
  fields: NoteFieldEdits,
  onBeginEditing: () => void,
) {
  const collapsed$ = createStore(() => getStoredTeachingDetailsCollapsedSync(noteId));

  function onToggleTeachingDetailsCollapsed(collapsed: boolean) {
    collapsed$.setState(collapsed, true);
    setStoredTeachingDetailsCollapsedSync(noteId, collapsed);
  }

  return {
    collapsed$,
    handlers: {
      onBeginEditing,
      onToggleTeachingDetailsCollapsed,
      onChangeTitle: (typed: string) => fields.updateTitle(getPersistedNoteTitleValue(typed)),
      onChangeSummary: fields.updateSummary,
      onChangeTeachingDetail: fields.updateTeachingDetail,
      onAddSummary() {
        onBeginEditing();
        fields.createSummary();
      },
      onAddTeachingDetails() {
        onBeginEditing();
        fields.createTeachingDetails();
        onToggleTeachingDetailsCollapsed(false);
      },
    },
  };
}
