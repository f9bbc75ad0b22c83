import { expect, test } from "vitest";
import { decodeHtmlEntities } from "./html-entities";

test.each([
  ["a&nbsp;b &lt;i&gt; &#39;&#x27;&apos;", "a b <i> '''"],
  ["&amp;lt; &AMP; &eacute;", "&lt; &AMP; &eacute;"],
  ["&#8212;&amp;#8212;", "——"],
  ["&#128512;", "😀"],
  ["&#1114112;", "&#1114112;"],
])("%j becomes %j", (html, text) => {
  expect(decodeHtmlEntities(html)).toBe(text);
});
