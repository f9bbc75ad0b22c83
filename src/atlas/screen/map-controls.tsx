import { type LucideIcon, Maximize, Minus, Plus } from "lucide-react";
import { Fragment, type ReactNode, type RefObject } from "react";
import { MapAttributionButton } from "../../map/attribution";
import { ATLAS_CHROME_RAIL_TOP_GAP } from "../../map/model/objects/paper-layout";
import { mapPalette } from "../../map/styles";
import type { SelvandrineMapHandle } from "../../map/view/map-props";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { View } from "../../platform/view/view";
import { styles } from "../styles/world-styles";

interface MapControlsProps {
  readonly top: number;
  readonly mapRef: RefObject<SelvandrineMapHandle | null>;
  readonly claimGesture: () => void;
}

const BUTTONS: readonly (readonly [string, LucideIcon, "zoomIn" | "zoomOut" | "fitToTrace"])[] = [
  ["Zoom in", Plus, "zoomIn"],
  ["Zoom out", Minus, "zoomOut"],
  ["Reset map view", Maximize, "fitToTrace"],
];

export function MapControls({ top, mapRef, claimGesture }: MapControlsProps): ReactNode {
  const color = mapPalette.chromeText;
  return (
    <View style={[styles.zoomPill, { top: top + ATLAS_CHROME_RAIL_TOP_GAP }]}>
      {BUTTONS.map(([label, glyph, command]) => (
        <Fragment key={command}>
          <Pressable
            accessibilityLabel={label}
            onPressIn={claimGesture}
            onPress={() => mapRef.current?.[command]()}
            style={({ pressed }) => [styles.zoomButton, pressed && styles.pressed]}
          >
            <Icon glyph={glyph} size={19} color={color} />
          </Pressable>
          <View style={styles.zoomSeparator} />
        </Fragment>
      ))}
      <MapAttributionButton
        buttonStyle={styles.zoomButton}
        pressedStyle={styles.pressed}
        iconColor={color}
      />
    </View>
  );
}
