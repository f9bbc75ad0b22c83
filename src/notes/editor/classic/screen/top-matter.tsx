import { type ReactNode, useState } from "react";
import { useStore } from "zustand";
import type { NoteTeachingDetailsField } from "../../../../contracts/note";
import { useNoteHead } from "../../shared/frame/use-note-head";
import type { NoteFolderRow } from "../../shared/top-matter/teaching-details";
import { NoteEditorTopMatter } from "../../shared/top-matter/top-matter";
import { useClassicController } from "../controller/hooks";

export function ClassicTopMatter({
  noteFolder,
}: {
  readonly noteFolder: NoteFolderRow;
}): ReactNode {
  const { openNote, topMatter, moves } = useClassicController();
  const [activeField, setActiveField] = useState<NoteTeachingDetailsField | null>(null);
  return (
    <NoteEditorTopMatter
      {...useNoteHead(openNote)}
      {...topMatter.handlers}
      teachingDetailsCollapsed={useStore(topMatter.collapsed$)}
      activeTeachingDetailField={activeField}
      noteFolder={noteFolder}
      onChangeActiveTeachingDetailField={(field) => {
        if (field) moves.leaveBody();
        setActiveField(field);
      }}
      onSubmitTitleEditing={moves.writeAtFirst}
    />
  );
}
