import { ChevronRight } from "lucide-react";
import type { ReactNode } from "react";
import { HAIRLINE_WIDTH } from "../../../../platform/view/hairline";
import { Icon } from "../../../../platform/view/icon";
import { SnapScroller } from "../../../../platform/view/snap-scroller";
import { View } from "../../../../platform/view/view";
import { createPaperStyles } from "../../../../ui/theme/paper-styles";
import type { ComposerFormatting, ComposerSelection } from "../model/inputs";
import {
  type ComposerToolbarAction,
  getMarkActions,
  getSelectionActions,
  getTypeActions,
} from "../toolbar-actions";
import { WashButton } from "../wash-button";
import { ActionButton, FormatToggle, PAGE_BUTTON } from "./controls";
import { SELECTION_PAGE, type ToolbarPaging } from "./use-paging";

interface PagedFaceProps {
  readonly actions: readonly ComposerToolbarAction[];
  readonly formatting: ComposerFormatting;
  readonly selection: ComposerSelection;
  readonly paging: ToolbarPaging;
}

const styles = createPaperStyles(({ colors }) => ({
  pager: { flex: 1 },
  page: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: 43,
    paddingInline: 8,
  },
  peek: { ...PAGE_BUTTON, opacity: 0.78, color: colors.inkSoft },
  peekDivider: {
    position: "absolute",
    left: -8,
    top: 10,
    height: 18,
    width: HAIRLINE_WIDTH,
    backgroundColor: colors.sheetEdge,
  },
}));

export function EditorComposerPagedWritingFace(props: PagedFaceProps): ReactNode {
  const { formatting, paging } = props;
  const { copy, cut, paragraph, all } = getSelectionActions(props.selection);
  const pinning = (action: ComposerToolbarAction) => ({
    ...action,
    onPress() {
      paging.pin();
      action.onPress();
    },
  });
  const peek = () => {
    paging.pin();
    paging.requestPage(SELECTION_PAGE, "selection-peek");
  };
  return (
    <SnapScroller
      {...paging.scroller}
      snap="page"
      sidewaysWheel
      keyboardShouldPersistTaps="always"
      style={styles.pager}
      testID="note-editor-toolbar-pages"
    >
      <View style={styles.page} testID="note-editor-toolbar-page-write">
        <FormatToggle formatting={formatting} place="page" />
        {buttons(props.actions)}
      </View>
      <View style={styles.page} testID="note-editor-toolbar-page-type">
        {buttons(getTypeActions(formatting))}
      </View>
      <View style={styles.page} testID="note-editor-toolbar-page-marks">
        {buttons(getMarkActions(formatting))}
        <WashButton
          style={styles.peek}
          accessibilityLabel="Next toolbar page"
          onPress={peek}
          testID="note-editor-selection-page-peek"
        >
          <View style={styles.peekDivider} />
          <Icon glyph={ChevronRight} size={18} />
        </WashButton>
      </View>
      <View style={styles.page} testID="note-editor-toolbar-page-selection">
        {buttons([copy, cut, pinning(paragraph), pinning(all)])}
        <View style={PAGE_BUTTON} testID="note-editor-toolbar-page-selection-spacer-0" />
        <View style={PAGE_BUTTON} testID="note-editor-toolbar-page-selection-spacer-1" />
      </View>
    </SnapScroller>
  );
}

function buttons(actions: readonly ComposerToolbarAction[]): ReactNode {
  return actions.map((action) => <ActionButton key={action.key} action={action} place="page" />);
}
