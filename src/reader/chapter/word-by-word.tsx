import { type ReactNode, useEffect, useMemo } from "react";
import { useStore } from "zustand";
import { formatSelectedVerseTitle } from "../../core/references/verse-selection";
import { getLexiconEntryById } from "../../repositories/words/lexicon-contexts";
import type { VerseSourceWord } from "../../repositories/words/verse-source-words";
import { WordByWordSheet } from "../awaited-views";
import { createDetailAnchor, createSelectionAnchor, getSourceVerseId } from "../model/anchors";
import { getPageVerseText } from "../model/chapter-load";
import type { ChapterVisit } from "../model/study-actions";
import { useSelection, useSourceWords } from "./use-attention";

/** The selected verses in their Hebrew or Greek. */
export function ChapterWordByWord({ visit }: { readonly visit: ChapterVisit }): ReactNode {
  const { page, handOffs } = visit;
  const { place } = page;
  const { isWordByWordOpen, activeWord } = useStore(handOffs.state$);
  const selection = useSelection(place);
  const sourceWords = useSourceWords(place, selection);
  const captureAnchor = useMemo(() => createSelectionAnchor(page, selection), [page, selection]);
  const verses = useMemo(
    () =>
      selection.map((verse) => ({
        verseId: getSourceVerseId(page.place, verse),
        verse,
        text: getPageVerseText(page, verse),
      })),
    [page, selection],
  );

  const isEmpty = sourceWords.length === 0;
  useEffect(() => {
    if (isWordByWordOpen && isEmpty) handOffs.closeWordByWord();
  }, [isWordByWordOpen, isEmpty, handOffs]);

  const openWord = ({ lexiconId, verse }: VerseSourceWord) => {
    getLexiconEntryById(lexiconId).then(
      (entry) => entry && handOffs.openDetail(entry, createDetailAnchor(page, verse)),
      (error: unknown) => console.warn(`[contexts] the word ${lexiconId} did not load:`, error),
    );
  };

  if (!WordByWordSheet) return null;
  return (
    <WordByWordSheet
      visible={isWordByWordOpen}
      reference={formatSelectedVerseTitle({ ...place, verses: selection }) ?? ""}
      verses={verses}
      sourceWords={sourceWords}
      activeVerseId={activeWord?.verseId ?? null}
      activeLexiconId={activeWord?.lexiconId ?? null}
      captureAnchor={captureAnchor}
      onClose={handOffs.closeWordByWord}
      onPressWord={openWord}
    />
  );
}
