import type { MapSurfaceOverlayBundle } from "../../contracts/map/surface";
import { chapterKeyOf } from "../../core/map/chapter-refs";
import type { AtlasChapterResults } from "../../repositories/map/chapters";

/** A marker for each place of the chapter. */
export function buildWorldChapterOverlay(results: AtlasChapterResults): MapSurfaceOverlayBundle {
  return {
    points: results.places.map(({ placeId, title, feature }) => ({
      id: `chapter:${chapterKeyOf(results)}:${placeId}`,
      title,
      coordinate: feature.representativePoint,
      kind: feature.kind,
      renderMode: "marker",
      emphasis: "primary",
      placeId,
      ...(feature.geometryConfidence && { geometryConfidence: feature.geometryConfidence }),
    })),
    lines: [],
  };
}
