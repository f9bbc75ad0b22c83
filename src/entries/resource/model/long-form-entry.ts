import type {
  BookOverviewPayload,
  BookOverviewReading,
  BookOverviewSection,
} from "../../../contracts/book-overview";
import { filledFields } from "../../../core/fields";
import { decodeHtmlEntities } from "../../../core/html-entities";
import { slugOf } from "../../../core/map/feature-id";
import { stripHtmlTags } from "../../../core/rich-document/html-text";
import { collapseWhitespace, formatCount, joinMetaLine } from "../../../core/text";

/** A long text in numbered sections. */
export interface LongFormEntry {
  readonly id: string;
  readonly kind: "book_intro";
  readonly title: string;
  readonly introHtml?: string;
  readonly introText?: string;
  readonly sections: readonly LongFormEntrySection[];
  readonly reading: BookOverviewReading;
}

export interface LongFormEntrySection {
  /** Links and annotations are stored with it. */
  readonly id: string;
  /** From 1. */
  readonly order: number;
  readonly title: string;
  readonly html?: string;
  readonly text?: string;
  readonly wordCount: number;
  readonly estimatedReadMinutes: number;
}

/** It is read as it was stored, unchecked. */
interface StoredOverview extends Pick<BookOverviewPayload, "bookOsis" | "introHtml" | "introText"> {
  readonly title?: string;
  readonly sections?: readonly Partial<BookOverviewSection>[];
  readonly reading?: Partial<BookOverviewReading>;
}

const WORDS_PER_MINUTE = 200;

export function normalizeBookOverviewToLongFormEntry(payload: StoredOverview): LongFormEntry {
  const { bookOsis, introHtml, introText, reading } = payload;
  const sections = (payload.sections ?? []).map((section, index) =>
    normalizeSection(section, index + 1, bookOsis),
  );
  const totalWordCount =
    reading?.totalWordCount ??
    sections.reduce((sum, { wordCount }) => sum + wordCount, countWords(introHtml, introText));
  return {
    id: `book-overview:${bookOsis}`,
    kind: "book_intro",
    title: payload.title || bookOsis,
    ...filledFields({ introHtml, introText }),
    sections,
    reading: {
      totalWordCount,
      estimatedReadMinutes: reading?.estimatedReadMinutes ?? toMinutes(totalWordCount),
      sectionCount: sections.length,
    },
  };
}

export function hasIntroduction({ introHtml, introText }: LongFormEntry): boolean {
  return Boolean(introHtml?.trim() || introText?.trim());
}

/** "3 min read · 8 sections" */
export function formatLongFormExtent({ reading }: LongFormEntry): string {
  const { estimatedReadMinutes, sectionCount } = reading;
  return joinMetaLine([
    formatLongFormReadTime(estimatedReadMinutes),
    sectionCount > 0 ? formatCount(sectionCount, "section") : null,
  ]);
}

function formatLongFormReadTime(minutes: number): string {
  return `${formatLongFormSectionReadTime(minutes)} read`;
}

export function formatLongFormSectionReadTime(minutes: number): string {
  return `${Math.max(1, minutes)} min`;
}

export function formatLongFormSectionNumber(order: number): string {
  return String(Math.max(1, order)).padStart(2, "0");
}

function normalizeSection(
  section: Partial<BookOverviewSection>,
  order: number,
  bookOsis: string,
): LongFormEntrySection {
  const { html, text } = section;
  const title = collapseWhitespace(section.title ?? "") || `Section ${order}`;
  const wordCount = section.wordCount ?? countWords(html, text);
  return {
    id: section.id || `${bookOsis}:${toSlug(title) || "section"}:${order}`,
    order,
    title,
    ...filledFields({ html, text }),
    wordCount,
    estimatedReadMinutes: section.estimatedReadMinutes ?? toMinutes(wordCount),
  };
}

function countWords(html: string | undefined, text: string | undefined): number {
  const plain = text?.trim() || decodeHtmlEntities(stripHtmlTags(html ?? ""));
  return plain.match(/\S+/g)?.length ?? 0;
}

function toMinutes(wordCount: number): number {
  return Math.max(1, Math.ceil(wordCount / WORDS_PER_MINUTE));
}

/** Marks within a word are dropped, not replaced: "God's Word" gives "gods-word". */
function toSlug(title: string): string {
  return slugOf(title.toLowerCase().replace(/[^a-z0-9\s-]/g, ""));
}
