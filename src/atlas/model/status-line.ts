import type { AtlasTodaySlip, AtlasViewportSummary } from "../../map/model/objects/records";
import { ATLAS_FIGURE_MAX_ZOOM } from "../../map/model/objects/tiers";
import { atlasFigureCountLine } from "../../map/model/objects/view-state";
import { type AtlasLibrary, MAPS_ARRIVING } from "./library";

/** What the search rail says, and what a press on it opens. */
type StatusLine = { readonly text: string } & (
  | { readonly opens: "list" | "slip" }
  | { readonly opens: "place"; readonly placeId: string }
);

interface StatusInputs {
  readonly summary: AtlasViewportSummary | null;
  readonly library: AtlasLibrary;
  readonly eventCount: number;
  /** Only once it has left the map. */
  readonly dismissedSlip: AtlasTodaySlip | null;
}

const INVITATION: StatusLine = { text: "Find a place, person, event, or journey", opens: "list" };

export function buildStatusLine(inputs: StatusInputs): StatusLine {
  const { summary, library, eventCount, dismissedSlip } = inputs;
  if (library.status === "loading") return INVITATION;
  if (library.status === "no-maps") return { text: MAPS_ARRIVING, opens: "list" };
  if (summary?.isEmpty) {
    const { nearest } = summary;
    if (!nearest) return { text: "Nothing recorded here", opens: "list" };
    const text = `Nothing here · ${nearest.title} is nearest`;
    return { text, opens: "place", placeId: nearest.placeId };
  }
  if (!summary || summary.zoom > ATLAS_FIGURE_MAX_ZOOM) {
    return dismissedSlip ? { text: `Today · ${dismissedSlip.title}`, opens: "slip" } : INVITATION;
  }
  const text = atlasFigureCountLine({
    places: library.mapObjectPlaces.filter(({ chapterCount }) => chapterCount > 0).length,
    events: eventCount,
    journeys: library.routes.length,
  });
  return { text, opens: "list" };
}
