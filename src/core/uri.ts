/** Percent-encodes any text, also one that was cut in the middle of a character. */
export function encodeUriText(text: string): string {
  return encodeURIComponent(text.replace(/\p{Surrogate}/gu, "\ufffd"));
}
