import type { ReactNode } from "react";
import { Text } from "../../../../platform/view/text";
import type { Style } from "../../../../platform/view/types";
import { View } from "../../../../platform/view/view";
import { RailFaceGroup } from "../../../../ui/paper/rail-face";
import { paper } from "../../../../ui/theme/theme";
import type { ComposerFormatting } from "../model/inputs";
import { AmberDot, Divider, FACE_ROW, FormatToggle } from "./controls";

const HEAD: Style = {
  fontSize: 11,
  fontWeight: 700,
  letterSpacing: 1.1,
  textTransform: "uppercase",
};

export function EditorComposerFormatFace(props: { formatting: ComposerFormatting }): ReactNode {
  const { colors } = paper;
  return (
    <View style={FACE_ROW} testID="note-editor-format-face">
      <RailFaceGroup style={{ gap: 8 }}>
        <FormatToggle formatting={props.formatting} place="row" />
        <Divider />
      </RailFaceGroup>
      <RailFaceGroup index={1} style={{ gap: 7 }}>
        <AmberDot />
        <Text style={[HEAD, { color: colors.inkSoft }]}>Format</Text>
      </RailFaceGroup>
    </View>
  );
}
