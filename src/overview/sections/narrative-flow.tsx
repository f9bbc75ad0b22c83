import type { ReactNode } from "react";
import type { ChapterStudyPayload } from "../../contracts/chapter-study";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { getReadingType } from "../../ui/rich-text/prose-style";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { getNarrativeFlowParts } from "../model/narrative-flow";
import { overviewStyles } from "../styles";
import { Section } from "./section";

export function ChapterOverviewNarrativeFlowSection(props: {
  readonly chapterStudy: ChapterStudyPayload;
}): ReactNode {
  const parts = getNarrativeFlowParts(props.chapterStudy.narrativeArc);
  if (parts.length === 0) return null;
  return (
    <Section label="Narrative flow">
      <View>
        {parts.map(({ key, label, text, accent }, index) => {
          const isLast = index === parts.length - 1;
          return (
            <View key={key} style={[styles.row, !isLast && styles.followed]}>
              <View style={styles.marker}>
                <View style={[styles.dot, accent && styles.accentDot]} />
                {!isLast && <View style={styles.connector} />}
              </View>
              <View style={[styles.copy, !isLast && styles.aboveNext]}>
                <Text style={[overviewStyles.label, styles.label, !accent && styles.quietLabel]}>
                  {label}
                </Text>
                <Text style={[styles.text, accent && styles.accentText]}>{text}</Text>
              </View>
            </View>
          );
        })}
      </View>
    </Section>
  );
}

const styles = createThemedStyles(({ colors }) => ({
  row: { flexDirection: "row", gap: 10 },
  followed: { minHeight: 72 },
  marker: { width: 18, alignItems: "center", gap: 4, paddingTop: 4 },
  dot: { width: 8, height: 8, borderRadius: "50%", backgroundColor: colors.handle },
  accentDot: { backgroundColor: colors.accent },
  connector: { flex: 1, width: 1, backgroundColor: colors.borderStrong },
  copy: { flex: 1, gap: 4 },
  aboveNext: { paddingBottom: 16 },
  label: { fontSize: 10, lineHeight: 16 },
  quietLabel: { color: colors.textMuted },
  text: { ...getReadingType(15, 22), color: colors.textBody },
  accentText: { color: colors.text },
}));
