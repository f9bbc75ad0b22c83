import type { ReactNode } from "react";
import { useStore } from "zustand";
import type { Style } from "../../platform/view/types";
import { ScriptureContextDetailSheet } from "../../study/detail/detail-sheet";
import { scriptureUi$ } from "../model/scripture-ui";
import type { ChapterVisit } from "../model/study-actions";

interface ChapterDetailProps {
  readonly visit: ChapterVisit;
  readonly presentation: "sheet" | "inline";
}

const FILL: Style = { flex: 1 };

/** The word, subject or cross reference that was opened under a verse. */
export function ChapterDetail({ visit, presentation }: ChapterDetailProps): ReactNode {
  const { page, handOffs } = visit;
  const { visible, detail } = useStore(scriptureUi$, ({ detailSheet }) => detailSheet);
  const isStacked = useStore(handOffs.state$, ({ isWordByWordOpen }) => isWordByWordOpen);
  const own = detail?.owner === handOffs.screenId ? detail : null;
  return (
    <ScriptureContextDetailSheet
      presentation={presentation}
      inlineContainerStyle={FILL}
      visible={visible && own !== null}
      item={own?.item ?? null}
      anchor={own?.anchor ?? null}
      stackedOnParentSheet={isStacked}
      onClose={handOffs.hideDetail}
      onDismissComplete={handOffs.detailDismissed}
      onOpenWordByWord={(word) => handOffs.holdWordByWord(page.place, word)}
    />
  );
}
