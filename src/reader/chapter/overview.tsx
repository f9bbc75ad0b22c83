import type { ReactNode } from "react";
import { useStore } from "zustand";
import { firstParam, useLocalSearchParams } from "../../platform/router/hooks";
import type { Style } from "../../platform/view/types";
import { ChapterOverviewSheet } from "../awaited-views";
import type { ChapterViewProps } from "../model/chapter-actions";
import { readFigureParam } from "../model/chapter-route";

interface ChapterOverviewProps extends ChapterViewProps {
  readonly presentation: "sheet" | "inline";
}

const FILL: Style = { flex: 1 };

export function ChapterOverview({ visit, actions, presentation }: ChapterOverviewProps): ReactNode {
  const { book, chapter } = visit.page.place;
  const isOpen = useStore(visit.reader$, ({ isOverviewOpen }) => isOverviewOpen);
  const figure = readFigureParam(firstParam(useLocalSearchParams(), "figure"));
  if (!ChapterOverviewSheet) return null;
  return (
    <ChapterOverviewSheet
      presentation={presentation}
      inlineContainerStyle={FILL}
      book={book}
      chapter={chapter}
      visible={isOpen}
      autoOpenFigureEntityId={figure}
      onClose={actions.closeStudy}
      onNavigateToVerse={actions.selectVerse}
    />
  );
}
