type Point = Pick<MouseEvent, "clientX" | "clientY">;

/** Where a press at the point puts the caret in an element's text; its end for one beside the text. */
export function getTextOffsetAtPoint(element: Element, point: Point): number {
  const caret = findCaret(point);
  const before = document.createRange();
  before.selectNodeContents(element);
  if (caret && element.contains(caret.node)) before.setEnd(caret.node, caret.offset);
  return before.toString().length;
}

function findCaret({ clientX, clientY }: Point) {
  if ("caretPositionFromPoint" in document) {
    const position = document.caretPositionFromPoint(clientX, clientY);
    return position && { node: position.offsetNode, offset: position.offset };
  }
  // Safari's older name for it.
  const range = (document as Document).caretRangeFromPoint(clientX, clientY);
  return range && { node: range.startContainer, offset: range.startOffset };
}
