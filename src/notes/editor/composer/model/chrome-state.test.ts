import { describe, expect, it } from "vitest";
import { type NoteEditorChromeEvent, transitionNoteEditorChromeMachine } from "./chrome-events";
import {
  DEFAULT_NOTE_EDITOR_CHROME_MACHINE_CONTEXT as INITIAL,
  type NoteEditorChromeContext,
  resolveNoteEditorChromeState,
} from "./chrome-state";
import { resolveAdaptiveSelectionToolbarActions } from "./selection-actions";
import { projectNoteEditorToolbarMorph, resolveNoteEditorToolbarMorph } from "./toolbar-morph";

const visible = { ...INITIAL, composerVisible: true };
const structure = (fields: Partial<NoteEditorChromeContext["structure"]>) => ({
  structure: { ...INITIAL.structure, ...fields },
});

describe("the composer's face", () => {
  it.each<[Partial<NoteEditorChromeContext>, string, number | null]>([
    [{}, "writing-prose", 0],
    [{ topMatterEditing: true, discoverActive: true }, "inactive", null],
    [structure({ activeBlockIsEmpty: true, caretAtBlockStart: true }), "structure-empty-block", 0],
    [structure({ activeBlockType: "heading1", slashCommandActive: true }), "structure-command", 1],
    [{ referenceEntryPhase: "active", selectionKind: "textSelection" }, "reference-entry", null],
    [
      { referenceEntryPhase: "active", referenceResolutionPhase: "loading" },
      "reference-loading",
      null,
    ],
    [{ referenceEntryPhase: "rangeSelecting" }, "reference-range-selection", null],
    [
      { selectionKind: "multiBlockSelection", selectionContainsReferences: true },
      "selection-mixed",
      null,
    ],
  ])("for %j is %s", (fields, suffix, page) => {
    expect(resolveNoteEditorToolbarMorph({ ...visible, ...fields })).toMatchObject({
      testID: `note-editor-composer-morph-${suffix}`,
      preferredToolbarPageIndex: page,
    });
  });

  it("offers formatting only while writing, and fills in a missing context", () => {
    expect(
      projectNoteEditorToolbarMorph("selection.text", { keyboardVisible: true }),
    ).toMatchObject({
      showBlockFormatControls: true,
      context: { keyboardPhase: "visible", canUndo: false, priority: 40 },
    });
    expect(projectNoteEditorToolbarMorph("text.composing").allowExpandedFormatRail).toBe(false);
  });

  it("returns from Discover to what the writer was doing", () => {
    const events: NoteEditorChromeEvent[] = [
      { type: "KEYBOARD_CHANGED", visible: true },
      { type: "KEYBOARD_PHASE_CHANGED", phase: "transitioning" },
      { type: "SELECTION_CHANGED", selectionKind: "textSelection" },
      { type: "DISCOVER_OPENED" },
      { type: "DISCOVER_CLOSED" },
    ];
    const context = events.reduce(transitionNoteEditorChromeMachine, visible);
    expect(resolveNoteEditorChromeState(context)).toBe("selection.text");
    expect(context.keyboardVisible).toBe(true);
  });

  it("orders a selection's actions by use", () => {
    expect(resolveAdaptiveSelectionToolbarActions().join()).toBe(
      "indent,bullet,highlight,bold,italic,discover-search",
    );
    const used = { activeBold: true, canDedent: true, recentActionKeys: ["italic"] };
    expect(
      resolveAdaptiveSelectionToolbarActions({ ...INITIAL.selectionFormatting, ...used }).join(),
    ).toBe("italic,bold,dedent,indent,bullet,discover-search");
  });
});
