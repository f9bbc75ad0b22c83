import { useMemo, useState } from "react";
import type { MapFeatureShapeMode } from "../../contracts/map/surface-preset";
import type { MapTerrainMode, ReliefSet } from "../../contracts/map/terrain";
import type { MapScene } from "../../platform/map/types";
import { useRead, valueOfRead } from "../../ui/common/use-read";
import { NO_PACK_GROUND, readPackGround } from "../ground/basemap";
import { readReliefSets } from "../ground/relief";
import type { MapContent } from "../model/content";
import {
  buildFeatureAreaCollection,
  buildFeaturePointCollection,
  selectRenderableAreaFeatures,
} from "../model/features/places";
import {
  buildTraceFeatureCollection,
  buildTraceLabelCollection,
  buildWaypointFeatureCollection,
} from "../model/features/traces";
import { buildLayerStack, buildScene } from "../model/layers/stack";

export interface SceneInputs {
  readonly content: MapContent;
  readonly terrainMode: MapTerrainMode;
  readonly featureShapeMode: MapFeatureShapeMode;
  readonly selectedFeatureId: string | null;
  readonly focusedWaypointId: string | null;
}

/** All that the engine draws; null until it is known which relief there is. */
export function useScene(inputs: SceneInputs): MapScene | null {
  const { terrainMode, featureShapeMode, selectedFeatureId, focusedWaypointId } = inputs;
  const { features, traces, waypoints, labels } = inputs.content;
  const sets = useReliefSets();
  const ground = valueOfRead(useRead(readPackGround)) ?? NO_PACK_GROUND;
  const layers = useMemo(() => sets && buildLayerStack(terrainMode, sets), [terrainMode, sets]);

  const ofPlaces = useMemo(() => {
    const areas = selectRenderableAreaFeatures(features, featureShapeMode, selectedFeatureId);
    return {
      areas: buildFeatureAreaCollection(areas, selectedFeatureId),
      places: buildFeaturePointCollection(features, selectedFeatureId),
    };
  }, [features, featureShapeMode, selectedFeatureId]);

  const ofTraces = useMemo(
    () => ({
      traces: buildTraceFeatureCollection(traces, waypoints, focusedWaypointId),
      waypoints: buildWaypointFeatureCollection(waypoints, focusedWaypointId),
      labels: buildTraceLabelCollection(labels),
    }),
    [traces, waypoints, labels, focusedWaypointId],
  );

  return useMemo(
    () => sets && layers && buildScene(layers, sets, { ...ground, ...ofPlaces, ...ofTraces }),
    [layers, sets, ground, ofPlaces, ofTraces],
  );
}

/** The first answer holds, since a living map takes no further sources. */
function useReliefSets(): readonly ReliefSet[] | null {
  const answer = valueOfRead(useRead(readReliefSets));
  const [sets, setSets] = useState(answer);
  if (answer && !sets) setSets(answer);
  return sets;
}
