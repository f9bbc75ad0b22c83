import { type ReactNode, type Ref, useMemo } from "react";
import type { MapGeographyFeature } from "../../contracts/map/geography";
import type { MapBounds } from "../../contracts/map/projection";
import type { MapTracePayloadWaypoint } from "../../contracts/map/waypoint";
import type { MapScene, MapTouch } from "../../platform/map/types";
import { VectorMap } from "../../platform/map/vector-map";
import { buildCameraFrame } from "../model/camera/moves";
import { buildMapContentBounds } from "../model/content";
import type { MapInsets } from "../model/geo/viewport";
import { pickAt } from "../model/picking";
import { WORLD_CAMERA_DETAIL_MAX_ZOOM } from "../model/terrain";
import { type FrameSize, MapUnavailable, MeasuredGround } from "./map-frame";
import { type SelvandrineMapHandle, useCamera } from "./use-camera";
import { type SceneInputs, useScene } from "./use-scene";

interface SelvandrineMapProps extends SceneInputs {
  /** What covers the map's edges. A new record reframes the camera. */
  readonly padding: MapInsets;
  readonly maxBounds: MapBounds | null;
  readonly onWaypointPress: (waypoint: MapTracePayloadWaypoint) => void;
  readonly onFeaturePress: (feature: MapGeographyFeature) => void;
  readonly handleRef: Ref<SelvandrineMapHandle>;
}

/** The full map. It opens fitted to its content; a selection is marked, and its owner moves the camera. */
export function SelvandrineMap(props: SelvandrineMapProps): ReactNode {
  const scene = useScene(props);
  return (
    <MeasuredGround terrainMode={props.terrainMode}>
      {(size) => scene && <SizedMap {...props} {...size} scene={scene} />}
    </MeasuredGround>
  );
}

function SizedMap(
  props: SelvandrineMapProps & FrameSize & { readonly scene: MapScene },
): ReactNode {
  const { content, padding: insets, maxBounds, width, height } = props;
  const frame = useMemo(
    () => buildCameraFrame({ width, height, insets }, maxBounds),
    [width, height, insets, maxBounds],
  );
  const limits = useMemo(
    () => ({ minZoom: frame.minZoom, maxZoom: WORLD_CAMERA_DETAIL_MAX_ZOOM, bounds: maxBounds }),
    [frame.minZoom, maxBounds],
  );
  const fitBounds = useMemo(() => buildMapContentBounds(content), [content]);
  const camera = useCamera(frame, fitBounds, props.handleRef);

  const onPress = (touch: MapTouch) => {
    const pick = pickAt(touch);
    const isPicked = ({ id }: { readonly id: string }) => id === pick?.id;
    const waypoint = pick?.kind === "waypoint" && content.waypoints.find(isPicked);
    const feature = pick?.kind === "feature" && content.features.find(isPicked);
    if (waypoint) props.onWaypointPress(waypoint);
    if (feature) props.onFeaturePress(feature);
  };

  return (
    <VectorMap
      {...camera}
      scene={props.scene}
      limits={limits}
      onPress={onPress}
      isPickable={(touch) => pickAt(touch) !== null}
      fallback={<MapUnavailable />}
    />
  );
}
