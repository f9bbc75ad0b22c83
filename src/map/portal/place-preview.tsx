import { type ReactNode, useMemo } from "react";
import type { MapGeographyFeature } from "../../contracts/map/geography";
import { StillMap } from "../../platform/map/still-map";
import { buildCameraFrame, getFittedCamera } from "../model/camera/moves";
import { NO_CONTENT } from "../model/content";
import { buildAtlasFeaturePortalBounds } from "../model/portal";
import { type FrameSize, MapUnavailable, MeasuredGround } from "../view/map-frame";
import { useScene } from "../view/use-scene";

interface PlacePreviewProps {
  readonly feature: MapGeographyFeature;
}

const INSETS = { top: 18, right: 18, bottom: 22, left: 18 };

/** A still map of one place, filling its parent. */
export function PlacePreview({ feature }: PlacePreviewProps): ReactNode {
  return (
    <MeasuredGround terrainMode="land">
      {(size) => <SizedPreview {...size} feature={feature} />}
    </MeasuredGround>
  );
}

function SizedPreview({ feature, width, height }: PlacePreviewProps & FrameSize): ReactNode {
  const scene = useScene({
    content: useMemo(() => ({ ...NO_CONTENT, features: [feature] }), [feature]),
    terrainMode: "land",
    featureShapeMode: "adaptive",
    selectedFeatureId: feature.id,
    focusedWaypointId: null,
  });
  const camera = useMemo(() => {
    const frame = buildCameraFrame({ width, height, insets: INSETS }, null);
    return getFittedCamera(buildAtlasFeaturePortalBounds(feature), frame);
  }, [feature, width, height]);
  return scene && <StillMap {...{ scene, camera, width, height }} fallback={<MapUnavailable />} />;
}
