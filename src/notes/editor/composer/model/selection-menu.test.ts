import { expect, it } from "vitest";
import { buildNoteEditorSelectionMenuItems, resolveSelectionMenuCommand } from "./selection-menu";

it("has a command for every item of the selection menu that can be chosen", () => {
  const styles = { bold: true, italic: false, highlight: false };
  const [format] = buildNoteEditorSelectionMenuItems({
    ...styles,
    activeBlockType: "quote",
    indent: 7,
  });
  const items = format?.children?.flatMap(({ children = [] }) => children) ?? [];
  expect(items.filter(({ id }) => resolveSelectionMenuCommand(id))).toHaveLength(13);
  expect(items.filter((item) => item.selected || item.disabled).map(({ id }) => id)).toEqual([
    "bold",
    "quote",
    "indent",
  ]);
  expect(resolveSelectionMenuCommand("group-lists")).toBeNull();
});
