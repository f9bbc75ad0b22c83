import { useEffect, useMemo } from "react";
import { useStore } from "zustand";
import { editorContextOfferBus } from "../../shell/workspace/model/offer-bus";
import { useIOSSearchActivity } from "../../ui/common/use-search-activity";
import { useDockDeclaration } from "../../ui/dock/use-dock-declaration";
import type { ChapterViewProps } from "../model/chapter-actions";
import { createScriptureOfferer } from "../model/context-offer";
import { buildChapterDock, findCurrentHeading } from "../model/dock-bench";
import { describeChapterActivity } from "../model/search-activity";
import { useAttention, useHasSourceText, useOverviewPresence } from "./use-attention";

/** Tells the dock, the pinned note and the phone's search where the person is. It draws nothing itself. */
export function ChapterDock({ visit, actions }: ChapterViewProps): null {
  const { page, reader$ } = visit;
  const { place, verses, translation } = page;
  const attention = useAttention(visit);
  const { selection } = attention;
  const heading = useStore(reader$, (state) => findCurrentHeading(verses, state.firstVisibleVerse));
  const isPickerOpen = useStore(reader$, (state) => state.isPickerOpen);
  const { hasChapterStudy, hasBookOverview } = useOverviewPresence(page);
  const hasWordByWord = useHasSourceText(place, selection);
  const hasStudy = hasChapterStudy || hasBookOverview;

  const declaration = useMemo(
    () =>
      buildChapterDock(
        { place, selection, heading, isPickerOpen, hasWordByWord, hasStudy },
        actions,
      ),
    [place, selection, heading, isPickerOpen, hasWordByWord, hasStudy, actions],
  );
  useDockDeclaration(declaration, { resetFaceOnFocus: true });

  const offer = useMemo(() => createScriptureOfferer(place, editorContextOfferBus), [place]);
  useEffect(() => offer(selection, translation), [offer, selection, translation]);

  const activity = place.exists ? describeChapterActivity(page, attention) : null;
  useIOSSearchActivity(activity, [page, attention]);
  return null;
}
