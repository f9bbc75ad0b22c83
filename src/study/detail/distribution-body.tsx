import type { ReactNode } from "react";
import { readableReference } from "../../core/books";
import { formatNumber, isolateHebrew } from "../../core/text";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import {
  type DistributionOccurrence,
  getDistributionOccurrences,
} from "../../repositories/words/distribution-occurrences";
import { useKeptRead, valueOfRead } from "../../ui/common/use-read";
import { getReadingType } from "../../ui/rich-text/prose-style";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { groupBySourceForm } from "../model/distribution";
import { type DistributionRoute, getAnchorVerseId } from "../model/route";
import { Section } from "./section";
import { pageStyles } from "./styles";
import type { Showing } from "./use-showing";

interface DistributionDetailBodyProps {
  readonly showing: Showing;
  readonly route: DistributionRoute;
}

/** The verses in which a word has one sense or one rendering, by the form that it has there. */
export function DistributionDetailBody({ showing, route }: DistributionDetailBodyProps): ReactNode {
  const { key, lexiconId, axis, value, detail, count } = route;
  const read = useKeptRead(showing.kept.distributions, key, () =>
    getDistributionOccurrences(
      lexiconId,
      axis === "sense" ? { senseId: value } : { surface: value },
    ),
  );
  const occurrences = valueOfRead(read) ?? [];
  const shown = occurrences.length;
  if (shown === 0 && !detail) return null;
  const anchorVerseId = getAnchorVerseId(showing.anchor);
  return (
    <>
      {detail && <Text style={styles.detail}>{detail}</Text>}
      <Section
        label="In Scripture"
        trailing={
          shown > 0 && shown < count
            ? `${formatNumber(shown)} of ${formatNumber(count)}`
            : formatNumber(shown)
        }
      >
        <View style={styles.groups}>
          {groupBySourceForm(occurrences).map((group) => (
            <View key={group.sourceForm} style={styles.group}>
              <View style={styles.header}>
                <Text numberOfLines={1} style={styles.form}>
                  {isolateHebrew(group.sourceForm)}
                </Text>
                <Text style={pageStyles.count}>{formatNumber(group.occurrences.length)}</Text>
              </View>
              <View style={styles.grid}>
                {group.occurrences.map((occurrence) => (
                  <OccurrenceCard
                    key={`${occurrence.verseId}#${occurrence.occurrenceIndex}`}
                    {...occurrence}
                    isActive={occurrence.verseId === anchorVerseId}
                    onPress={() => showing.links.onPressReference(occurrence.reference)}
                  />
                ))}
              </View>
            </View>
          ))}
        </View>
      </Section>
    </>
  );
}

function OccurrenceCard(
  props: DistributionOccurrence & { readonly isActive: boolean; readonly onPress: () => void },
): ReactNode {
  const { reference, shortReference, surface, sourceForm, isActive } = props;
  return (
    <Pressable
      accessibilityLabel={`${readableReference(reference)}, ${surface || sourceForm}${isActive ? ", the verse you came from" : ""}`}
      onPress={props.onPress}
      style={({ pressed }) => [
        styles.card,
        isActive && styles.activeCard,
        pressed && pageStyles.pressed,
      ]}
    >
      <Text numberOfLines={1} style={[styles.reference, isActive && styles.activeReference]}>
        {shortReference}
      </Text>
      <Text numberOfLines={1} style={styles.surface}>
        {surface || "—"}
      </Text>
    </Pressable>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  detail: { ...getReadingType(16, 27), color: colors.textReading },
  groups: { gap: 16 },
  group: { gap: 6 },
  header: { flexDirection: "row", alignItems: "baseline", gap: 8 },
  form: { fontFamily: fonts.serif, fontSize: 17, lineHeight: 28, color: colors.text },
  grid: { display: "grid", gridTemplateColumns: "repeat(4, minmax(0, 1fr))", gap: 8 },
  card: {
    minHeight: 44,
    justifyContent: "center",
    padding: "4px 3px",
    borderRadius: 10,
    border: `1px solid ${colors.borderStrong}`,
    textAlign: "center",
  },
  activeCard: { borderColor: colors.borderAccent, backgroundColor: colors.accentSurfaceMuted },
  reference: {
    fontFamily: fonts.sans,
    fontSize: 11,
    lineHeight: 15,
    fontWeight: 600,
    color: colors.text,
  },
  activeReference: { color: colors.accentInk },
  surface: { fontFamily: fonts.reading, fontSize: 13, lineHeight: 16, color: colors.textMuted },
}));
