import type { ReactNode } from "react";
import { formatNumber } from "../../core/text";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { DETAIL_COUNT } from "../rich-text/detail-type";
import { createThemedStyles } from "../theme/live-styles";
import { SectionHeader } from "./section-header";

interface SearchDetailSectionProps {
  readonly label: string;
  readonly trailingAction?: ReactNode;
  readonly children: ReactNode;
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  section: { gap: 12 },
  count: { ...DETAIL_COUNT, fontFamily: fonts.sans, color: colors.textMuted },
}));

export function SearchDetailSection(props: SearchDetailSectionProps): ReactNode {
  return (
    <View role="group" accessibilityLabel={props.label} style={styles.section}>
      <SectionHeader label={props.label} trailing={props.trailingAction} />
      {props.children}
    </View>
  );
}

/** For the end of a section's header. */
export function SearchDetailSectionCount({ value }: { readonly value: number }): ReactNode {
  return <Text style={styles.count}>{formatNumber(value)}</Text>;
}
