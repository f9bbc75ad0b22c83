import type { ReactNode } from "react";
import { useStore } from "zustand";
import { ChapterOverviewSheet } from "../../overview/overview-sheet";
import { firstParam, useLocalSearchParams, useRouter } from "../../platform/router/hooks";
import type { Style } from "../../platform/view/types";
import type { ChapterViewProps } from "../model/chapter-actions";
import { readFigureParam } from "../model/chapter-route";

interface ChapterOverviewProps extends ChapterViewProps {
  readonly presentation: "sheet" | "inline";
}

const FILL: Style = { flex: 1 };

export function ChapterOverview({ visit, actions, presentation }: ChapterOverviewProps): ReactNode {
  const { book, chapter } = visit.page.place;
  const router = useRouter();
  const isOpen = useStore(visit.reader$, ({ isOverviewOpen }) => isOverviewOpen);
  const figure = readFigureParam(firstParam(useLocalSearchParams(), "figure"));
  return (
    <ChapterOverviewSheet
      presentation={presentation}
      inlineContainerStyle={FILL}
      book={book}
      chapter={chapter}
      visible={isOpen}
      autoOpenFigureEntityId={figure}
      onAutoOpenHandled={() => router.setParams({ figure: null })}
      onClose={actions.closeStudy}
      onNavigateToVerse={actions.selectVerse}
    />
  );
}
