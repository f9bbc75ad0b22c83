import type { MapFeatureStoryPayload } from "../../../contracts/map/feature-story";
import type { MapGeographyFeature } from "../../../contracts/map/geography";
import type { MapTracePayloadWaypoint } from "../../../contracts/map/waypoint";
import { chapterLabelOf } from "../../../core/map/chapter-refs";
import { countIfAny, formatCount } from "../../../core/text";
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
        countIfAny(story.events?.length, "event"),
        countIfAny(story.figures?.length, "figure"),
        countIfAny(story.traceIds?.length, "trace"),
        countIfAny(biography?.chapterCount, "chapter"),
      ].filter((fact) => fact !== null),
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
        countIfAny(stop.verseCount, "verse"),
        countIfAny(library.noteCount, "note"),
        countIfAny(library.highlightCount, "highlight"),
        current?.title ?? null,
      ].filter((fact) => fact !== null),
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
