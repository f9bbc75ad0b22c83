import { ArrowUpRight, MapPin } from "lucide-react";
import type { ReactNode } from "react";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { getAccentInk } from "../../ui/theme/accent-ink";
import { useAppTheme } from "../../ui/theme/appearance";
import {
  type AtlasPlace,
  type AtlasPlaceSource,
  buildFallbackPlace,
  describePlaceReach,
} from "../model/place-target";
import { subjectStyles as styles } from "./subject-styles";

interface AtlasPlacePortalProps {
  readonly source: AtlasPlaceSource;
  readonly onOpen: (place: AtlasPlace) => void;
  /** In place of the name that the map has for it. */
  readonly displayTitle?: string | undefined;
  readonly mapHeight?: number | undefined;
  readonly footerMode?: "full" | "action" | undefined;
}

/** The way from a page about a place to the Atlas. Nothing for a place that cannot be located. */
export function AtlasPlacePortal({
  source,
  onOpen,
  displayTitle,
}: AtlasPlacePortalProps): ReactNode {
  const theme = useAppTheme();
  const place = buildFallbackPlace(source);
  if (!place) return null;
  return (
    <Pressable
      testID="atlas-place-portal"
      accessibilityLabel={`Open ${place.title} in Atlas`}
      accessibilityHint="Opens the Atlas centered on this place"
      onPress={() => onOpen(place)}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <Icon glyph={MapPin} size={20} color={getAccentInk(theme)} />
      <View style={styles.cardCopy}>
        <Text style={styles.cardTitle}>{displayTitle ?? place.title}</Text>
        <Text style={styles.cardSummary}>{describePlaceReach(place)}</Text>
      </View>
      <Icon glyph={ArrowUpRight} size={17} color={getAccentInk(theme)} />
    </Pressable>
  );
}
