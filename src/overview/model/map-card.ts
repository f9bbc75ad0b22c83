import type { MapGeographyFeature } from "../../contracts/map/geography";
import type { AtlasPortalTarget } from "../../map/model/portal";
import type { ChapterAtlasTarget } from "./atlas-target";
import type { ChapterMapPreview, ChapterMapPreviewMarker } from "./map-preview";

interface ChapterMapCard {
  readonly title: string;
  readonly target: AtlasPortalTarget;
}

/** The card shows what a press will open. Until that is known, it shows the chapter's own points. */
export function buildChapterMapCard(
  preview: ChapterMapPreview,
  goal: ChapterAtlasTarget | null,
): ChapterMapCard {
  const { kind, title, bounds, traces, markers, focusMarkerId } = preview;
  const features = markers.map(toFeature);
  if (goal?.kind === "route") {
    const route = goal.payload;
    return { title: route.route.title || title, target: { kind: "route", route, features } };
  }
  if (goal?.kind === "place") {
    const { feature } = goal.target;
    const name = normalizePlaceLabel(feature.title);
    const others = features.filter((other) => normalizePlaceLabel(other.title) !== name);
    return {
      title: goal.target.title || title,
      target: { kind: "place", feature, features: others },
    };
  }
  const selected = features.find((each) => each.linkedPlaceId === focusMarkerId) ?? features[0];
  const selection = selected && { selectedFeatureId: selected.id };
  return { title, target: { kind: "preview", id: kind, bounds, traces, features, ...selection } };
}

function toFeature(marker: ChapterMapPreviewMarker, index: number): MapGeographyFeature {
  return {
    id: `chapter-atlas-portal:${marker.id}`,
    kind: "settlement",
    title: marker.title,
    sourceKind: "theographic",
    geometryKind: "point",
    geometryConfidence: "approximate",
    representativePoint: marker.coordinate,
    linkedPlaceId: marker.id,
    labelRank: index === 0 ? 100 : Math.max(94, 98 - index),
  };
}

function normalizePlaceLabel(label: string): string {
  return label.trim().toLowerCase();
}
