/** Longitude, then latitude. */
export type Coordinate = readonly [number, number];
export type Box = readonly [southWest: Coordinate, northEast: Coordinate];

/** Zooms count tiles of 512 pixels. */
export interface Camera {
  readonly center: Coordinate;
  readonly zoom: number;
}

export interface CameraMotion {
  readonly duration: number;
  readonly easing: "ease" | "fly";
}

export interface Region extends Camera {
  readonly bounds: Box;
  /** True for every move that no command began. */
  readonly byUser: boolean;
}

type Line = readonly Coordinate[];
export type Geometry =
  | { readonly type: "Point"; readonly coordinates: Coordinate }
  | { readonly type: "LineString"; readonly coordinates: Line }
  | { readonly type: "Polygon"; readonly coordinates: readonly Line[] }
  | { readonly type: "MultiPolygon"; readonly coordinates: readonly (readonly Line[])[] };

export interface MapFeature {
  readonly type: "Feature";
  readonly geometry: Geometry;
  readonly properties: Readonly<Record<string, string | number>>;
}

export interface FeatureCollection {
  readonly type: "FeatureCollection";
  readonly features: readonly MapFeature[];
}

export type MapSource =
  | { readonly type: "geojson"; readonly data: object | string }
  | { readonly type: "raster"; readonly url: string; readonly tileSize: number };

/** In style format 8. */
export interface MapLayer {
  readonly id: string;
  readonly type: "background" | "raster" | "fill" | "line" | "circle" | "symbol";
  readonly source?: string;
  readonly filter?: readonly unknown[];
  readonly minzoom?: number;
  readonly maxzoom?: number;
  readonly layout?: Readonly<Record<string, unknown>>;
  readonly paint: Readonly<Record<string, unknown>>;
}

/** Of a living map only data, paint and layout may change: sources and layers stay the same ones. */
export interface MapScene {
  /** Their data is compared by identity. */
  readonly sources: Readonly<Record<string, MapSource>>;
  /** The lowest first. */
  readonly layers: readonly MapLayer[];
  /** As in CSS. Labels are drawn from the page's own families, which must be there first. */
  readonly fonts: readonly string[];
}

export interface CameraLimits {
  readonly minZoom: number;
  readonly maxZoom: number;
  readonly bounds: Box | null;
}

export interface RenderedFeature {
  readonly properties: Readonly<Record<string, unknown>>;
  /** Null for lines and areas. */
  readonly point: Coordinate | null;
}

/** A place on the map under a finger or the pointer. */
export interface MapTouch {
  readonly coordinate: Coordinate;
  /** What these layers draw within so many pixels of it. */
  featuresNear(layerIds: readonly string[], reach: number): readonly RenderedFeature[];
}

export interface VectorMapHandle {
  moveTo(camera: Camera, motion: CameraMotion): void;
}

export type MapState = "loading" | "idle" | "unavailable";
