import { memo, type ReactNode } from "react";
import type { SharedValue } from "../../../../platform/motion/types";
import { useSafeAreaInsets } from "../../../../platform/system/safe-area";
import { Pressable } from "../../../../platform/view/pressable";
import { ScrollView } from "../../../../platform/view/scroll-view";
import type { Style } from "../../../../platform/view/types";
import { View } from "../../../../platform/view/view";
import { SelvaContentColumn } from "../../../../ui/common/content-column";
import {
  getNoteEditorScrollBottomPadding,
  NOTE_EDITOR_BODY_HORIZONTAL_PADDING,
  NOTE_EDITOR_BODY_TOP_PADDING,
  NOTE_EDITOR_DOCUMENT_MAX_WIDTH,
} from "../../shared/model/layout";
import { NotePaperScrollingDots, useNotePaper } from "../../shared/paper/note-paper";
import { RescueBanner } from "../../shared/rescue/banner";
import { useEditorScreenController, useEditorScreenViewport } from "../controller/hooks";
import { LiveTopMatter, type LiveTopMatterProps } from "./live-top-matter";
import { NoteBody } from "./note-body";
import { useEditorPage } from "./use-editor-page";

interface EditorDocumentCanvasProps extends LiveTopMatterProps {
  /** For the dots under the header, which move with the page. */
  readonly scrollY: SharedValue<number>;
  readonly alignment: "center" | "leading";
}

const FILL: Style = { flex: 1 };
const CONTENT: Style = {
  flexGrow: 1,
  paddingInline: NOTE_EDITOR_BODY_HORIZONTAL_PADDING,
  paddingTop: NOTE_EDITOR_BODY_TOP_PADDING,
};
const GROW: Style = { flexGrow: 1 };
const TRAILING_PAD: Style = { flexGrow: 1, minHeight: 200, cursor: "text" };
const KEYBOARD_CLEARANCE = 12;

/** The scrolling page of a note. */
export const EditorDocumentCanvas = memo((props: EditorDocumentCanvasProps): ReactNode => {
  const { alignment, scrollY, ...topMatter } = props;
  const paper = useNotePaper();
  const { viewport, rescue, actions } = useEditorScreenController();
  const page = useEditorPage(viewport);
  return (
    <ScrollView
      scrollRef={page.scroller}
      style={FILL}
      contentContainerStyle={CONTENT}
      keyboardShouldPersistTaps="always"
      showsScrollIndicator={false}
      onLayout={({ height }) => viewport.measure("viewportHeight", height)}
      onScroll={({ y }) => {
        scrollY.set(y);
        viewport.scrolled(y);
      }}
      onScrollBeginDrag={viewport.beginDrag}
      testID="note-editor-scroll"
    >
      <NotePaperScrollingDots {...paper} />
      <SelvaContentColumn
        maxWidth={NOTE_EDITOR_DOCUMENT_MAX_WIDTH}
        alignment={alignment}
        style={GROW}
        contentStyle={GROW}
      >
        <LiveTopMatter {...topMatter} />
        <RescueBanner restorer={rescue} />
        <View viewRef={page.body}>
          <NoteBody />
        </View>
        <Pressable
          role="button"
          accessibilityLabel="Focus note body"
          tabIndex={-1}
          style={TRAILING_PAD}
          onPress={actions.handleFocusEnd}
          testID="note-editor-trailing-focus"
        />
      </SelvaContentColumn>
      <RoomBelow />
    </ScrollView>
  );
});

/** Lets the last line scroll clear of the composer and the keyboard. */
function RoomBelow(): ReactNode {
  const { composerBottomInset, keyboardOcclusion } = useEditorScreenViewport();
  const marginBottom = getNoteEditorScrollBottomPadding(
    useSafeAreaInsets().bottom,
    composerBottomInset,
  );
  const height = keyboardOcclusion > 0 ? keyboardOcclusion + KEYBOARD_CLEARANCE : 0;
  return (
    <View
      style={{ height, marginBottom }}
      pointerEvents="none"
      testID="note-editor-keyboard-scroll-space"
    />
  );
}
