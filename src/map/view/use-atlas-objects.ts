import { useEffect, useMemo } from "react";
import type { MapBounds } from "../../contracts/map/projection";
import type { MapRoutePayload } from "../../contracts/map/route";
import type { MapTracePayloadWaypoint } from "../../contracts/map/waypoint";
import type { ArrivalPlate } from "../../core/map/arrival-plates";
import type { AtlasPlace } from "../../core/map/entity-refs";
import { keepStatedStops } from "../../core/map/route-anchors";
import type { FeatureCollection } from "../../platform/map/types";
import { collect, toFeature } from "../model/features/collection";
import {
  selectAtlasBareMarks,
  selectAtlasStacks,
  selectAtlasSurvivors,
} from "../model/objects/marks";
import type {
  AtlasBesideCard,
  AtlasEdgeCandidate,
  AtlasEdgeTab,
  AtlasMomentPlate,
  AtlasTodaySlip,
  AtlasViewportSummary,
  MapObjectState,
  ScreenRect,
} from "../model/objects/records";
import { getAtlasViewportSummary } from "../model/objects/view-state";

/** What only the Atlas gives to a map. Lists keep their identity until their content changes. */
export interface AtlasObjectInputs {
  /** All that may become a stack, a bare mark or a surviving name. */
  readonly mapObjectPlaces?: readonly AtlasPlace[] | undefined;
  readonly mapObjectState?: MapObjectState | undefined;
  /** False while the places' chapter counts are not known yet. */
  readonly mapObjectCountsReady?: boolean | undefined;
  /** The places of the waypoints, unless given. */
  readonly walkingPlaceIds?: ReadonlySet<string> | undefined;
  /** Even while it is not shown, it takes the place of the arrival plates and the pulse. */
  readonly momentPlate?: AtlasMomentPlate | null | undefined;
  readonly showMomentPlate?: boolean | undefined;
  readonly todaySlip?: AtlasTodaySlip | null | undefined;
  readonly todaySlipDismissed?: boolean | undefined;
  readonly edgeCandidates?: readonly AtlasEdgeCandidate[] | undefined;
  /** The owner's controls, which cards and tabs avoid. */
  readonly edgeExclusions?: readonly ScreenRect[] | undefined;
  readonly arrivalPlates?: readonly ArrivalPlate[] | undefined;
  readonly onArrivalPlatePress?: ((plate: ArrivalPlate) => void) | undefined;
  readonly onMapObjectPlacePress?: ((place: AtlasPlace) => void) | undefined;
  readonly onTodaySlipOpen?: (() => void) | undefined;
  readonly onTodaySlipDismiss?: (() => void) | undefined;
  readonly onEdgeCandidatePress?: ((candidate: AtlasBesideCard | AtlasEdgeTab) => void) | undefined;
  /** After every move of the camera. */
  readonly onViewportSummaryChange?: ((summary: AtlasViewportSummary) => void) | undefined;
}

interface Walk {
  readonly waypoints: readonly MapTracePayloadWaypoint[];
  readonly routes?: readonly MapRoutePayload[] | undefined;
  readonly selectedRouteId?: string | null | undefined;
}

export interface AtlasObjects {
  readonly summary: AtlasViewportSummary;
  readonly stacks: readonly AtlasPlace[];
  readonly stackFeatureIds: ReadonlySet<string>;
  readonly survivors: readonly AtlasPlace[];
  readonly survivorCollection: FeatureCollection;
  readonly bareMarkCollection: FeatureCollection;
}

const NO_PLACES: readonly AtlasPlace[] = [];
const NO_MARKS = collect([]);
const NO_IDS: ReadonlySet<string> = new Set();

/** Chooses the places that are marked in a view, and tells the owner what is in it. */
export function useAtlasObjects(
  inputs: AtlasObjectInputs & Walk,
  { bounds, zoom }: { readonly bounds: MapBounds; readonly zoom: number },
): AtlasObjects {
  const {
    mapObjectPlaces: places = NO_PLACES,
    mapObjectState: state = "resting",
    mapObjectCountsReady: countsReady = true,
    onViewportSummaryChange,
  } = inputs;
  const walked = useWalkedStops(inputs);

  const stacks = useMemo(
    () => selectAtlasStacks({ places, bounds, zoom, state, ...walked }),
    [places, bounds, zoom, state, walked],
  );
  const stackFeatureIds = useMemo(
    () => (stacks.length > 0 ? new Set(stacks.map(({ feature }) => feature.id)) : NO_IDS),
    [stacks],
  );
  const bareMarkCollection = useMemo(
    () => toCollection(selectAtlasBareMarks({ places, bounds, zoom, countsReady })),
    [places, bounds, zoom, countsReady],
  );
  const survivors = useMemo(() => selectAtlasSurvivors(places), [places]);
  const survivorCollection = useMemo(() => toCollection(survivors), [survivors]);

  const summary = useMemo(
    () => getAtlasViewportSummary(places, bounds, zoom),
    [places, bounds, zoom],
  );
  useEffect(() => {
    onViewportSummaryChange?.(summary);
  }, [onViewportSummaryChange, summary]);

  return { summary, stacks, stackFeatureIds, survivors, survivorCollection, bareMarkCollection };
}

function useWalkedStops(inputs: AtlasObjectInputs & Walk) {
  const { mapObjectState, walkingPlaceIds, waypoints, routes, selectedRouteId } = inputs;
  return useMemo(() => {
    if (mapObjectState !== "walking") return null;
    const stops = keepStatedStops(routes?.find(({ route }) => route.id === selectedRouteId)?.stops);
    return {
      walkingPlaceIds:
        walkingPlaceIds ?? new Set(waypoints.flatMap(({ placeId }) => placeId ?? [])),
      walkingCoordinates: [...waypoints, ...stops.map((stop) => stop.primaryPoint)].map(
        ({ coordinate }) => coordinate,
      ),
    };
  }, [mapObjectState, walkingPlaceIds, waypoints, routes, selectedRouteId]);
}

/** An empty one is always the same, so that a move sends the engine nothing. */
function toCollection(places: readonly AtlasPlace[]): FeatureCollection {
  if (places.length === 0) return NO_MARKS;
  return collect(
    places.map(({ placeId: id, title, feature }) =>
      toFeature({ type: "Point", coordinates: feature.representativePoint }, { id, title }),
    ),
  );
}
