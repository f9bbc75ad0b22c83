import { count, list, optional, positiveWhole, record, text } from "./fields";
import { type Infer, lazySchema } from "./schema";

/** Where study material was taken from. */
export const BookOverviewSourceAttributionSchema = lazySchema(() =>
  record({
    source: text(),
    resourceCode: optional(text()),
    articleId: optional(text()),
    articleTitle: optional(text()),
  }),
);
export type BookOverviewSourceAttribution = Infer<typeof BookOverviewSourceAttributionSchema>;

export const BookOverviewKeyFigureSchema = lazySchema(() =>
  record({ id: optional(text()), label: text(), reason: optional(text()) }),
);
export type BookOverviewKeyFigure = Infer<typeof BookOverviewKeyFigureSchema>;

export const BookOverviewSectionSchema = lazySchema(() =>
  record({
    id: optional(text()),
    title: text(),
    html: text(),
    /** The same section as plain text. */
    text: text(),
    wordCount: optional(count()),
    estimatedReadMinutes: optional(positiveWhole()),
  }),
);
export type BookOverviewSection = Infer<typeof BookOverviewSectionSchema>;

export const BookOverviewReadingSchema = lazySchema(() =>
  record({
    totalWordCount: count(),
    estimatedReadMinutes: positiveWhole(),
    sectionCount: count(),
  }),
);
export type BookOverviewReading = Infer<typeof BookOverviewReadingSchema>;

export const BookOverviewPayloadSchema = lazySchema(() =>
  record({
    bookOsis: text(),
    title: text(),
    introHtml: optional(text()),
    introText: optional(text()),
    summary: optional(text()),
    wonder: optional(text()),
    setting: optional(text()),
    themes: optional(list(text())),
    keyFigures: optional(list(BookOverviewKeyFigureSchema.type)),
    sections: optional(list(BookOverviewSectionSchema.type)),
    reading: optional(BookOverviewReadingSchema.type),
    sourceAttribution: list(BookOverviewSourceAttributionSchema.type),
  }),
);
export type BookOverviewPayload = Infer<typeof BookOverviewPayloadSchema>;
