import { type ReactNode, useState } from "react";
import type { MapTerrainMode } from "../../contracts/map/terrain";
import { Text } from "../../platform/view/text";
import { useMeasuredSize } from "../../platform/view/use-measured-size";
import { View } from "../../platform/view/view";
import { useAppTheme } from "../../ui/theme/appearance";
import { LIT_PLATE_PALETTE } from "../model/palette";
import { GROUNDS } from "../model/terrain";

export interface FrameSize {
  readonly width: number;
  readonly height: number;
}

interface MeasuredGroundProps {
  readonly terrainMode: MapTerrainMode;
  readonly children: (size: FrameSize) => ReactNode;
}

const FILL = { position: "absolute", inset: 0, overflow: "hidden" } as const;

/** Bare ground that fills its parent, and on it the map once the size is known. */
export function MeasuredGround({ terrainMode, children }: MeasuredGroundProps): ReactNode {
  const [measured, viewRef] = useMeasuredSize();
  const [size, setSize] = useState<FrameSize | null>(null);
  // A covered screen measures nothing, and its map must stay as it is.
  const isNew = measured.width !== size?.width || measured.height !== size.height;
  if (isNew && measured.width > 0 && measured.height > 0) setSize(measured);
  return (
    <View viewRef={viewRef} style={[FILL, { backgroundColor: GROUNDS[terrainMode].paper }]}>
      {size && children(size)}
    </View>
  );
}

export function MapUnavailable(): ReactNode {
  const { fonts } = useAppTheme();
  return (
    <View style={[FILL, { alignItems: "center", justifyContent: "center" }]}>
      <Text style={{ fontFamily: fonts.sans, fontSize: 14, color: LIT_PLATE_PALETTE.inkSoft }}>
        This browser cannot draw the map.
      </Text>
    </View>
  );
}
