import type { ReactNode } from "react";
import { formatCount, joinMetaLine } from "../../core/text";
import { mapPalette } from "../../map/styles";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { styles } from "../styles/world-styles";
import { Chevron } from "./row-frame";
import { MetaBlock } from "./section";

type Titled = readonly { readonly title: string }[];

interface WorldPeekCardProps {
  readonly title: string;
  readonly chapterCount: number;
  readonly chapterSummary: string;
  readonly journeys: Titled;
  readonly nearbyPlaces: Titled;
  readonly onOpen: () => void;
}

/** A glance at a place before it is opened. */
export function WorldPeekCard(props: WorldPeekCardProps): ReactNode {
  return (
    <View style={styles.peekCard}>
      <Text style={styles.metaBlockLabel}>Map preview</Text>
      <View style={styles.peekRow}>
        <Text numberOfLines={1} style={styles.peekTitle}>
          {props.title}
        </Text>
        <Text style={styles.peekMeta}>{formatCount(props.chapterCount, "chapter")}</Text>
      </View>
      <Text style={styles.sectionHint}>{props.chapterSummary}</Text>
      <MetaBlock label="Authored journeys" text={joinTitles(props.journeys)} />
      <MetaBlock label="Nearby linked places" text={joinTitles(props.nearbyPlaces)} />
      <Pressable
        accessibilityLabel={`Open place, ${props.title}`}
        onPress={props.onOpen}
        style={({ pressed }) => [styles.peekRow, pressed && styles.pressed]}
      >
        <Text style={styles.seeMoreLabel}>Open place</Text>
        <Chevron color={mapPalette.amberDeep} />
      </Pressable>
    </View>
  );
}

function joinTitles(items: Titled): string {
  return joinMetaLine(items.map(({ title }) => title));
}
