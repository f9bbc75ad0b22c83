import { type LucideIcon, Maximize, Minus, Plus, X } from "lucide-react";
import type { ReactNode, RefObject } from "react";
import type { MapTerrainMode } from "../../contracts/map/terrain";
import { router } from "../../platform/router/router";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { useAppTheme } from "../../ui/theme/appearance";
import { MapAttributionButton } from "../attribution";
import { getMapLook } from "../styles";
import type { SelvandrineMapHandle } from "../view/map-props";
import { Chip } from "./pieces";
import { styles } from "./styles";

interface MapControlsProps {
  readonly title: string;
  readonly subtitle: string;
  readonly top: number;
  readonly terrainMode: MapTerrainMode;
  readonly onTerrain: (mode: MapTerrainMode) => void;
  readonly map: RefObject<SelvandrineMapHandle | null>;
}

const TERRAINS = [
  { mode: "plate", title: "Plate", label: "Use the paper plate ground" },
  { mode: "land", title: "Land", label: "Use the relief land ground" },
] as const;

export function leaveMap(): void {
  if (router.canGoBack()) router.back();
  else router.replace("/");
}

export function MapControls({
  title,
  subtitle,
  top,
  terrainMode,
  onTerrain,
  map,
}: MapControlsProps): ReactNode {
  const color = getMapLook(useAppTheme()).palette.chromeText;
  const button = (glyph: LucideIcon, label: string, onPress: () => void) => (
    <Pressable accessibilityLabel={label} onPress={onPress} style={styles.zoomButton}>
      <Icon glyph={glyph} size={17} color={color} />
    </Pressable>
  );
  return (
    <>
      <View style={[styles.topBar, { top: top + 4 }]} pointerEvents="box-none">
        <View style={styles.titlePill}>
          <View style={styles.dot} />
          <View style={{ flexShrink: 1 }}>
            <Text style={styles.title} numberOfLines={1}>
              {title}
            </Text>
            <Text style={styles.subtitle} numberOfLines={1}>
              {subtitle}
            </Text>
          </View>
        </View>
        <View style={styles.close}>{button(X, "Close map", leaveMap)}</View>
      </View>
      <View style={[styles.terrainPill, { top: top + 68, gap: 4 }]}>
        {TERRAINS.map(({ mode, ...texts }) => (
          <Chip
            key={mode}
            {...texts}
            isActive={mode === terrainMode}
            onPress={() => onTerrain(mode)}
          />
        ))}
      </View>
      <View style={[styles.zoomPill, { top: top + 68 }]}>
        {button(Plus, "Zoom in", () => map.current?.zoomIn())}
        {button(Minus, "Zoom out", () => map.current?.zoomOut())}
        {button(Maximize, "Fit trace", () => map.current?.fitToTrace())}
        <MapAttributionButton buttonStyle={styles.zoomButton} iconColor={color} />
      </View>
    </>
  );
}
