import type { ComponentType } from "react";
import type { Annotation } from "../contracts/annotation";
import type { ContextType, CrossReference, DictionaryEntry } from "../contracts/study-contexts";
import type { ThemeEntry } from "../contracts/theme";
import type { ChapterLocation } from "../core/books";
import type { LexiconOccurrenceSeed } from "../core/lexicon/occurrence-seeds";
import type { VerseLexiconEntry } from "../core/lexicon/surface-words";
import type { ReadingAnchor } from "../core/references/reading-anchor";
import type { StudyTab } from "../core/study-tabs";
import type { StyleInput } from "../platform/view/types";
import type { VerseThemeMatch } from "../repositories/themes/verse-themes";
import type { VerseSourceWord } from "../repositories/words/verse-source-words";
import type { LinkedNoteConnection } from "../storage/verse-connections";
import type { PassageTarget } from "./model/chapter-actions";
import type { ComposeRequest, WordInVerse } from "./model/hand-offs";
import type { OverlayPhase } from "./model/reader-state";
import type { ScriptureDetailAnchor, ScriptureDetailItem } from "./model/scripture-ui";

// Views of other features that are not built yet, with what the reader has ready for them. Each is
// drawn by one late module, which is to import the real one; the dock hides what leads to a missing one.

/** Drawn by `verse/verse-panel.tsx`. */
export const StudyPanel: ComponentType<{
  readonly chapterKey: string;
  readonly anchorVerse: number;
  readonly activeTab: StudyTab;
  readonly activeSubType: ContextType;
  readonly availableSubTypes: readonly { readonly type: ContextType; readonly count: number }[];
  readonly isLoading: boolean;
  readonly lexicon: readonly VerseLexiconEntry[] | undefined;
  readonly crossRefs: readonly CrossReference[] | undefined;
  readonly dictionary: readonly DictionaryEntry[] | undefined;
  readonly themes: readonly VerseThemeMatch[] | undefined;
  readonly linkedNotes: readonly LinkedNoteConnection[] | undefined;
  readonly annotations: readonly Annotation[] | undefined;
  readonly languageOccurrenceOrder: readonly LexiconOccurrenceSeed[];
  readonly highlightedLexiconKey: string | null;
  readonly edgeBleed: { readonly left: number; readonly right: number };
  readonly onRailWordChange: (linkId: string | null) => void;
  readonly onSwitchSubType: (type: ContextType) => void;
  readonly onClearActiveWord: () => void;
  readonly onSelectDetail: (item: ScriptureDetailItem) => void;
  readonly onOpenTheme: (theme: ThemeEntry) => void;
  readonly onOpenNote: (note: LinkedNoteConnection) => void;
  readonly onOpenAnnotation: (annotation: Annotation) => void;
  readonly onBeginThought: (() => void) | undefined;
  readonly onBeginAnnotation: (() => void) | undefined;
}> | null = null;

/** Drawn by `chapter/detail.tsx`. */
export const ScriptureContextDetailSheet: ComponentType<{
  readonly presentation: "sheet" | "inline";
  readonly inlineContainerStyle: StyleInput;
  readonly visible: boolean;
  readonly item: ScriptureDetailItem | null;
  readonly anchor: ScriptureDetailAnchor | null;
  readonly stackedOnParentSheet: boolean;
  readonly onClose: () => void;
  readonly onDismissComplete: () => void;
  readonly onOpenWordByWord: (word: WordInVerse) => void;
}> | null = null;

/** Drawn by `chapter/word-by-word.tsx`. */
export const WordByWordSheet: ComponentType<{
  readonly visible: boolean;
  readonly reference: string;
  readonly verses: readonly { verseId: string; verse: number; text: string }[];
  readonly sourceWords: readonly VerseSourceWord[];
  readonly activeVerseId: string | null;
  readonly activeLexiconId: string | null;
  readonly captureAnchor: ReadingAnchor | null;
  readonly onClose: () => void;
  readonly onPressWord: (word: VerseSourceWord) => void;
}> | null = null;

/** Drawn by `chapter/commands.tsx`. */
export const ScriptureCommandOverlay: ComponentType<
  ChapterLocation & {
    readonly anchor: ReadingAnchor;
    readonly composeRequest: ComposeRequest | null;
    readonly openSearchRequestId: number;
    readonly isScreenFocused: boolean;
    readonly hasBookOverview: boolean;
    readonly hasChapterStudy: boolean;
    readonly onBrowseBook: (book: string) => void;
    readonly onBrowseLibrary: () => void;
    readonly onCaptureSaved: (anchor: ReadingAnchor) => void;
    readonly onComposeRequestHandled: (id: string) => void;
    readonly onNavigatePassage: (target: PassageTarget) => void;
    readonly onOpenBookOverview: () => void;
    readonly onOpenChapterStudy: () => void;
    readonly onPhaseChange: (phase: OverlayPhase) => void;
  }
> | null = null;

/** Drawn by `chapter/overview.tsx`. */
export const ChapterOverviewSheet: ComponentType<
  ChapterLocation & {
    readonly presentation: "sheet" | "inline";
    readonly inlineContainerStyle: StyleInput;
    readonly visible: boolean;
    readonly autoOpenFigureEntityId: string | null;
    readonly onClose: () => void;
    readonly onNavigateToVerse: (verse: number) => void;
  }
> | null = null;
