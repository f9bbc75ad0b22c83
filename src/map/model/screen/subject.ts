import type { MapGeographyFeature } from "../../../contracts/map/geography";
import type { MapChapterRef, MapPassageRef } from "../../../contracts/map/passages";
import type { MapTracePayloadWaypoint } from "../../../contracts/map/waypoint";
import { bookNameToOsis, osisToBookName } from "../../../core/books";
import type { TraceBundle } from "../../../core/map/trace-overlay";
import { getChapterVerseConnections } from "../../../storage/verse-connections";

type Places = readonly MapGeographyFeature[];

const KINDS_BY_PREFERENCE = [
  ["settlement", "harbor", "island", "mountain", "river", "landmark"],
  ["district", "province"],
  ["region"],
];

export function parseChapterAnchor(
  book: string | null,
  chapter: string | null,
): MapChapterRef | null {
  const number = Number.parseInt(chapter ?? "", 10);
  return book && number > 0 ? { bookOsis: bookNameToOsis(book), chapter: number } : null;
}

export function formatChapter({ bookOsis, chapter }: MapChapterRef): string {
  return `${osisToBookName(bookOsis)} ${chapter}`;
}

export function formatMapPassageLabel(passage: MapPassageRef): string {
  const { label, bookOsis, chapterStart, verseStart, chapterEnd, verseEnd } = passage;
  if (label) return label;
  const start = `${osisToBookName(bookOsis)} ${chapterStart}:${verseStart}`;
  if (chapterEnd !== chapterStart) return `${start}–${chapterEnd}:${verseEnd}`;
  return verseEnd === verseStart ? start : `${start}–${verseEnd}`;
}

/** What a chapter's map opens on: a town before a region, and the first that is named. */
export function findOpeningPlace(places: Places): MapGeographyFeature | null {
  const inOrder = [...places].sort((a, b) => (a.orderIndex ?? 0) - (b.orderIndex ?? 0));
  const preferred = KINDS_BY_PREFERENCE.flatMap((kinds) =>
    inOrder.filter(({ kind }) => kinds.includes(kind)),
  );
  return preferred[0] ?? inOrder[0] ?? null;
}

export function findStop(bundle: TraceBundle, id: string | null): MapTracePayloadWaypoint | null {
  const withId = (wanted: string | null) => bundle.waypoints.find((stop) => stop.id === wanted);
  return withId(id) ?? withId(bundle.initialWaypointId) ?? bundle.waypoints[0] ?? null;
}

export function findPlaceOfStop(
  places: Places,
  stop: MapTracePayloadWaypoint,
): MapGeographyFeature | null {
  const name = stop.name.trim().toLowerCase();
  const isIt = ({ linkedPlaceId, title }: MapGeographyFeature) =>
    (stop.acaiPlaceId && linkedPlaceId === stop.acaiPlaceId) || title.trim().toLowerCase() === name;
  return places.find(isIt) ?? null;
}

export interface LibraryCounts {
  readonly noteCount: number;
  readonly highlightCount: number;
}

/** The person's notes and highlights on a stop's verses, each reference in its own first chapter. */
export async function countLibraryAt({
  verseRefs,
  noteCount = 0,
}: MapTracePayloadWaypoint): Promise<LibraryCounts> {
  const notes = new Set<string>();
  const highlights = new Set<string>();
  for (const { bookOsis, chapterStart, verseStart, chapterEnd, verseEnd } of verseRefs) {
    const last = chapterEnd === chapterStart ? verseEnd : verseStart;
    const verses = await getChapterVerseConnections(osisToBookName(bookOsis), chapterStart);
    for (const [verse, connections] of verses) {
      if (verse < verseStart || verse > last) continue;
      for (const { id } of connections.notes) notes.add(id);
      for (const { id } of connections.annotations) highlights.add(id);
    }
  }
  return { noteCount: notes.size || noteCount, highlightCount: highlights.size };
}
