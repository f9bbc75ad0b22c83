import type { ThemeEntry } from "../../contracts/theme";
import type { ChapterLocation } from "../../core/books";
import { getAuthoredTraceBundleForChapter } from "../../core/map/authored-traces";
import type { TraceBundle } from "../../core/map/trace-overlay";
import { getBookIntroResourceEntryByBookOsisSync } from "../../repositories/catalogue/resources";
import {
  type ChapterOverview,
  getChapterOverview,
  getChapterOverviewSync,
} from "../../repositories/scripture/chapter-overviews";
import { getChapterThemesSync } from "../../repositories/themes/chapter-themes";

/** Everything that the first page of an overview shows. */
export interface OverviewContents extends ChapterOverview {
  readonly themes: readonly ThemeEntry[];
  readonly trace: TraceBundle | null;
  /** The book's introduction; none without a study pack. */
  readonly guide: BookGuide | null;
}

export interface BookGuide {
  readonly bookOsis: string;
  readonly resourceId: string;
}

/** At once, unless the library is still being prepared. */
export function readOverviewContents(
  place: ChapterLocation,
): OverviewContents | Promise<OverviewContents> {
  const { book, chapter } = place;
  const complete = (overview: ChapterOverview): OverviewContents => ({
    ...overview,
    themes: getChapterThemesSync(book, chapter) ?? [],
    trace: getAuthoredTraceBundleForChapter(book, chapter),
    guide: overview.bookOverview && findGuide(overview.bookOverview.bookOsis),
  });
  const overview = getChapterOverviewSync(book, chapter);
  return overview ? complete(overview) : getChapterOverview(book, chapter).then(complete);
}

function findGuide(bookOsis: string): BookGuide | null {
  const resource = getBookIntroResourceEntryByBookOsisSync(bookOsis);
  return resource && { bookOsis, resourceId: resource.id };
}
