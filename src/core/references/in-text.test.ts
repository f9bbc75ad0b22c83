import { expect, test } from "vitest";
import { tokenizePlainTextScriptureRefs } from "./in-text";

/** The text with its references in angle brackets. */
function mark(text: string): string {
  return tokenizePlainTextScriptureRefs(text)
    .map((token) => (token.type === "text" ? token.text : `<${token.text}>`))
    .join("");
}

test.each([
  ["(John 3:16) and (Genesis 1:1)", "(<John 3:16>) and (<Genesis 1:1>)"],
  ["but see also John 3:16–18.", "but see also <John 3:16–18>."],
  ["I read 1 John 4:8 today", "I read <1 John 4:8> today"],
  ["in Song of Songs 2:1", "in <Song of Songs 2:1>"],
  ["only in Deut. 1:11 and 1 Sam. 2:3.", "only in <Deut. 1:11> and <1 Sam. 2:3>."],
  ["Cant. 2:1, Ex. 3:14. At 10. 2:30", "<Cant. 2:1>, <Ex. 3:14>. At 10. 2:30"],
  ["as First John 4:8 and 2nd John 1:3 say", "as First John 4:8 and 2nd John 1:3 say"],
  ["John 3.16 at 10:30", "John 3.16 at 10:30"],
])("%j", (text, expected) => {
  expect(mark(text)).toBe(expected);
});

test("an empty text is one empty piece", () => {
  expect(tokenizePlainTextScriptureRefs("")).toEqual([{ type: "text", text: "" }]);
});
