import type {
  MapGeographyFeature,
  MapGeographyFeatureKind,
} from "../../../contracts/map/geography";

type ByKind = Readonly<Partial<Record<MapGeographyFeatureKind, number>>>;

const LABEL_RANKS: ByKind = {
  region: 100,
  province: 90,
  district: 90,
  body_of_water: 84,
  river: 84,
  island: 76,
  mountain: 76,
  valley: 76,
  road: 74,
  infrastructure: 60,
};

const PRIORITIES: ByKind = {
  settlement: 600,
  harbor: 600,
  island: 600,
  mountain: 520,
  river: 520,
  landmark: 520,
  district: 440,
  province: 440,
  region: 360,
};

const WIDE_KINDS = new Set(["valley", "body_of_water", "mountain", "island"]);

export function isTown({ kind }: MapGeographyFeature): boolean {
  return kind === "settlement" || kind === "harbor";
}

export function isMajorArea({ kind }: MapGeographyFeature): boolean {
  return kind === "region" || kind === "province" || kind === "district";
}

export function hasOutline({ geometryKind }: MapGeographyFeature): boolean {
  return geometryKind === "polygon" || geometryKind === "multipolygon";
}

/** What is too wide for a dot to stand for it. */
export function isAreaContextFeature(feature: MapGeographyFeature): boolean {
  if (isTown(feature)) return false;
  return hasOutline(feature) || isMajorArea(feature) || WIDE_KINDS.has(feature.kind);
}

/** Of two names that collide, that of the higher rank stays. */
export function getLabelRank(feature: MapGeographyFeature): number {
  if (feature.labelRank !== undefined) return feature.labelRank;
  if (isTown(feature)) return feature.linkedPlaceId ? 82 : 68;
  return LABEL_RANKS[feature.kind] ?? 70;
}

/** What is drawn first when there is not room for all. */
export function sortByPriority(features: readonly MapGeographyFeature[]): MapGeographyFeature[] {
  return [...features].sort(
    (a, b) => getPriority(b) - getPriority(a) || (a.orderIndex ?? 0) - (b.orderIndex ?? 0),
  );
}

function getPriority(feature: MapGeographyFeature): number {
  const base = PRIORITIES[feature.kind] ?? (isAreaContextFeature(feature) ? 280 : 160);
  return base + (feature.labelRank ?? 0);
}
