import { Fragment, type ReactNode, type Ref, useId } from "react";
import type { ViewHandle } from "../../../../platform/view/types";
import { View } from "../../../../platform/view/view";
import { getNumberedListDisplayIndices } from "../../../model/text/prefixes";
import { useClassicState } from "../controller/hooks";
import { getInterBlockSpacing } from "../model/row-layout";
import { BlockCards } from "./cards";
import { BlockField } from "./field";
import { BLOCK_GRID } from "./places";
import { BlockRow } from "./row";

/** A note's blocks, one of them as a field. A key draws only that one again. */
export function NoteBlockList({ fieldRef }: { readonly fieldRef: Ref<ViewHandle> }): ReactNode {
  const fieldId = useId();
  const { blocks, activeId } = useClassicState(({ body }) => ({
    blocks: body.getBlocks(),
    activeId: body.getPlace().block?.id,
  }));
  const numbers = getNumberedListDisplayIndices(blocks);
  return (
    <View style={BLOCK_GRID}>
      {blocks.map((block, index) => (
        <Fragment key={block.id}>
          <BlockRow
            block={block}
            number={numbers.get(block.id) ?? 1}
            fieldId={block.id === activeId ? fieldId : undefined}
          />
          <BlockCards blockId={block.id} gap={getInterBlockSpacing(block, blocks[index + 1])} />
        </Fragment>
      ))}
      <BlockField id={fieldId} viewRef={fieldRef} />
    </View>
  );
}
