import { BookmarkMinus, ChevronDown, ChevronsUpDown } from "lucide-react";
import type { ReactNode } from "react";
import { AccessibilityActions } from "../../../platform/view/accessibility-actions";
import { Icon } from "../../../platform/view/icon";
import { Pressable } from "../../../platform/view/pressable";
import { Text } from "../../../platform/view/text";
import type { PressableProps, Style } from "../../../platform/view/types";
import { View } from "../../../platform/view/view";
import { WorkspaceShelfImportIcon } from "../import-icon";
import type { DeskPinnedNotePayload } from "../model/desk-slots";
import {
  CHANGE_NOTE_LABEL,
  getOpenNoteLabel,
  getPutAwayLabel,
  listPinnedNoteActions,
} from "../model/note-actions";
import { slotStyles as styles } from "./slot-styles";

interface PinnedNoteHeadProps {
  readonly note: DeskPinnedNotePayload;
  readonly open: boolean;
  readonly onRaise: () => void;
  readonly onCollapse: () => void;
  readonly onChange: () => void;
}

const TITLE_BUTTON: Style = { padding: "0 6px" };

export function PinnedNoteHead(props: PinnedNoteHeadProps): ReactNode {
  const { note, open, onRaise, onCollapse, onChange } = props;
  const { title, insertion, onInsert, onUnpin } = note;
  const actions = listPinnedNoteActions({
    title,
    insertLabel: insertion?.label,
    onOpen: onRaise,
    onInsert,
    onChange,
    onPutAway: onUnpin,
  });
  return (
    <View style={[styles.head, open && styles.ruled]}>
      <SlotAction
        testID="desk-note-slot-unpin"
        accessibilityLabel={getPutAwayLabel(title)}
        onPress={onUnpin}
      >
        <Icon glyph={BookmarkMinus} size={18} />
      </SlotAction>
      <Pressable
        testID="desk-note-slot-title"
        accessibilityLabel={open ? `${title}, open` : getOpenNoteLabel(title)}
        accessibilityHint={open ? undefined : "Opens the note in the margin."}
        expanded={open}
        hitSlop={{ top: 8, bottom: 8 }}
        style={[styles.copy, TITLE_BUTTON]}
        onPress={() => open || onRaise()}
      >
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </Pressable>
      <AccessibilityActions {...actions} />
      {insertion && (
        <SlotAction
          testID="desk-note-slot-insert"
          accessibilityLabel={insertion.label}
          accessibilityHint={insertion.hint}
          onPress={onInsert}
        >
          <WorkspaceShelfImportIcon />
        </SlotAction>
      )}
      <SlotAction
        testID="desk-note-slot-switcher"
        accessibilityLabel={CHANGE_NOTE_LABEL}
        onPress={onChange}
      >
        <Icon glyph={ChevronsUpDown} size={18} />
      </SlotAction>
      {open && (
        <SlotAction
          testID="desk-note-slot-collapse"
          accessibilityLabel="Put the note back to its bar"
          onPress={onCollapse}
        >
          <Icon glyph={ChevronDown} size={18} />
        </SlotAction>
      )}
    </View>
  );
}

function SlotAction(props: Omit<PressableProps, "style">): ReactNode {
  return (
    <Pressable {...props} style={({ pressed }) => [styles.action, pressed && styles.pressed]} />
  );
}
