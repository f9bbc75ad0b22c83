import type { ReactNode } from "react";
import { Text } from "../../../../platform/view/text";
import type { Style } from "../../../../platform/view/types";
import { View } from "../../../../platform/view/view";
import { SheetMasthead } from "../../../../ui/paper/sheet-masthead";
import type { PreviewStage } from "../model/reference-stage";
import { useComposerPaper } from "../paper-context";
import { TrayList, TrayStatus } from "./list";

interface VersePreviewProps {
  readonly stage: PreviewStage;
  readonly isLoading: boolean;
  readonly maxHeight: number;
}

const PASSAGE: Style = { fontSize: 18, lineHeight: 29, paddingInline: 16, paddingBlock: 12 };

export function VersePreview({ stage, isLoading, maxHeight }: VersePreviewProps): ReactNode {
  const paper = useComposerPaper();
  return (
    <View testID="note-editor-reference-verse-preview">
      <SheetMasthead
        paper={paper}
        title={stage.reference}
        titleTestID="note-editor-reference-verse-preview-reference"
      />
      <TrayList maxHeight={maxHeight}>
        {isLoading && !stage.text ? (
          <TrayStatus>Loading passage…</TrayStatus>
        ) : (
          <Text
            style={[PASSAGE, { color: paper.colors.ink, fontFamily: paper.fonts.reading }]}
            testID="note-editor-reference-verse-preview-text"
          >
            {stage.text || "Passage unavailable."}
          </Text>
        )}
      </TrayList>
    </View>
  );
}
