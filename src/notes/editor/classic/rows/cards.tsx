import { memo, type ReactNode, useMemo } from "react";
import { useStore } from "zustand";
import { ownValue } from "../../../../core/fields";
import type { Style } from "../../../../platform/view/types";
import { View } from "../../../../platform/view/view";
import { useAdaptiveLayout } from "../../../../ui/theme/adaptive-layout";
import { TransclusionCollection } from "../../../../ui/verse-cards/collection";
import { toVerseCard } from "../../references/model/verse-card";
import { useClassicController } from "../controller/hooks";
import { IN_BLOCK_COLUMN } from "./places";

interface BlockCardsProps {
  readonly blockId: string;
  /** Before the next block. */
  readonly gap: number;
}

const SHELL: Style = { paddingTop: 12, paddingBottom: 4, paddingInline: 8 };

/** The space below a block, with the verses that have been opened from it. */
export const BlockCards = memo(({ blockId, gap }: BlockCardsProps): ReactNode => {
  const { state$ } = useClassicController().cards;
  const hasCards = useStore(state$, ({ openReferencesByBlock }) =>
    Boolean(ownValue(openReferencesByBlock, blockId)?.length),
  );
  return (
    <View style={[IN_BLOCK_COLUMN, { paddingBottom: gap }]}>
      {hasCards && <OpenedVerses blockId={blockId} />}
    </View>
  );
});

function OpenedVerses({ blockId }: { readonly blockId: string }): ReactNode {
  const { cards, moves } = useClassicController();
  const { isRegular, hasPersistentDetail } = useAdaptiveLayout();
  const { openReferencesByBlock, expandedReferenceByBlock, passageCache } = useStore(cards.state$);
  const entries = ownValue(openReferencesByBlock, blockId);
  const items = useMemo(
    () => entries?.map((entry) => toVerseCard(entry, passageCache, "note-editor-card")) ?? [],
    [entries, passageCache],
  );
  const openPassage = (reference: string) => void moves.openPassage(blockId, reference);
  return (
    <View style={SHELL}>
      <TransclusionCollection
        items={items}
        density={isRegular ? "regular" : "compact"}
        interactionMode={hasPersistentDetail ? "open-detail" : "toggle-inline"}
        expandedId={ownValue(expandedReferenceByBlock, blockId)}
        onOpenItem={openPassage}
        onToggleExpandedItem={(reference) => cards.toggleExpandedReference(blockId, reference)}
        onOpenBible={({ reference }) => openPassage(reference)}
        testID={`note-editor-transclusion-${blockId}`}
      />
    </View>
  );
}
