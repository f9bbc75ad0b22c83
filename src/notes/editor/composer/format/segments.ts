import { IndentDecrease, IndentIncrease, SquareCheckBig } from "lucide-react";
import { NOTE_EDITOR_MAX_INDENT } from "../../../model/text/blocks";
import type { ComposerFormatting, ComposerSelection } from "../model/inputs";
import {
  type ComposerToolbarAction,
  getListActions,
  getSelectionActions,
  getStyleActions,
  toggleType,
} from "../toolbar-actions";

/** Shows a word or a glyph. */
export interface Segment extends Omit<ComposerToolbarAction, "glyph"> {
  readonly glyph: ComposerToolbarAction["glyph"] | string;
}

const SHAPES = [
  ["paragraph", "Text"],
  ["heading1", "H1"],
  ["heading2", "H2"],
  ["quote", "Quote"],
] as const;

export function getFormatSegments(formatting: ComposerFormatting, selection: ComposerSelection) {
  const { activeBlockType, activeBlockIndent, onChangeBlockType, onIndent } = formatting;
  const { copy, cut, all } = getSelectionActions(selection);
  const checklist = toggleType(formatting, "checkbox");
  return {
    shape: SHAPES.map(([type, word]) => ({
      key: `option-${type}`,
      label: `Set text style to ${word}`,
      glyph: word,
      active: activeBlockType === type,
      onPress: () => onChangeBlockType(type),
    })),
    list: [
      ...getListActions(formatting),
      {
        ...checklist,
        key: "option-checkbox",
        label: checklist.active ? "Remove checklist" : "Checklist",
        glyph: SquareCheckBig,
      },
    ],
    inline: getStyleActions(formatting, [
      formatting.activeBlockBold ? "Remove bold" : "Bold",
      formatting.activeBlockItalic ? "Remove italic" : "Italic",
      formatting.activeBlockHighlight ? "Remove highlight" : "Highlight",
    ]),
    indent: [
      {
        key: "dedent",
        label: "Outdent",
        glyph: IndentDecrease,
        disabled: activeBlockIndent <= 0,
        onPress: () => onIndent(-1),
      },
      {
        key: "indent",
        label: "Indent",
        glyph: IndentIncrease,
        disabled: activeBlockIndent >= NOTE_EDITOR_MAX_INDENT,
        onPress: () => onIndent(1),
      },
    ],
    clipboard: [copy, cut, all],
  } satisfies Record<string, readonly Segment[]>;
}
