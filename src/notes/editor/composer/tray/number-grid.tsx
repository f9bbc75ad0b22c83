import type { ReactNode } from "react";
import { solidDot } from "../../../../platform/view/dot";
import { HAIRLINE_WIDTH } from "../../../../platform/view/hairline";
import { Text } from "../../../../platform/view/text";
import { View } from "../../../../platform/view/view";
import { PaperSettle } from "../../../../ui/paper/paper-settle";
import { SheetMasthead } from "../../../../ui/paper/sheet-masthead";
import { createPaperStyles } from "../../../../ui/theme/paper-styles";
import type { ReferenceEntryPart } from "../../references/model/controller";
import type { ReferencePopupProjection } from "../../references/model/popup-types";
import type { GridStage } from "../model/reference-stage";
import { WashButton } from "../wash-button";
import { TrayList, TrayStatus } from "./list";

interface NumberGridProps {
  readonly stage: GridStage;
  readonly popup: ReferencePopupProjection;
  readonly maxHeight: number;
  readonly onChoose: (part: ReferenceEntryPart) => void;
}

const styles = createPaperStyles(({ colors }) => ({
  grid: { flexDirection: "row", flexWrap: "wrap", paddingInline: 9, paddingBlock: 6 },
  place: { width: "25%", padding: 3 },
  cell: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    height: 52,
    borderRadius: 12,
    border: `${HAIRLINE_WIDTH}px solid transparent`,
  },
  chosen: { backgroundColor: colors.linen2, borderColor: colors.sheetEdge },
  dot: solidDot(6, colors.amber),
  number: {
    color: colors.ink,
    fontSize: 16,
    fontWeight: 600,
    fontVariantNumeric: "lining-nums tabular-nums",
  },
}));

/** The chapters of a book, or the verses of a chapter. */
export function NumberGrid({ stage, popup, maxHeight, onChoose }: NumberGridProps): ReactNode {
  const { kind, book, chapter, count, numbers, selected } = stage;
  const isChapters = kind === "chapter";
  return (
    <>
      <SheetMasthead
        title={isChapters ? book : `${book} ${chapter}`}
        meta={count > 0 ? `${count} ${kind}${count === 1 ? "" : "s"}` : undefined}
      />
      <TrayList
        maxHeight={maxHeight}
        contentContainerStyle={styles.grid}
        testID={`note-editor-reference-${kind}-grid`}
      >
        {numbers.length === 0 && (
          <TrayStatus testID={`note-editor-reference-${kind}-status`}>
            {popup.state === "verse.error"
              ? popup.verseCountError || "Could not load the verse list."
              : "Loading verses…"}
          </TrayStatus>
        )}
        {numbers.map((number, index) => (
          <PaperSettle key={number} index={index} style={styles.place}>
            <WashButton
              style={[styles.cell, number === selected && styles.chosen]}
              accessibilityLabel={`${isChapters ? "Chapter" : "Verse"} ${number}`}
              selected={number === selected}
              onPress={() =>
                onChoose(isChapters ? { book, chapter: number } : { book, chapter, verse: number })
              }
              testID={`note-editor-reference-${kind}-cell-${number}`}
            >
              {number === selected && <View style={styles.dot} />}
              <Text style={styles.number}>{number}</Text>
            </WashButton>
          </PaperSettle>
        ))}
      </TrayList>
    </>
  );
}
