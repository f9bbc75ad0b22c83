import type { ReactNode } from "react";
import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { Pressable } from "../../platform/view/pressable";
import type { PressableProps, StyleInput } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import {
  CAPITALS,
  createRowStyles,
  isGiven,
  renderNodeAsText,
  type ThemedProps,
} from "./text-slot";

interface NotesJournalEntryProps extends ThemedProps, Omit<PressableProps, "style" | "children"> {
  readonly date?: ReactNode;
  readonly title: ReactNode;
  readonly metadata?: ReactNode;
  readonly summary?: ReactNode;
  readonly openLabel?: ReactNode;
  readonly selectedControl?: ReactNode;
  readonly chevron?: ReactNode;
  readonly deleteAction?: ReactNode;
  readonly active?: boolean | undefined;
  readonly titleTone?: "accent" | "default" | undefined;
  readonly bordered?: boolean | undefined;
  readonly style?: StyleInput;
  readonly children?: ReactNode;
}

export function NotesJournalEntry(props: NotesJournalEntryProps): ReactNode {
  const { date, metadata, summary, openLabel, selectedControl, chevron } = props;
  const { active = false, selected = false, bordered = true, titleTone } = props;
  const styles = stylesOf(props);
  return (
    <Pressable
      {...props}
      style={({ pressed }) => [
        styles.entry,
        bordered && styles.ruled,
        (active || selected) && styles.active,
        pressed && styles.pressed,
        props.style,
      ]}
    >
      {isGiven(selectedControl) && <View style={styles.cell}>{selectedControl}</View>}
      <View style={styles.main}>
        <View style={styles.headline}>
          <View style={styles.main}>
            {renderNodeAsText(
              props.title,
              titleTone === "accent" ? styles.accentTitle : styles.title,
              1,
            )}
          </View>
          {isGiven(date) && <View>{renderNodeAsText(date, styles.date, 1)}</View>}
        </View>
        {isGiven(metadata) && renderNodeAsText(metadata, styles.metadata, 1)}
        {isGiven(summary) && renderNodeAsText(summary, styles.summary, 2)}
        {props.children}
      </View>
      {isGiven(openLabel) && renderNodeAsText(openLabel, styles.openLabel, 1)}
      {isGiven(chevron) && <View style={styles.cell}>{chevron}</View>}
      {props.deleteAction}
    </Pressable>
  );
}

const stylesOf = createRowStyles((role, { color }) => {
  const small = { tone: "muted", family: "ui", size: "meta" } as const;
  const title = role({}, { fontSize: 20, lineHeight: 26 });
  return {
    entry: {
      flexDirection: "row",
      alignItems: "flex-start",
      gap: 12,
      paddingTop: 14,
      paddingBottom: 14,
    },
    ruled: {
      borderBottomWidth: HAIRLINE_WIDTH,
      borderBottomStyle: "solid",
      borderBottomColor: color.borderSubtle,
    },
    active: { backgroundColor: color.surface },
    pressed: { opacity: 0.82 },
    cell: { minHeight: 26, alignItems: "center", justifyContent: "center" },
    main: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
    headline: { flexDirection: "row", alignItems: "baseline", gap: 10 },
    title,
    accentTitle: { ...title, color: color.amberInk },
    date: role({ ...small, weight: "semibold" }),
    metadata: role({ ...small, weight: "medium" }, { lineHeight: 18 }),
    summary: role(
      { tone: "secondary", family: "ui" },
      { fontSize: 14, lineHeight: 20, paddingTop: 2 },
    ),
    openLabel: role({ ...small, weight: "bold" }, { ...CAPITALS, lineHeight: 26 }),
  };
});
