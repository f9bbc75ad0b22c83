import type { MapFeatureStoryPayload } from "../../../contracts/map/feature-story";
import type { MapGeographyFeature } from "../../../contracts/map/geography";
import type { MapTracePayloadWaypoint } from "../../../contracts/map/waypoint";
import { chapterLabelOf } from "../../../core/map/chapter-refs";
import { formatCount } from "../../../core/text";
import type { PlaceBiography } from "../../../repositories/map/places";
import type { LibraryCounts } from "./stop-explorer";
import type { MapSubject } from "./subject";

export interface ExplorerFacts {
  readonly subject: MapSubject;
  readonly place: MapGeographyFeature | null;
  /** Null on a chapter's map. */
  readonly stop: MapTracePayloadWaypoint | null;
  /** The selected place, or else the stop's. Story and biography are its own. */
  readonly current: MapGeographyFeature | null;
  readonly story: MapFeatureStoryPayload | null;
  readonly biography: PlaceBiography | null;
}

export interface ExplorerHead {
  readonly kind: "place" | "stop" | "chapter";
  readonly eyebrow: string;
  readonly title: string;
  readonly text: string | null;
  /** Where the text is quoted from. */
  readonly source: string | null;
  readonly meta: readonly string[];
}

export function describeExplorerHead(facts: ExplorerFacts, library: LibraryCounts): ExplorerHead {
  const { subject, place, stop, current, story, biography } = facts;
  if (place && story) {
    const isEditorial = story.provenance?.some((source) => /editorial/i.test(source));
    return {
      kind: "place",
      eyebrow: `${place.kind.replaceAll("_", " ")} selected`,
      title: story.title,
      text: (!isEditorial && story.summary) || null,
      source: null,
      meta: [
        ...ifAny(story.events?.length, "event"),
        ...ifAny(story.figures?.length, "figure"),
        ...ifAny(story.traceIds?.length, "trace"),
        ...ifAny(biography?.chapterCount, "chapter"),
      ],
    };
  }
  if (stop && subject.bundle) {
    return {
      kind: "stop",
      eyebrow: `Stop ${stop.order} of ${subject.bundle.waypoints.length}`,
      title: stop.name,
      text: stop.verseQuote ?? null,
      source: stop.verseLabel,
      meta: [
        stop.verseLabel,
        ...ifAny(stop.verseCount, "verse"),
        formatCount(library.noteCount, "note"),
        ...ifAny(library.highlightCount, "highlight"),
        ...(current ? [current.title] : []),
      ],
    };
  }
  return {
    kind: "chapter",
    eyebrow: "Chapter map",
    title: chapterLabelOf(subject.anchor),
    text: "Tap a place or drag up to move through this chapter’s geography.",
    source: null,
    meta: [formatCount(subject.places.length, "place")],
  };
}

function ifAny(count: number | undefined, noun: string): string[] {
  return count ? [formatCount(count, noun)] : [];
}
