import { collapseWhitespace, cutAtWord } from "../text";

const MAX_LENGTH = 180;
const CUT_LENGTH = 177;

/** The first sentence of a text, with the number that may stand before it ("2. " or "2) "). */
export function toSentencePreview(text: string): string {
  const line = collapseWhitespace(text);
  const [enumerator = ""] = /^\d{1,3}[.)]\s+/.exec(line) ?? [];
  const sentence = findFirstSentence(line.slice(enumerator.length));
  const preview = sentence === undefined ? line : enumerator + sentence;
  if (preview.length <= MAX_LENGTH) return preview;
  return `${cutAtWord(preview, CUT_LENGTH)}…`;
}

// The first numeral of an outline ends nothing: "In this chapter we have, I. …". Neither does the
// full stop of an abbreviation: "(Deut. 6:4)", "St. Paul".
const STOP =
  /(?<!^I|(?:[,:;]| is| have)[ —][I1]|\b(?:[Cc]p|Dr|St)| )(?:[!?]|\.(?!\s+[\p{Ll}\d]))(?=\s|$)/gu;

/** Up to a stop that stands in no quotation and in no brackets: “Here am I. Send me!” */
function findFirstSentence(text: string): string | undefined {
  return Array.from(text.matchAll(STOP), ({ index }) => text.slice(0, index + 1)).find(
    (sentence) => !isOpen(sentence, "“", "”") && !isOpen(sentence, "(", ")"),
  );
}

function isOpen(text: string, opening: string, closing: string): boolean {
  return text.split(opening).length > text.split(closing).length;
}
