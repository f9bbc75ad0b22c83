import { ArrowUpRight } from "lucide-react";
import { type ReactNode, useEffect, useState } from "react";
import type { MapGeographyFeature } from "../../contracts/map/geography";
import { whenIdle } from "../../platform/system/schedule";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { createLateModule, useLateModule } from "../../ui/common/late-module";
import { useAppTheme } from "../../ui/theme/appearance";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { getMapLook } from "../styles";

interface AtlasPortalProps {
  readonly feature: MapGeographyFeature;
  readonly title: string;
  readonly subtitle: string;
  readonly onOpen: () => void;
  readonly mapHeight?: number | undefined;
  readonly footerMode?: "full" | "action" | undefined;
  readonly accessibilityLabel: string;
  readonly accessibilityHint: string;
  readonly testID: string;
}

const latePreview = createLateModule(() => import("./place-preview"));
const IDLE_AT_LATEST_MS = 1000;

/** A card with a still map that leads to the Atlas. The map's code comes once the screen is at rest. */
export function AtlasPortal(props: AtlasPortalProps): ReactNode {
  const { feature, title, subtitle, mapHeight = 176, footerMode = "full", testID } = props;
  const { palette } = getMapLook(useAppTheme());
  const [isAtRest, setAtRest] = useState(false);
  useEffect(() => whenIdle(() => setAtRest(true), IDLE_AT_LATEST_MS), []);
  const preview = useLateModule(latePreview, isAtRest);
  return (
    <Pressable
      testID={testID}
      accessibilityLabel={props.accessibilityLabel}
      accessibilityHint={props.accessibilityHint}
      onPress={props.onOpen}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={[styles.frame, { height: mapHeight }]} pointerEvents="none" accessibilityHidden>
        {preview ? (
          <>
            <preview.PlacePreview key={feature.id} feature={feature} />
            <Text style={styles.credit}>SRTM · Natural Earth · © OpenStreetMap contributors</Text>
          </>
        ) : (
          <View testID={`${testID}-placeholder`} style={{ flex: 1 }} />
        )}
      </View>
      <View style={[styles.footer, { minHeight: footerMode === "full" ? 54 : 42 }]}>
        {footerMode === "action" ? (
          <Text style={styles.action}>Explore in Atlas</Text>
        ) : (
          <View style={{ flex: 1 }}>
            <Text style={styles.eyebrow}>OPEN IN ATLAS</Text>
            <Text style={styles.title} numberOfLines={1}>
              {title}
            </Text>
            <Text style={styles.subtitle} numberOfLines={1}>
              {subtitle}
            </Text>
          </View>
        )}
        <View style={footerMode === "full" && styles.button}>
          <Icon glyph={ArrowUpRight} size={17} strokeWidth={2.2} color={palette.amberDeep} />
        </View>
      </View>
    </Pressable>
  );
}

const styles = createThemedStyles((theme) => {
  const { palette, fonts, dark, bold, display, edge, row, centered } = getMapLook(theme);
  const paper = dark ? "rgba(28, 27, 26, 0.74)" : "rgba(246, 239, 225, 0.74)";
  const accent = dark ? palette.amber : "#8A5A16";
  return {
    card: { ...edge, borderRadius: 14, overflow: "hidden", backgroundColor: paper },
    pressed: { opacity: 0.92 },
    frame: { backgroundColor: palette.linen },
    credit: {
      position: "absolute",
      right: 6,
      bottom: 3,
      fontFamily: fonts.sans,
      fontSize: 8,
      color: "#4A3F31",
    },
    footer: { ...row, gap: 12, paddingLeft: 14, paddingRight: 14, paddingTop: 8, paddingBottom: 8 },
    action: { ...bold, flex: 1, fontSize: 12, color: accent },
    eyebrow: { ...bold, fontSize: 9, letterSpacing: 1.15, color: accent },
    title: { ...display, fontSize: 17 },
    subtitle: { ...bold, fontWeight: 600, fontSize: 11 },
    button: { ...edge, ...centered, width: 30, height: 30, borderRadius: 15 },
  };
});
