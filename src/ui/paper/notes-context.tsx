import type { ReactNode } from "react";
import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { Pressable } from "../../platform/view/pressable";
import type { PressableProps, StyleInput, ViewProps } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import type { TextFamily, TextOptions } from "../theme/mobile-text";
import {
  CAPITALS,
  createRowStyles,
  isGiven,
  renderNodeAsText,
  type ThemedProps,
} from "./text-slot";

interface NotesJournalSectionLabelProps extends ThemedProps, ViewProps {}

export function NotesJournalSectionLabel(props: NotesJournalSectionLabelProps): ReactNode {
  return <View {...props}>{renderNodeAsText(props.children, stylesOf(props).section)}</View>;
}

export interface NotesContextTab<Value extends string> {
  readonly value: Value;
  readonly label: string;
  readonly count?: number;
}

interface NotesContextTabRailProps<Value extends string>
  extends ThemedProps,
    Omit<ViewProps, "children"> {
  readonly tabs: readonly NotesContextTab<Value>[];
  readonly active: Value;
  readonly onChange: (value: Value) => void;
}

export function NotesContextTabRail<Value extends string>(
  props: NotesContextTabRailProps<Value>,
): ReactNode {
  const { tabs, active, onChange } = props;
  const styles = stylesOf(props);
  return (
    <View {...props} role="tablist" style={[styles.rail, props.style]}>
      {tabs.map(({ value, label, count }) => {
        const isActive = value === active;
        return (
          <Pressable
            key={value}
            role="tab"
            selected={isActive}
            hitSlop={4}
            style={styles.tab}
            onPress={() => onChange(value)}
          >
            {renderNodeAsText(count, isActive ? styles.activeCount : styles.count)}
            {renderNodeAsText(label, isActive ? styles.activeTab : styles.tabLabel)}
          </Pressable>
        );
      })}
    </View>
  );
}

interface NotesContextReferenceRowProps
  extends ThemedProps,
    Omit<PressableProps, "style" | "children"> {
  readonly icon?: ReactNode;
  readonly chevron?: ReactNode;
  readonly label: ReactNode;
  readonly kind?: ReactNode;
  readonly preview?: ReactNode;
  /** The text only mentions the other; no link was made. */
  readonly unlinked?: boolean | undefined;
  readonly labelFamily?: TextFamily | undefined;
  readonly labelSize?: NonNullable<TextOptions["size"]> | undefined;
  readonly previewFamily?: TextFamily | undefined;
  readonly bordered?: boolean | undefined;
  readonly style?: StyleInput;
}

export function NotesContextReferenceRow(props: NotesContextReferenceRowProps): ReactNode {
  const { kind, preview, unlinked = false, bordered = true } = props;
  const { labelFamily = "ui", labelSize = "body", previewFamily = "body" } = props;
  const styles = stylesOf(props);
  const roles = referenceRolesOf(labelFamily, labelSize, previewFamily)(props);
  return (
    <Pressable
      {...props}
      style={({ pressed }) => [
        styles.reference,
        bordered && styles.ruled,
        pressed && styles.pressed,
        props.style,
      ]}
    >
      {props.icon}
      <View style={styles.main}>
        <View style={styles.topLine}>
          <View style={styles.free}>{renderNodeAsText(props.label, roles.label, 1)}</View>
          {isGiven(kind) && (
            <View>{renderNodeAsText(kind, unlinked ? styles.quietKind : styles.kind, 1)}</View>
          )}
        </View>
        {isGiven(preview) &&
          renderNodeAsText(preview, unlinked ? roles.quietPreview : roles.preview, 2)}
      </View>
      {props.chevron}
    </Pressable>
  );
}

const referenceRoles = new Map<string, ReturnType<typeof createReferenceRoles>>();

function referenceRolesOf(...roles: Parameters<typeof createReferenceRoles>) {
  const key = roles.join(" ");
  const known = referenceRoles.get(key) ?? createReferenceRoles(...roles);
  referenceRoles.set(key, known);
  return known;
}

function createReferenceRoles(
  labelFamily: TextFamily,
  labelSize: NonNullable<TextOptions["size"]>,
  previewFamily: TextFamily,
) {
  return createRowStyles((role) => {
    const isReading = labelFamily === "body";
    const label: TextOptions = {
      family: labelFamily,
      size: labelSize,
      weight: isReading ? "regular" : "bold",
    };
    const preview: TextOptions = {
      family: previewFamily,
      size: "meta",
      weight: previewFamily === "ui" ? "medium" : "regular",
    };
    return {
      label: role(label, isReading ? { lineHeight: 24 } : {}),
      preview: role({ ...preview, tone: "secondary" }, { lineHeight: 22 }),
      quietPreview: role({ ...preview, tone: "muted" }, { lineHeight: 22 }),
    };
  });
}

const stylesOf = createRowStyles((role, { color }) => {
  const hairline = {
    borderBottomWidth: HAIRLINE_WIDTH,
    borderBottomStyle: "solid",
    borderBottomColor: color.borderSubtle,
  } as const;
  const countRole = { family: "ui", size: "meta", weight: "bold" } as const;
  const kindRole = { ...countRole, tracking: "wide" } as const;
  return {
    section: role({ tone: "muted", family: "ui", size: "meta", weight: "bold", tracking: "wide" }),
    rail: { flexDirection: "row", gap: 20, paddingBottom: 8, ...hairline },
    tab: { flexDirection: "row", alignItems: "center", gap: 6, minHeight: 24 },
    count: role({ ...countRole, tone: "muted" }, { minWidth: 12, textAlign: "center" }),
    activeCount: role({ ...countRole, tone: "secondary" }, { minWidth: 12, textAlign: "center" }),
    tabLabel: role({ tone: "muted", family: "ui", weight: "medium" }, { lineHeight: 20 }),
    activeTab: role({ family: "ui", weight: "bold" }, { lineHeight: 20 }),
    reference: {
      flexDirection: "row",
      alignItems: "center",
      gap: 12,
      paddingTop: 12,
      paddingBottom: 12,
    },
    ruled: hairline,
    pressed: { opacity: 0.82 },
    main: { flexGrow: 1, flexShrink: 1, flexBasis: 0, gap: 2 },
    topLine: { flexDirection: "row", alignItems: "baseline", gap: 10 },
    free: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
    kind: role(kindRole, { ...CAPITALS, color: color.amberInk }),
    quietKind: role({ ...kindRole, tone: "muted" }, CAPITALS),
  };
});
