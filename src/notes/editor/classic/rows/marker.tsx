import { Square, SquareCheck } from "lucide-react";
import type { ReactNode } from "react";
import type { NoteBlock } from "../../../../contracts/note";
import { Icon } from "../../../../platform/view/icon";
import { Pressable } from "../../../../platform/view/pressable";
import { Text } from "../../../../platform/view/text";
import { createThemedStyles } from "../../../../ui/theme/live-styles";
import { colors } from "../../../../ui/theme/theme";
import { useClassicController } from "../controller/hooks";
import { BLOCK_MARKER_WIDTHS } from "../model/row-layout";

interface BlockMarkerProps {
  readonly block: NoteBlock;
  readonly number: number;
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  marker: { fontFamily: fonts.serif, fontSize: 17, lineHeight: 24, color: colors.textWarm },
  bullet: { width: BLOCK_MARKER_WIDTHS.bullet, textAlign: "center" },
  number: {
    width: BLOCK_MARKER_WIDTHS.numbered,
    textAlign: "right",
    whiteSpace: "nowrap",
    fontVariantNumeric: "lining-nums tabular-nums",
  },
  checkbox: {
    width: BLOCK_MARKER_WIDTHS.checkbox,
    height: 20,
    marginTop: 2,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
  },
  checked: { backgroundColor: colors.accentSurfaceMuted },
}));

export function BlockMarker({ block, number }: BlockMarkerProps): ReactNode {
  const { edits } = useClassicController();
  const { id, type, checked = false, content } = block;
  if (type === "bullet") return <Text style={[styles.marker, styles.bullet]}>•</Text>;
  if (type === "numbered") return <Text style={[styles.marker, styles.number]}>{number}.</Text>;
  if (type !== "checkbox") return null;
  return (
    <Pressable
      role="checkbox"
      checked={checked}
      accessibilityLabel={content.trim() || "To-do"}
      hitSlop={{ top: 8, bottom: 8, left: 8, right: 8 }}
      style={[styles.checkbox, checked && styles.checked]}
      onPress={() => edits.toggleCheckbox(id)}
    >
      {checked ? (
        <Icon glyph={SquareCheck} size={16} strokeWidth={2.2} color={colors.accent} />
      ) : (
        <Icon glyph={Square} size={16} strokeWidth={2} color={colors.textSubtle} />
      )}
    </Pressable>
  );
}
