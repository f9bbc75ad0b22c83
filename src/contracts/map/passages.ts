import { optional, positiveWhole, record, text } from "../fields";
import { type Infer, lazySchema } from "../schema";

export const MapPassageRefSchema = lazySchema(() =>
  record({
    bookOsis: text(),
    chapterStart: positiveWhole(),
    verseStart: positiveWhole(),
    chapterEnd: positiveWhole(),
    verseEnd: positiveWhole(),
    osisStart: text(),
    osisEnd: text(),
    /** The reference as shown. */
    label: optional(text()),
  }),
);
export type MapPassageRef = Infer<typeof MapPassageRefSchema>;

export const MapChapterRefSchema = lazySchema(() =>
  record({ bookOsis: text(), chapter: positiveWhole() }),
);
export type MapChapterRef = Infer<typeof MapChapterRefSchema>;
