import type { MapGeographyFeature } from "../../contracts/map/geography";
import type { PersonGeographyMapSurface } from "../../contracts/map/person-geography";
import type { MapSurfaceShape } from "../../contracts/map/surface";
import type { MapTracePayloadBundle } from "../../contracts/map/trace";
import { dedupeByKey, groupBy } from "../../core/group";
import {
  buildPersonGeographyMapSurface,
  buildPersonGeographySurface,
  CHAPTERS_OF_A_PRIMARY_PLACE,
} from "../../core/map/person-geography";
import { buildDrawableShape } from "../../core/map/surface-shape";
import { buildTraceOverlay } from "../../core/map/trace-overlay";
import { searchBrowsePeopleSync } from "./browse/search";
import { resolveFeatureForRow } from "./geography";
import { afterMap, worldReads } from "./map-reads";
import { listPlaceRowsOfPersonSync, personPlaceTable } from "./rows/people";
import { listPersonAuthoredJourneyBundlesSync, personJourneyTable } from "./rows/traces";

const MOST_NAMESAKES = 50;

/** Where a person went. */
export interface PersonGeography {
  readonly surface: PersonGeographyMapSurface;
  /** In the order in which the person first comes there. */
  readonly placeFeatures: readonly MapGeographyFeature[];
  readonly journeyBundles: readonly MapTracePayloadBundle[];
}

export const getPersonGeographySync = worldReads.keepPerKey(buildPersonGeography, null);
export const getPersonGeography = afterMap(
  getPersonGeographySync,
  personPlaceTable,
  personJourneyTable,
);

export function getPersonGeographyByTitleSync(title: string): PersonGeography | null {
  const wanted = title.trim().toLowerCase();
  const person = searchBrowsePeopleSync(wanted, MOST_NAMESAKES).find(
    (each) => each.title.trim().toLowerCase() === wanted,
  );
  return person ? getPersonGeographySync(person.personId) : null;
}

/** The outlines and courses among the person's places. */
export const getPersonPlaceShapesSync = worldReads.keepPerKey<readonly MapSurfaceShape[]>(
  (personId) => {
    const geography = getPersonGeographySync(personId);
    const places = new Map(geography?.surface.places.map((place) => [place.placeId, place]));
    const shapes = (geography?.placeFeatures ?? []).flatMap((feature) => {
      const id = feature.linkedPlaceId ?? feature.meta?.theographicPlaceId ?? feature.id;
      const place = places.get(id);
      const emphasis =
        place && place.chapterCount >= CHAPTERS_OF_A_PRIMARY_PLACE ? "primary" : "secondary";
      return (
        buildDrawableShape({
          id,
          feature,
          emphasis,
          ...(place && { meta: place.chapterSummary }),
        }) ?? []
      );
    });
    return dedupeByKey(shapes, ({ id }) => id);
  },
  [],
);

function buildPersonGeography(personId: string): PersonGeography | null {
  const rows = listPlaceRowsOfPersonSync(personId);
  const journeyBundles = listPersonAuthoredJourneyBundlesSync(personId);
  if (rows.length === 0 && journeyBundles.length === 0) return null;
  const places = [...groupBy(rows, ({ placeId }) => placeId).values()].flatMap((there) => {
    const feature = resolveFeatureForRow(there[0]);
    return feature ? [{ there, feature }] : [];
  });
  const summaryOf = ({ trace, waypoints }: MapTracePayloadBundle) => ({
    traceId: trace.id,
    title: trace.title,
    subtitle: trace.subtitle,
    waypointCount: waypoints.length,
  });
  const surface = buildPersonGeographySurface({
    personId,
    personTitle: rows[0]?.personTitle ?? journeyBundles[0]?.subject?.title ?? personId,
    placeAppearances: places.flatMap(({ there, feature }) =>
      there.map(({ placeId, placeTitle, bookOsis, chapter }) => ({
        placeId,
        title: placeTitle,
        kind: feature.kind,
        coordinate: feature.representativePoint,
        bookOsis,
        chapter,
      })),
    ),
    journeys: journeyBundles.map((bundle) => ({
      ...summaryOf(bundle),
      placeIds: bundle.waypoints.flatMap(({ placeId }) => placeId ?? []),
    })),
  });
  const journeys = journeyBundles.map((bundle) => ({
    ...summaryOf(bundle),
    previewMap: buildTraceOverlay(bundle),
  }));
  return {
    surface: buildPersonGeographyMapSurface({ surface, journeys }),
    placeFeatures: places.map(({ feature }) => feature),
    journeyBundles,
  };
}
