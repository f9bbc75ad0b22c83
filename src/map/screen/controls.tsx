import { type LucideIcon, Maximize, Minus, Plus, X } from "lucide-react";
import type { ReactNode, RefObject } from "react";
import type { MapTerrainMode } from "../../contracts/map/terrain";
import { leaveScreen } from "../../platform/router/router";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { MapAttributionButton } from "../attribution";
import { mapPalette } from "../styles";
import type { SelvandrineMapHandle } from "../view/map-props";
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

/** Below the top bar. */
const PILLS_TOP = 68;

export function MapControls(props: MapControlsProps): ReactNode {
  const { title, subtitle, top, terrainMode, onTerrain, map } = props;
  const { chromeText, amberDeep } = mapPalette;
  const zoomButton = (glyph: LucideIcon, color: string, label: string, onPress: () => void) => (
    <>
      <Pressable
        accessibilityLabel={label}
        onPress={onPress}
        hitSlop={{ left: 5, right: 5 }}
        style={({ pressed }) => [styles.zoomButton, pressed && styles.pressed]}
      >
        <Icon glyph={glyph} size={16} strokeWidth={2.4} color={color} />
      </Pressable>
      <View style={styles.separator} />
    </>
  );
  return (
    <>
      <View style={[styles.topBar, { top: top + 4 }]} pointerEvents="box-none">
        <View style={styles.titlePill}>
          <View style={styles.dot} />
          <View style={{ flexShrink: 1 }}>
            <Text heading={1} style={styles.title} numberOfLines={1}>
              {title}
            </Text>
            <Text style={styles.subtitle} numberOfLines={1}>
              {subtitle}
            </Text>
          </View>
        </View>
        <Pressable
          accessibilityLabel="Close map"
          onPress={() => leaveScreen()}
          style={({ pressed }) => [styles.close, pressed && styles.pressed]}
        >
          <Icon glyph={X} size={18} strokeWidth={2.4} color={chromeText} />
        </Pressable>
      </View>
      <View style={[styles.terrainPill, { top: top + PILLS_TOP }]}>
        {TERRAINS.map(({ mode, title: name, label }) => (
          <Pressable
            key={mode}
            accessibilityLabel={label}
            selected={mode === terrainMode}
            onPress={() => onTerrain(mode)}
            style={({ pressed }) => [
              styles.terrain,
              mode === terrainMode && styles.terrainActive,
              pressed && styles.pressed,
            ]}
          >
            <Text>{name}</Text>
          </Pressable>
        ))}
      </View>
      <View style={[styles.zoomPill, { top: top + PILLS_TOP }]}>
        {zoomButton(Plus, chromeText, "Zoom in", () => map.current?.zoomIn())}
        {zoomButton(Minus, chromeText, "Zoom out", () => map.current?.zoomOut())}
        {zoomButton(Maximize, amberDeep, "Fit trace", () => map.current?.fitToTrace())}
        <MapAttributionButton
          buttonStyle={styles.zoomButton}
          pressedStyle={styles.pressed}
          iconColor={chromeText}
          iconSize={16}
        />
      </View>
    </>
  );
}
