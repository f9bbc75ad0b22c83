import type { ReactNode } from "react";
import { Icon } from "../../../../platform/view/icon";
import { Text } from "../../../../platform/view/text";
import type { StyleInput } from "../../../../platform/view/types";
import { View } from "../../../../platform/view/view";
import { createPaperStyles } from "../../../../ui/theme/paper-styles";
import type { ComposerFormatting, ComposerSelection } from "../model/inputs";
import { WashButton } from "../wash-button";
import { getFormatSegments, type Segment } from "./segments";

export interface NoteEditorFormatPanelProps {
  readonly formatting: ComposerFormatting;
  readonly selection: ComposerSelection;
}

const CENTRED = { alignItems: "center", justifyContent: "center" } as const;

const styles = createPaperStyles(({ colors }) => ({
  panel: {
    flexGrow: 1,
    justifyContent: "space-between",
    gap: 6,
    paddingInline: 16,
    paddingTop: 14,
    paddingBottom: 12,
  },
  pair: { flexDirection: "row", gap: 10 },
  half: { flex: 1 },
  group: {
    flexDirection: "row",
    height: 46,
    overflow: "clip",
    borderRadius: 13,
    border: `1px solid ${colors.sheetEdge}`,
  },
  segment: { ...CENTRED, flex: 1, color: colors.inkSoft, fontWeight: 600 },
  divided: { borderLeft: `1px solid ${colors.sheetEdge}` },
  active: { backgroundColor: colors.amberInk, color: colors.onAmber, fontWeight: 700 },
  disabled: { color: colors.inkGhost },
  word: { fontSize: 14, letterSpacing: 0.2 },
  remove: { ...CENTRED, height: 44, borderRadius: 12 },
  removeLabel: { color: colors.rust, fontSize: 13, fontWeight: 600, letterSpacing: 0.3 },
}));

export function NoteEditorFormatPanel(props: NoteEditorFormatPanelProps): ReactNode {
  const { formatting, selection } = props;
  const { shape, list, inline, indent, clipboard } = getFormatSegments(formatting, selection);
  return (
    <View style={styles.panel} accessibilityLabel="Format" testID="note-editor-format-panel">
      <SegmentedGroup segments={shape} />
      <SegmentedGroup segments={list} />
      <View style={styles.pair}>
        <SegmentedGroup segments={inline} style={styles.half} />
        <SegmentedGroup segments={indent} style={styles.half} />
      </View>
      <SegmentedGroup segments={clipboard} />
      <WashButton
        style={styles.remove}
        onPress={formatting.onDeleteBlock}
        testID="note-editor-delete-block-trigger"
      >
        <Text style={styles.removeLabel}>Delete block</Text>
      </WashButton>
    </View>
  );
}

function SegmentedGroup(props: { segments: readonly Segment[]; style?: StyleInput }): ReactNode {
  return (
    <View style={[styles.group, props.style]}>
      {props.segments.map(({ key, label, glyph, active, disabled, onPress }, index) => (
        <WashButton
          key={key}
          style={[
            styles.segment,
            index > 0 && styles.divided,
            active && styles.active,
            disabled && styles.disabled,
          ]}
          pressedStyle={active ? styles.active : null}
          selected={active}
          disabled={disabled}
          accessibilityLabel={label}
          onPress={onPress}
          testID={`note-editor-format-${key}`}
        >
          {typeof glyph === "string" ? (
            <Text style={styles.word}>{glyph}</Text>
          ) : (
            <Icon glyph={glyph} size={19} strokeWidth={2.1} />
          )}
        </WashButton>
      ))}
    </View>
  );
}
