/** Takes `%`, `_` and `\` literally in a `LIKE … ESCAPE '\'`. */
export function escapeLikeText(text: string): string {
  return text.replace(/[\\%_]/g, "\\$&");
}
