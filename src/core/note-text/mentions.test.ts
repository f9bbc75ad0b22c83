import { describe, expect, it } from "vitest";
import {
  extractLinkedReferencesFromContent,
  extractNoteReferences,
  tokenizeNoteContent,
} from "./mentions";

describe("tokenizeNoteContent", () => {
  it("cuts a text at its mentions and shows them in their usual form", () => {
    expect(tokenizeNoteContent("see @john 3:16!")).toEqual([
      { type: "text", text: "see ", start: 0, end: 4 },
      {
        type: "reference",
        text: "John 3:16",
        reference: "John 3:16",
        rawText: "@john 3:16",
        start: 4,
        end: 14,
      },
      { type: "text", text: "!", start: 14, end: 15 },
    ]);
  });

  it.each(["", "no mention", "@the book of John 3:16", "@John3:16"])(
    "leaves %j as one piece of text",
    (text) => {
      expect(tokenizeNoteContent(text)).toEqual([
        { type: "text", text, start: 0, end: text.length },
      ]);
    },
  );
});

describe("references of a note", () => {
  it("lists each mention once, with its range, up to a dash of another kind", () => {
    const content = "@1 Cor 13:4-7 @John 3:16–18, again @John 3.16 and @John 99:1a";
    expect(extractLinkedReferencesFromContent(content)).toEqual([
      "1 Corinthians 13:4-7",
      "John 3:16",
      "John 99:1",
    ]);
  });

  it("keeps passages that are only named apart from those that are linked anywhere", () => {
    const blocks = [
      { content: "John 3:16 and Romans 8:28" },
      { content: "@John 3:16, Romans 8:28" },
    ];
    expect(extractNoteReferences(blocks)).toEqual({
      linked: ["John 3:16"],
      detected: ["Romans 8:28"],
    });
  });
});
