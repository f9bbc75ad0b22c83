import {
  buildScriptureLinkedNoteBlocks,
  buildScriptureLinkedNoteTitle,
} from "../../capture/model/note-builders";
import type { NoteCapture } from "../../capture/model/working-note";
import type { Annotation } from "../../contracts/annotation";
import { parseReference } from "../../core/references";
import type { ReadingAnchor } from "../../core/references/reading-anchor";
import { encodeUriText } from "../../core/uri";
import { createLocalAnnotation } from "../../storage/annotations/annotation-writes";
import { getNoteHref } from "../../storage/links/app-links";

export async function savePassageAnnotation(
  { reference, excerpt }: ReadingAnchor,
  text: string,
): Promise<Annotation> {
  const annotation = await createLocalAnnotation({
    verseReference: reference,
    verseText: excerpt || reference,
    text,
  });
  if (!annotation) throw new Error("Annotation could not be saved.");
  return annotation;
}

export function buildPassageNoteCapture(
  anchor: ReadingAnchor,
  text: string,
  contextLine: string | null,
): NoteCapture {
  return {
    title: buildScriptureLinkedNoteTitle(anchor, text),
    blocks: buildScriptureLinkedNoteBlocks({ anchor, text, contextLine }),
  };
}

/** Opens the note where the capture stands, with the way back to the passage. */
export function getCapturedNoteHref(noteId: string, anchor: ReadingAnchor): string {
  const { verse, endVerse } = parseReference(anchor.reference) ?? {};
  return [
    `${getNoteHref(noteId)}?openAt=end`,
    `returnBook=${encodeUriText(anchor.book)}`,
    `returnChapter=${anchor.chapter}`,
    ...(verse ? [`returnVerse=${verse}`] : []),
    ...(endVerse ? [`returnEndVerse=${endVerse}`] : []),
  ].join("&");
}
