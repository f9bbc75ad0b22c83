import { type ReactNode, type RefObject, useMemo } from "react";
import { useStore } from "zustand";
import { formatLastEditedDateLabel } from "../../../../core/dates";
import type { ViewHandle } from "../../../../platform/view/types";
import { focusControl, holdsFocus } from "../../../../platform/view/view-focus";
import { getEditableNoteTitleValue } from "../../shared/model/masthead";
import type { NoteFolderRow } from "../../shared/top-matter/teaching-details";
import { NoteEditorTopMatter } from "../../shared/top-matter/top-matter";
import { useEditorScreenController, useEditorState } from "../controller/hooks";
import { FocusArea } from "./focus-area";

export interface LiveTopMatterProps {
  readonly noteFolder?: NoteFolderRow | undefined;
  /** Where the suggestions for a teaching detail stand. */
  readonly composer: RefObject<ViewHandle | null>;
}

export function LiveTopMatter({ noteFolder, composer }: LiveTopMatterProps): ReactNode {
  const { topMatter, actions, focus } = useEditorScreenController();
  const shown = useEditorState(({ openNote, properties }) => {
    const note = openNote.getNote();
    return {
      title: getEditableNoteTitleValue(note?.title ?? ""),
      lastEditedLabel: formatLastEditedDateLabel(note?.updatedAt ?? ""),
      summary: note?.summary,
      teachingDetails: note?.teachingDetails,
      activeTeachingDetailField: properties.state$.getState().focusedField,
    };
  });
  const suggestions = useMemo(
    () => ({
      holdsFocus: () => holdsFocus(composer.current),
      takeFocus: () => focusControl(composer.current),
    }),
    [composer],
  );
  return (
    <FocusArea place="top-matter">
      <NoteEditorTopMatter
        {...shown}
        {...topMatter.handlers}
        teachingDetailsCollapsed={useStore(topMatter.collapsed$)}
        detailSuggestions={suggestions}
        noteFolder={noteFolder}
        onChangeActiveTeachingDetailField={actions.handleSelectPropertyField}
        onSubmitTitleEditing={focus.focusActiveInput}
        onCompleteTeachingDetailsEditing={focus.focusActiveInput}
      />
    </FocusArea>
  );
}
