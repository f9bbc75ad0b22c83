import { expect, test } from "vitest";
import { tokenizeInlineHtml } from "./inline";
import { isLikelyLexiconKey } from "./links";

test("links lead to words, passages, places on the page and resources", () => {
  const html =
    'See <a href="https://example.org/lexicon/G26?x=1">love</a>, ' +
    '<a href="https://example.org/John3:16">this <b>verse</b></a>, <a href="#notes">below</a>, ' +
    '<span data-bnType="ResourceReference" data-resourceId="7" data-resourceType="map">a map</span>' +
    " and Romans 8:28; [[lexicon-key|H7225]].";
  expect(tokenizeInlineHtml(html)).toEqual([
    { type: "text", text: "See " },
    { type: "lexicon", text: "love", key: "G26" },
    { type: "text", text: ", " },
    { type: "scriptureRef", text: "this verse", reference: "John 3:16" },
    { type: "text", text: ", " },
    { type: "fragmentRef", text: "below", fragment: "#notes" },
    { type: "text", text: ", " },
    { type: "resourceRef", text: "a map", resourceId: "7", resourceType: "map" },
    { type: "text", text: " and " },
    { type: "scriptureRef", text: "Romans 8:28", reference: "Romans 8:28" },
    { type: "text", text: "; " },
    { type: "lexicon", text: "", key: "H7225" },
    { type: "text", text: "." },
  ]);
});

test.each([
  ['<a href="#a">Abel</a> <a href="#b">Cain</a>', "Abel Cain"],
  ['of <a href="#a"></a> <a href="#b">Cain</a> ', "of Cain"],
  ["the<span> first</span> son", "the first son"],
  ['<a href="javascript:alert(1)">Seth</a> [[a remark]]', "Seth a remark"],
  ["<abbr>AD</abbr> <a>70 <i>or</i> so", "AD 70 or so"],
])("%j reads %j", (html, text) => {
  const tokens = tokenizeInlineHtml(html);
  expect(tokens.map((token) => token.text).join("")).toBe(text);
});

test.each([
  ["G26", true],
  ["h7225a", true],
  ["strongs:26", true],
  ["abc12.3", true],
  ["love", false],
  ["26", false],
  ["G26ab", false],
])("%s as a lexicon key: %s", (key, expected) => {
  expect(isLikelyLexiconKey(key)).toBe(expected);
});
