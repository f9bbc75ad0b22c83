import { type ReactNode, useRef, useState } from "react";
import { ContextDetailCaptureSurface } from "../../capture/detail-surface";
import { readableReference } from "../../core/books";
import type { ReadingAnchor } from "../../core/references/reading-anchor";
import type { ModalSheetHandle } from "../../platform/sheet/types";
import type { Style } from "../../platform/view/types";
import { getBibleTextLabelSync } from "../../repositories/scripture/text-label";
import { createScrollReadingMode } from "../../ui/common/use-scroll-reading-mode";
import { SelvaSheetHost } from "../../ui/sheets/sheet-host";
import { mobileTheme } from "../../ui/theme/theme";
import { type WordByWordBodyProps, WordByWordSheetBody } from "./body";
import { describeSource } from "./model/labels";

interface WordByWordSheetProps extends WordByWordBodyProps {
  readonly visible: boolean;
  readonly reference: string;
  /** With it, a person can write about the study. */
  readonly captureAnchor?: ReadingAnchor | null | undefined;
  readonly onClose: () => void;
}

const SNAP_POINTS = ["62%", "92%"] as const;
const TOP: Style = { paddingTop: 0 };
const CLEAR_OF_RAIL: Style = { paddingBottom: 216 };

export function WordByWordSheet(props: WordByWordSheetProps): ReactNode {
  const { visible, reference, captureAnchor: anchor, onClose, ...body } = props;
  const sheet = useRef<ModalSheetHandle>(null);
  const [readingMode] = useState(createScrollReadingMode);
  const { color } = mobileTheme;
  const { language, manuscript } = describeSource(body.verses);
  const translation = getBibleTextLabelSync(body.englishColumn?.translation);
  const texts = `${manuscript} · English: ${translation}`;
  return (
    <>
      <SelvaSheetHost
        visible={visible}
        modalRef={sheet}
        defaultSnapPoints={SNAP_POINTS}
        keyboardBehavior="fillParent"
        onDismiss={onClose}
        routes={[
          {
            key: "word-by-word",
            testID: "word-by-word-sheet",
            header: {
              headerVariant: "masthead",
              mastheadTitleSize: "compact",
              title: readableReference(reference),
              subtitle: `Word by word · ${texts}`,
              closeTestID: "word-by-word-close",
            },
            onScroll: readingMode.onScroll,
            onScrollBeginDrag: readingMode.onScrollBeginDrag,
            onScrollEndDrag: readingMode.onScrollEndDrag,
            onMomentumScrollEnd: readingMode.onMomentumScrollEnd,
            contentContainerStyle: [TOP, anchor && CLEAR_OF_RAIL],
            children: <WordByWordSheetBody {...body} />,
          },
        ]}
      />
      {anchor && (
        <ContextDetailCaptureSurface
          portalId="word-by-word-capture-rail"
          testIDPrefix="word-by-word"
          visible={visible}
          sourceType="scripture"
          sourceId={`interlinear:${anchor.reference}`}
          referenceLabel={anchor.reference}
          quoteText={anchor.excerpt ?? body.verses.map(({ text }) => text).join(" ")}
          scriptureRef={anchor.reference}
          scriptureAnchor={anchor}
          sourceContext={{
            kind: "resource",
            label: "Word by word",
            title: `${language} · ${texts}`,
            reference: anchor.reference,
            sourceType: "scripture",
          }}
          labels={["scripture", "interlinear", language.toLowerCase()]}
          contextText={`Word by word · ${manuscript} · ${translation}`}
          contextNoun="word-by-word study"
          annotationPlaceholder="Mark this word-by-word study…"
          backdropColor={color.sheet}
          readingMode={readingMode}
          onRequestExpanded={() => sheet.current?.expand()}
        />
      )}
    </>
  );
}
