import { useDeferredValue, useEffect, useMemo } from "react";
import type { AtlasPlace } from "../../core/map/entity-refs";
import { keepStatedStops } from "../../core/map/route-anchors";
import { listNamesWithRoom, selectAtlasSurvivors } from "../model/lettering/survivors";
import { selectAtlasBareMarks, selectAtlasStacks } from "../model/objects/marks";
import type { AtlasViewportSummary } from "../model/objects/records";
import { getAtlasViewportSummary } from "../model/objects/view-state";
import type { AtlasMarks } from "../model/scene";
import type { MapInputs } from "./map-props";
import type { MapViewport } from "./use-camera";

export interface AtlasPlaceMarks extends AtlasMarks {
  readonly summary: AtlasViewportSummary;
}

const NO_PLACES: readonly AtlasPlace[] = [];
/** Of a zoom: how much closer one comes until further names may have room. */
const NAME_STEPS = 4;

/** Chooses the places that are marked in a view, and tells the owner what is in it. */
export function useAtlasMarks(inputs: MapInputs, { bounds, zoom }: MapViewport): AtlasPlaceMarks {
  const {
    mapObjectPlaces: places = NO_PLACES,
    mapObjectState: state = "resting",
    mapObjectCountsReady: countsReady = true,
    routes,
    onViewportSummaryChange,
  } = inputs;
  const walked = useWalkedStops(inputs);

  const stacks = useMemo(
    () => selectAtlasStacks({ places, bounds, zoom, state, ...walked }),
    [places, bounds, zoom, state, walked],
  );
  const bareMarks = useMemo(
    () => selectAtlasBareMarks({ places, bounds, zoom, countsReady }),
    [places, bounds, zoom, countsReady],
  );
  // To find room for all names takes longer than a frame, and the ground need not wait for it.
  const lettered = useDeferredValue(places, NO_PLACES);
  const step = Math.floor(zoom * NAME_STEPS);
  const survivors = useMemo(
    () => listNamesWithRoom(selectAtlasSurvivors(lettered, routes), step / NAME_STEPS),
    [lettered, routes, step],
  );

  const summary = useMemo(
    () => getAtlasViewportSummary(places, bounds, zoom),
    [places, bounds, zoom],
  );
  useEffect(() => {
    onViewportSummaryChange?.(summary);
  }, [onViewportSummaryChange, summary]);

  return { summary, stacks, survivors, bareMarks };
}

function useWalkedStops(inputs: MapInputs) {
  const { mapObjectState, walkingPlaceIds, waypoints, routes, selectedRouteId } = inputs;
  return useMemo(() => {
    if (mapObjectState !== "walking") return null;
    const stops = keepStatedStops(routes.find(({ route }) => route.id === selectedRouteId)?.stops);
    return {
      walkingPlaceIds:
        walkingPlaceIds ?? new Set(waypoints.flatMap(({ placeId }) => placeId ?? [])),
      walkingCoordinates: [...waypoints, ...stops.map((stop) => stop.primaryPoint)].map(
        ({ coordinate }) => coordinate,
      ),
    };
  }, [mapObjectState, walkingPlaceIds, waypoints, routes, selectedRouteId]);
}
