import type { ReactNode } from "react";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { getReadingType } from "../../ui/rich-text/prose-style";
import { createThemedStyles } from "../../ui/theme/live-styles";
import type { ChapterLead } from "../model/lead";
import { overviewStyles } from "../styles";
import { WonderCard } from "./wonder-card";

/** In characters. A longer text in large type would fill the sheet and hide that more follows. */
const LONG_LEAD = 200;

export function ChapterOverviewLeadBlock({ label, text, tone, summary }: ChapterLead): ReactNode {
  return (
    <View testID="chapter-overview-lead" style={styles.lead}>
      {tone === "accent" ? (
        <WonderCard label={label} text={text} />
      ) : (
        <LeadRail>
          <Text style={[overviewStyles.label, styles.label]}>{label}</Text>
          <Text style={[styles.text, text.length > LONG_LEAD && styles.longText]}>{text}</Text>
        </LeadRail>
      )}
      {summary && (
        <View style={styles.supporting}>
          <Text style={[overviewStyles.label, styles.supportingLabel]}>Summary</Text>
          <Text style={overviewStyles.paragraph}>{summary}</Text>
        </View>
      )}
    </View>
  );
}

export function LeadRail({ children }: { readonly children: ReactNode }): ReactNode {
  return (
    <View style={styles.row}>
      <View style={styles.rail} />
      <View style={styles.copy}>{children}</View>
    </View>
  );
}

const styles = createThemedStyles(({ colors }) => ({
  lead: { gap: 10 },
  row: { flexDirection: "row", gap: 14 },
  rail: { width: 3, borderRadius: 2, backgroundColor: colors.borderStrong },
  copy: { flex: 1, gap: 8 },
  label: { color: colors.textMuted },
  text: { ...getReadingType(20, 29), color: colors.text },
  longText: getReadingType(17, 26),
  supporting: { gap: 4, paddingTop: 6 },
  supportingLabel: { fontSize: 10, letterSpacing: 0.9 },
}));
