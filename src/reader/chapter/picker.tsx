import type { ReactNode } from "react";
import { useStore } from "zustand";
import { BibleLibraryPickerSheet } from "../books/picker-sheet";
import type { ChapterViewProps } from "../model/chapter-actions";

export function ChapterPicker({ visit, actions }: ChapterViewProps): ReactNode {
  const { book, chapter } = visit.page.place;
  const isOpen = useStore(visit.reader$, (state) => state.isPickerOpen);
  const initialBook = useStore(visit.reader$, (state) => state.pickerBook) ?? book;
  return (
    <BibleLibraryPickerSheet
      visible={isOpen}
      initialBook={initialBook}
      highlightedChapter={initialBook === book ? chapter : null}
      onClose={actions.closeLibrary}
      onSelectChapter={(book, chapter) => {
        actions.closeLibrary();
        actions.openChapter({ book, chapter });
      }}
    />
  );
}
