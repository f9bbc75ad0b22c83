import { useStore } from "zustand";
import { useSafeAreaInsets } from "../../../../platform/system/safe-area";
import { BOTTOM_RAIL_MIN_BOTTOM_INSET } from "../../../../shell/dock/model/metrics";
import type { ComposerSpace } from "../../composer/model/inputs";
import {
  getNoteEditorTrayBodyHeightBudget,
  NOTE_EDITOR_COMPOSER_KEYBOARD_GAP,
} from "../model/layout";
import type { VisibleArea } from "../visible-area";

export function useComposerSpace({ state$ }: VisibleArea, width: number): ComposerSpace {
  const { viewportHeight, keyboardOcclusion, keyboardVisible } = useStore(state$);
  const atRest = Math.max(useSafeAreaInsets().bottom, BOTTOM_RAIL_MIN_BOTTOM_INSET);
  return {
    width,
    height: viewportHeight,
    keyboardHeight: keyboardOcclusion,
    bottomPadding: keyboardVisible ? NOTE_EDITOR_COMPOSER_KEYBOARD_GAP : atRest,
    maxTrayBodyHeight: getNoteEditorTrayBodyHeightBudget({ viewportHeight, keyboardOcclusion }),
  };
}
