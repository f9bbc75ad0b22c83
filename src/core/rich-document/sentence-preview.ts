import { collapseWhitespace, cutAtWord } from "../text";

const MAX_LENGTH = 180;
const CUT_LENGTH = 177;

/** The first sentence of a text, with the number that may stand before it ("2. " or "2) "). */
export function toSentencePreview(text: string): string {
  const line = collapseWhitespace(text);
  const [enumerator = ""] = /^\d{1,3}[.)]\s+/.exec(line) ?? [];
  // The first numeral of an outline ends nothing: "In this chapter we have, I. …". Neither does the
  // full stop of an abbreviation: "(Deut. 6:4)".
  const [sentence] =
    /^.*?(?<!^I|(?:[,:;]| is| have)[ —][I1])(?:[!?]|\.(?!\s+[\p{Ll}\d]))(?=\s|$)/u.exec(
      line.slice(enumerator.length),
    ) ?? [];
  const preview = sentence === undefined ? line : enumerator + sentence;
  if (preview.length <= MAX_LENGTH) return preview;
  return `${cutAtWord(preview, CUT_LENGTH)}…`;
}
