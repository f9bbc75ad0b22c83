import { escapeHtml } from "../../src/core/builders/commentary-html";
import {
  buildCanonicalCommentaryReference,
  buildCommentaryScriptureAnchor,
} from "../../src/core/builders/commentary-links";
import { type Passage, toFeaturedPassage } from "./references";

export function paragraph(text: string): string {
  return `<p>${escapeHtml(text)}</p>`;
}

/** A passage as a link that opens it. */
export function linkPassage(passage: Passage, label = toFeaturedPassage(passage).label): string {
  const reference = buildCanonicalCommentaryReference(passage.bookOsis, {
    startChapter: passage.chapterStart,
    startVerse: passage.verseStart,
    endChapter: passage.chapterEnd,
    endVerse: passage.verseEnd,
  });
  return buildCommentaryScriptureAnchor(escapeHtml(label), reference);
}
