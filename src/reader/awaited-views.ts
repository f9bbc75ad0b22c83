import type { ComponentType } from "react";
import type { ChapterLocation } from "../core/books";
import type { StyleInput } from "../platform/view/types";

// Views of other features that are not built yet, with what the reader has ready for them. Each is
// drawn by one late module, which is to import the real one; the dock hides what leads to a missing one.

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
