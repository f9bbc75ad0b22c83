import type { ReactNode } from "react";
import { tokenizeNoteContent } from "../../../src/core/note-text/mentions";
import { NoteInlineContent } from "../../../src/notes/editor/classic/inline-content";
import { View } from "../../../src/platform/view/view";
import { useEvents } from "./events";

const TOKENS = tokenizeNoteContent("a 🙏z @Gen 1:1");

export function InlineContentScreen(): ReactNode {
  const [events, add] = useEvents();
  return (
    <View role="main" style={{ padding: 12 }}>
      <NoteInlineContent
        testID="run"
        tokens={TOKENS}
        textStyle={{ fontSize: 30 }}
        preserveRawReferenceText
        hideReferenceTrigger
        referenceTestIDPrefix="link-"
        onPressInContent={() => add("in")}
        onPressContent={() => add("beside")}
        onPressTextOffset={(offset) => add(String(offset))}
        onPressReference={add}
      />
      {events}
    </View>
  );
}
