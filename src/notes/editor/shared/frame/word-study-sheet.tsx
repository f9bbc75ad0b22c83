import type { ReactNode } from "react";
import { useStore } from "zustand";
import { createLateModule, useLateModule } from "../../../../ui/common/late-module";
import type { CardWordStudy } from "./word-study";

const lateSheet = createLateModule(() => import("../../../../study/word-by-word/sheet"));

export function WordStudySheet({ wordStudy }: { readonly wordStudy: CardWordStudy }): ReactNode {
  const { study, visible } = useStore(wordStudy.state$);
  const sheet = useLateModule(lateSheet, study !== null);
  if (!study || !sheet) return null;
  return <sheet.WordByWordSheet {...study} visible={visible} onClose={wordStudy.close} />;
}
