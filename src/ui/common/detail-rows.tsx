import { ArrowRight } from "lucide-react";
import type { ReactNode } from "react";
import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import type { StyleInput } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { createThemedStyles } from "../theme/live-styles";
import { colors } from "../theme/theme";

export interface DetailRow {
  readonly key: string;
  readonly title: string;
  readonly subline: string;
  /** With it, the row has an arrow. */
  readonly onPress?: (() => void) | undefined;
}

interface DetailRowsProps {
  readonly rows: readonly DetailRow[];
  /** The page's: the rules reach out by it, while the text stays in line with the rest. */
  readonly sideInset: number;
}

/** The rows of a section of a study page, from edge to edge. */
export function DetailRows({ rows, sideInset }: DetailRowsProps): ReactNode {
  const inset = { paddingLeft: sideInset, paddingRight: sideInset };
  return (
    <View style={{ margin: `-8px ${-sideInset}px` }}>
      {rows.map((row, index) => (
        <Row key={row.key} row={row} style={[styles.row, inset, index > 0 && styles.ruled]} />
      ))}
    </View>
  );
}

function Row({ row, style }: { readonly row: DetailRow; readonly style: StyleInput }): ReactNode {
  const texts = (
    <View style={styles.texts}>
      <Text style={styles.title}>{row.title}</Text>
      {row.subline && <Text style={styles.subline}>{row.subline}</Text>}
    </View>
  );
  if (!row.onPress) return <View style={style}>{texts}</View>;
  return (
    <Pressable
      role="link"
      onPress={row.onPress}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      {texts}
      <Icon glyph={ArrowRight} size={16} color={colors.textMuted} />
    </Pressable>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 14,
    paddingTop: 13,
    paddingBottom: 13,
    outlineOffset: -2,
  },
  ruled: { borderTop: `${HAIRLINE_WIDTH}px solid ${colors.border}` },
  pressed: { opacity: 0.78 },
  texts: { flex: 1, gap: 3, fontFamily: fonts.sans },
  title: { fontSize: 15, lineHeight: 21, fontWeight: 600, color: colors.text },
  subline: { fontSize: 13, lineHeight: 19, color: colors.textMuted },
}));
