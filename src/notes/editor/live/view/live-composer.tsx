import { type ReactNode, type RefObject, useMemo } from "react";
import type { ViewHandle } from "../../../../platform/view/types";
import { chooseTranslation } from "../../../../ui/common/choose-translation";
import { EditorComposer } from "../../composer/composer";
import type {
  ComposerDiscover,
  ComposerPreviewed,
  ComposerProperty,
  ComposerReferenceEntry,
} from "../../composer/model/inputs";
import { toRequestedTranslation } from "../../references/model/passage-cache";
import { BottomStage } from "../../shared/frame/bottom-stage";
import { useComposerSpace } from "../../shared/frame/use-composer-space";
import {
  buildPickupSuggestions,
  getNoteReferences,
  getRecentReferences,
} from "../../shared/model/note-facts";
import {
  useEditorScreenController,
  useEditorScreenToolbar,
  useEditorState,
} from "../controller/hooks";
import { FocusArea } from "./focus-area";

export function LiveComposer({ viewRef }: { viewRef: RefObject<ViewHandle | null> }): ReactNode {
  const { viewport } = useEditorScreenController();
  const isVisible = useEditorState(({ toolbar }) => toolbar.isComposerVisible());
  const draw = (width: number) => (
    <FocusArea place="controls" viewRef={viewRef} pointerEvents="box-none">
      <ShownComposer width={width} />
    </FocusArea>
  );
  return <BottomStage onKeyboard={viewport.keyboardMoved}>{isVisible ? draw : null}</BottomStage>;
}

function ShownComposer({ width }: { readonly width: number }): ReactNode {
  const { actions, viewport } = useEditorScreenController();
  const { toolbarMorph, selectionHasText, nextParagraphMode, ...style } = useEditorScreenToolbar();
  const { canUndo, canRedo } = toolbarMorph.context;
  return (
    <EditorComposer
      space={useComposerSpace(viewport, width)}
      toolbarMorph={toolbarMorph}
      formatting={{
        ...style,
        showFormatMenu: useEditorState(({ surface }) => surface.isOpen("format")),
        onToggleFormatMenu: actions.handleToggleFormatMenu,
        onChangeBlockType: actions.applyBlockType,
        onToggleBold: actions.toggleBold,
        onToggleItalic: actions.toggleItalic,
        onToggleHighlight: actions.toggleHighlight,
        onToggleList: actions.handleToggleListType,
        onIndent: actions.handleIndentDelta,
        onDeleteBlock: actions.handleRemoveBlock,
        onInsertSlashTrigger: actions.insertSlashTrigger,
      }}
      history={{ canUndo, canRedo, onUndo: actions.handleUndo, onRedo: actions.handleRedo }}
      selection={{
        selectionHasText,
        canAddParagraphSelection: nextParagraphMode !== null,
        paragraphSelectionLabel:
          nextParagraphMode === "add-next" ? "Add next paragraph" : "Select this paragraph",
        onCopySelection: actions.handleCopySelection,
        onCutSelection: () => void actions.handleCutSelection(),
        onAddParagraphSelection: actions.handleAddParagraphSelection,
        onSelectAll: actions.handleSelectAll,
      }}
      reference={useReferenceEntry()}
      previewed={usePreviewed()}
      property={useProperty()}
      discover={useDiscover()}
      onBottomSurfaceLayout={(height) => viewport.measure("composerHeight", height)}
      onDone={actions.handleDone}
    />
  );
}

function useReferenceEntry(): ComposerReferenceEntry {
  const { references, focus } = useEditorScreenController();
  const { entry } = references;
  const { state, linked, lastReading } = useEditorState(({ body }) => {
    const now = entry.state$.getState();
    // Only the book stage shows them, and plain typing must not look for them.
    const isAtBooks = now.referencePopup.surface === "book";
    return {
      state: now,
      linked: isAtBooks ? getNoteReferences(body.getBlocks()).linked : null,
      lastReading: references.state$.getState().lastReading,
    };
  });
  const offered = useMemo(
    () => ({
      recentReferences: getRecentReferences(linked ?? []),
      pickupSuggestions: buildPickupSuggestions(linked?.[0], lastReading, Date.now()),
    }),
    [linked, lastReading],
  );
  return {
    ...offered,
    state,
    onInsertMentionTrigger: entry.insertMentionTrigger,
    onApplySuggestion: references.applySuggestion,
    onExpandSuggestion: entry.expandSuggestion,
    onSelectReferenceEntryPart: references.selectReferenceEntryPart,
    onSeedReference: references.seedReference,
    onStartVerseRange: (start) => entry.sendReferencePopupEvent({ type: "RANGE_OPEN", ...start }),
    onInsertReference: references.insertReference,
    onApplyExpandedVerseSelection: references.applyExpandedVerseSelection,
    onCollapseExpandedVerseSelection: entry.closeExpandedVerseSelection,
    onSelectTranslation: chooseTranslation,
    onReferencePopupEvent: entry.sendReferencePopupEvent,
    onFocusMentionInput: focus.focusActiveInput,
  };
}

function usePreviewed(): ComposerPreviewed | null {
  const { actions } = useEditorScreenController();
  const previewed = useEditorState(({ previews }) => previews.getPreviewed());
  if (!previewed) return null;
  return {
    reference: previewed.reference,
    translationId: toRequestedTranslation(previewed.translation),
    onSelectTranslation: actions.handleSelectPreviewedReferenceTranslation,
    onEdit: actions.handleEditPreviewedReference,
    onDelete: actions.handleDeletePreviewedReference,
    onClose: actions.handleClosePreviewedReference,
  };
}

function useProperty(): ComposerProperty | null {
  const { actions, properties } = useEditorScreenController();
  const entry = useEditorState(properties.getProjection);
  if (!entry) return null;
  return {
    entry,
    onSelectField: actions.handleSelectPropertyField,
    onSelectRow(row) {
      properties.selectRow(row);
      actions.handleDone();
    },
  };
}

function useDiscover(): ComposerDiscover {
  const { actions } = useEditorScreenController();
  return {
    initialQuery: useEditorState(({ surface }) => {
      const open = surface.state$.getState();
      return open.kind === "discover" ? open.initialQuery : null;
    }),
    onOpen: actions.handleOpenDiscoverSearch,
    onDismiss: actions.handleCloseDiscoverSearch,
    onOpenResult: ({ href, title }) => actions.handleOpenDiscoverResult(href, title),
  };
}
