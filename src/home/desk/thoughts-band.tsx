import { PenLine, Plus } from "lucide-react";
import type { ReactNode } from "react";
import { createPreference } from "../../core/state/create-preference";
import { lowerRaisedKeyboard, raiseKeyboardForNote } from "../../platform/keyboard/raise-keyboard";
import { router } from "../../platform/router/router";
import { afterDelay } from "../../platform/system/schedule";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { View } from "../../platform/view/view";
import { getNoteHref } from "../../storage/links/app-links";
import { alertFailure } from "../../ui/common/alert-failure";
import { createLateModule, useLateModule } from "../../ui/common/late-module";
import { deskInk } from "../../ui/theme/desk-ink";
import type { HomeDeskViewData } from "../model/desk-data";
import { DeskBand } from "./band";
import { deskStyles as styles } from "./styles";

const railModule = createLateModule(() => import("./thoughts-rail"));

/** Of the thoughts as they last stood: what lies below them waits at its place. */
const thoughtsHeight$ = createPreference({
  key: "selvandrine:home-thoughts-height",
  parse: (stored) => Number.parseInt(stored, 10) || null,
  fallback: 62,
  onWriteFailure() {},
});

/** Its header is there at once; whether there are thoughts it says only when it knows. */
export function ThoughtsBand({ thoughts }: Pick<HomeDeskViewData, "thoughts">): ReactNode {
  const late = useLateModule(railModule, thoughts !== "unread");
  const onCreateNote = () => void createNote();
  return (
    <DeskBand
      label="Your thoughts"
      ink={deskInk.sage}
      icon={<Icon glyph={PenLine} size={13} color={deskInk.sage} />}
      action={
        <Pressable
          accessibilityLabel="Create new note"
          hitSlop={8}
          onPress={onCreateNote}
          style={({ pressed }) => [styles.newNoteButton, pressed && styles.pressed]}
        >
          <Icon glyph={Plus} size={15} color={deskInk.sage} />
        </Pressable>
      }
    >
      {late && thoughts !== "unread" ? (
        <View
          style={styles.band}
          onLayout={({ height }) => thoughtsHeight$.set(Math.round(height))}
        >
          <late.ThoughtsRail thoughts={thoughts} onCreateNote={onCreateNote} />
        </View>
      ) : (
        <View style={{ height: thoughtsHeight$.getState() }} />
      )}
    </DeskBand>
  );
}

/** Longer than the note needs to cover the button. */
const SECOND_TAP_MS = 800;
let isCreating = false;

async function createNote(): Promise<void> {
  if (isCreating) return;
  isCreating = true;
  raiseKeyboardForNote();
  try {
    const { createLocalNote } = await import("../../storage/notes/note-writes");
    const note = await createLocalNote();
    router.push(`${getNoteHref(note.id)}?openAt=end`);
  } catch (error) {
    lowerRaisedKeyboard();
    alertFailure("Could not create note")(error);
  }
  afterDelay(SECOND_TAP_MS, () => {
    isCreating = false;
  });
}
