import { expect, it } from "vitest";
import { createNotePreviewFromSerializedBlocks } from "./note-preview";

it.each([
  ["Pinned thought @John 3:17", "Pinned thought John 3:17"],
  ["Grace", ""],
  [`${"light ".repeat(23)}shining in darkness`, `${"light ".repeat(23).trim()}…`],
])("a list shows %j as %j", (content, preview) => {
  const blocksJson = JSON.stringify([{ content }]);
  expect(
    createNotePreviewFromSerializedBlocks({ title: "Grace", summaryText: null, blocksJson }),
  ).toBe(preview);
});
