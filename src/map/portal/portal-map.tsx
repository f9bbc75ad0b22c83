import { type ReactNode, useMemo } from "react";
import type { MapBounds } from "../../contracts/map/projection";
import type { MapEnvironmentState } from "../../contracts/map/trace";
import { StillMap } from "../../platform/map/still-map";
import { buildCameraFrame, getFittedCamera } from "../model/camera/moves";
import { NO_CONTENT } from "../model/content";
import type { PortalMapModel } from "../model/portal";
import { type FrameSize, MapUnavailable, MeasuredGround } from "../view/map-frame";
import { useScene } from "../view/use-scene";

interface PortalMapProps {
  readonly model: PortalMapModel;
  readonly bounds: MapBounds;
  readonly environment: MapEnvironmentState;
}

const INSETS = { top: 18, right: 18, bottom: 22, left: 18 };

/** A still map, filling its parent. */
export function PortalMap(props: PortalMapProps): ReactNode {
  return (
    <MeasuredGround terrainMode="land">
      {(size) => <SizedPreview {...size} {...props} />}
    </MeasuredGround>
  );
}

function SizedPreview({ model, bounds, width, height }: PortalMapProps & FrameSize): ReactNode {
  const scene = useScene({
    content: useMemo(
      () => ({ ...NO_CONTENT, features: model.features, traces: model.traces }),
      [model],
    ),
    terrainMode: "land",
    featureShapeMode: "adaptive",
    selectedFeatureId: model.selectedFeatureId,
    focusedWaypointId: null,
  });
  const camera = useMemo(() => {
    const frame = buildCameraFrame({ width, height, insets: INSETS }, null);
    return getFittedCamera(bounds, frame);
  }, [bounds, width, height]);
  return scene && <StillMap {...{ scene, camera, width, height }} fallback={<MapUnavailable />} />;
}
