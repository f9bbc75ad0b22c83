import type { ReactNode } from "react";
import { Text } from "../../../../platform/view/text";
import type { Style } from "../../../../platform/view/types";
import { View } from "../../../../platform/view/view";
import { SheetMasthead } from "../../../../ui/paper/sheet-masthead";
import { paper } from "../../../../ui/theme/theme";
import type { PreviewStage } from "../model/reference-stage";
import { TrayList, TrayStatus } from "./list";

interface VersePreviewProps {
  readonly stage: PreviewStage;
  readonly isLoading: boolean;
  readonly maxHeight: number;
}

const PASSAGE: Style = { fontSize: 18, lineHeight: 29, paddingInline: 16, paddingBlock: 12 };

export function VersePreview({ stage, isLoading, maxHeight }: VersePreviewProps): ReactNode {
  return (
    <View testID="note-editor-reference-verse-preview">
      <SheetMasthead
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
