import { memo, type ReactNode, useCallback, useMemo } from "react";
import { ownValue } from "../../../../core/fields";
import type { Style } from "../../../../platform/view/types";
import { TransclusionCollection } from "../../../../ui/verse-cards/collection";
import type { TransclusionHeightTier } from "../../../../ui/verse-cards/geometry";
import { toVerseCard } from "../../references/model/verse-card";
import { useEditorScreenController, useEditorState } from "../controller/hooks";
import {
  getExpandedReference,
  INLINE_PREVIEW_VERTICAL_PADDING,
  resolveExpandedCardHeight,
} from "../controller/model/preview-gaps";
import { FocusArea } from "./focus-area";

const STACK: Style = {
  height: "100%",
  paddingBlock: INLINE_PREVIEW_VERTICAL_PADDING / 2,
  overflow: "clip",
};

/** The verse cards in the gap under one block. */
export const InlineCards = memo(({ blockId }: { readonly blockId: string }): ReactNode => {
  const { edition, previews, actions, wordStudy } = useEditorScreenController();
  const idPrefix = `${edition.idPrefix}-inline-preview`;
  const { entries, passageCache, ...shown } = useEditorState(() => {
    const cards = previews.cards.state$.getState();
    const sizes = previews.state$.getState();
    const expandedId = getExpandedReference(cards, blockId);
    return {
      entries: ownValue(cards.openReferencesByBlock, blockId),
      passageCache: cards.passageCache,
      visible: !previews.getGaps().closingPreviewBlockIds.has(blockId),
      density: sizes.density,
      maxCardHeight: sizes.maxCardHeight ?? undefined,
      expandedId,
      expandedCardHeight: expandedId ? resolveExpandedCardHeight(sizes, expandedId) : null,
      focusedId: sizes.previewed?.blockId === blockId ? sizes.previewed.reference : null,
    };
  });
  const items = useMemo(
    () => entries?.map((entry) => toVerseCard(entry, passageCache, idPrefix)) ?? [],
    [entries, passageCache, idPrefix],
  );
  const reportTier = useCallback(
    (tier: TransclusionHeightTier) => previews.reportTier(blockId, tier),
    [previews, blockId],
  );
  if (items.length === 0) return null;
  return (
    <FocusArea place="controls" style={STACK} testID={`${idPrefix}-stack-${blockId}`}>
      <TransclusionCollection
        {...shown}
        items={items}
        heightMode="fixed-tier"
        onHeightTierChange={reportTier}
        onItemFullLineCountChange={previews.reportLineCount}
        onItemMeasuredHeightChange={previews.reportExpandedHeight}
        onToggleExpandedItem={(reference) =>
          previews.cards.toggleExpandedReference(blockId, reference)
        }
        onOpenWordStudy={wordStudy.open}
        onOpenBible={
          edition.cardsOpenBible
            ? ({ reference }) => actions.handleOpenPassageInBible(reference)
            : undefined
        }
        onExitComplete={() => previews.completePreviewCollapse(blockId)}
        testID={`${idPrefix}-carousel-${blockId}`}
      />
    </FocusArea>
  );
});
