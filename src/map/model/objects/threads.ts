import type { MapChapterRef } from "../../../contracts/map/passages";
import { abbreviateBook } from "../../../core/books";
import { clamp } from "../../../core/clamp";
import { compareText } from "../../../core/text";
import type { PeekRelation } from "./peek-cards";
import type { PeekThreadItem } from "./thread-orders";

const NEIGHBOUR_RELATIONS = {
  story: { before: "previous", after: "next" },
  appearances: { before: "previous", after: "next" },
  walk: { before: "previous-stop", after: "next-stop" },
  life: { before: "earlier", after: "then" },
  moment: { before: "same-event", after: "meanwhile" },
} as const satisfies Record<string, Record<"before" | "after", PeekRelation>>;

/** A selection, walked place by place. */
export interface PeekThread {
  readonly kind: keyof typeof NEIGHBOUR_RELATIONS;
  readonly steps: readonly PeekThreadItem[];
  readonly cursor: number;
}

interface ThreadNeighbour {
  readonly step: PeekThreadItem;
  readonly relation: PeekRelation;
  readonly why: string | null;
}

export function buildPeekThread(
  kind: PeekThread["kind"],
  steps: readonly PeekThreadItem[],
  cursor = 0,
): PeekThread {
  return { kind, steps, cursor: clamp(cursor, 0, steps.length - 1) };
}

export function moveCursorTo(thread: PeekThread, stepId: string): PeekThread {
  const cursor = thread.steps.findIndex(({ id }) => id === stepId);
  return cursor < 0 ? thread : { ...thread, cursor };
}

/** The step before the cursor, then the one after it. */
export function threadNeighbours(
  { kind, steps, cursor }: PeekThread,
  whyOf: (step: PeekThreadItem) => string | null,
): ThreadNeighbour[] {
  const { before, after } = NEIGHBOUR_RELATIONS[kind];
  const at = (index: number, relation: PeekRelation) => {
    const step = steps[index];
    return step ? [{ step, relation, why: whyOf(step) }] : [];
  };
  return [...at(cursor - 1, before), ...at(cursor + 1, after)];
}

/** The item after the index, then the one before it. */
export function selectAtlasAdjacentItems<Item>(items: readonly Item[], index: number): Item[] {
  if (index < 0 || index >= items.length) return [];
  return [items[index + 1], items[index - 1]].filter((item) => item !== undefined);
}

export function peekStepRef({ bookOsis, chapter }: MapChapterRef): string {
  return `${abbreviateBook(bookOsis)} ${chapter}`;
}

interface AnchoredJourney {
  readonly traceId: string;
  readonly stopCount: number;
  readonly anchorChapters: readonly MapChapterRef[];
}

/** Of the journeys told in the chapter's book, the one told nearest to it; then the shortest. */
export function resolveChapterJourneyTakeover<Journey extends AnchoredJourney>({
  bookOsis,
  chapter,
  journeys,
}: MapChapterRef & { readonly journeys: readonly Journey[] }): Journey | null {
  const distanceOf = ({ anchorChapters }: Journey) =>
    Math.min(
      ...anchorChapters
        .filter((anchor) => anchor.bookOsis === bookOsis)
        .map((anchor) => Math.abs(anchor.chapter - chapter)),
    );
  const [nearest] = journeys
    .filter((journey) => Number.isFinite(distanceOf(journey)))
    .sort(
      (a, b) =>
        distanceOf(a) - distanceOf(b) ||
        a.stopCount - b.stopCount ||
        compareText(a.traceId, b.traceId),
    );
  return nearest ?? null;
}

export function resolvePlaceJourneyTakeover<Journey>(journeys: readonly Journey[]): Journey | null {
  return journeys.length === 1 ? (journeys[0] ?? null) : null;
}
