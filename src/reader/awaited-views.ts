import type { ComponentType } from "react";
import type { ChapterLocation } from "../core/books";
import type { ReadingAnchor } from "../core/references/reading-anchor";
import type { StyleInput } from "../platform/view/types";
import type { PassageTarget } from "./model/chapter-actions";
import type { ComposeRequest } from "./model/hand-offs";
import type { OverlayPhase } from "./model/reader-state";

// Views of other features that are not built yet, with what the reader has ready for them. Each is
// drawn by one late module, which is to import the real one; the dock hides what leads to a missing one.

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
