import { createContext } from "react";
import { formatChapterRef } from "../../../../core/books";
import { parseReference } from "../../../../core/references";
import type { ReferenceEntryPhase } from "../../../../platform/note-text-view/types";
import type { NoteReferenceState } from "../../references/model/entry-state";
import { useControllerOf, usePicked } from "../../shared/controller-hooks";
import {
  getMaterialBlocks,
  getNoteOutline,
  getNoteReferences,
} from "../../shared/model/note-facts";
import type { EditorController } from "./controller";

export const EditorControllerContext = createContext<EditorController | null>(null);

export function useEditorScreenController(): EditorController {
  return useControllerOf(EditorControllerContext);
}

export function useEditorState<Picked>(pick: (editor: EditorController) => Picked): Picked {
  return usePicked(useEditorScreenController(), pick);
}

export function useEditorScreenFoundation() {
  return useEditorState(({ body, surface }) => ({
    blocks: body.getBlocks(),
    selection: body.getPlace().selection,
    keyboardSuppressed: surface.isOpen("format"),
  }));
}

export function useEditorScreenReference() {
  return useEditorState(({ references }) => {
    const entry = references.entry.state$.getState();
    const referenceEntryActive = references.isEntering();
    return {
      editableReferenceTarget: references.getEditableTarget(),
      referenceEntryActive,
      referenceEntryPhase: referenceEntryActive ? getEntryPhase(entry) : "inactive",
      hasPrimarySubmitAction: entry.primaryComposerSuggestion !== null,
    };
  });
}

export function useEditorScreenPreviewLayout() {
  return useEditorState(({ previews }) => previews.getGaps());
}

export function useEditorScreenViewport() {
  return useEditorState(({ viewport, toolbar }) => ({
    composerBottomInset: toolbar.getComposerBottomInset(),
    keyboardOcclusion: viewport.state$.getState().keyboardOcclusion,
  }));
}

export function useEditorScreenToolbar() {
  return useEditorState(({ toolbar }) => ({
    toolbarMorph: toolbar.getMorph(),
    ...toolbar.getSelectionFacts(),
  }));
}

/** What the dock shows of the note. */
export function useEditorScreenTelemetryConsult() {
  return useEditorState(({ body, surface }) => {
    const blocks = body.getBlocks();
    const { linked, detected } = getNoteReferences(blocks);
    const open = surface.state$.getState();
    const passage = parseReference(surface.getPassage()?.reference ?? "");
    return {
      activeTab: open.kind === "consult" ? open.tab : null,
      outlineCount: getNoteOutline(blocks).length,
      referenceCount: linked.length + detected.length,
      materialCount: getMaterialBlocks(blocks).length,
      paneTitle: passage ? formatChapterRef(passage) : "",
    };
  });
}

function getEntryPhase(entry: NoteReferenceState): ReferenceEntryPhase {
  if (entry.primaryComposerSuggestion) return "ready";
  return entry.referenceResolutionPhase === "loading" ? "loading" : "empty";
}
