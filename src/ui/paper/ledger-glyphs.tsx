import type { ReactNode } from "react";
import { Drawing } from "../../platform/view/svg";
import { Text } from "../../platform/view/text";
import type { MobileTheme } from "../theme/mobile-theme";

export type NotesLedgerKind = "note" | "annotation" | "prayer" | "question";

export const NOTES_LEDGER_MARKS: Readonly<Record<NotesLedgerKind, string>> = {
  note: "¶",
  annotation: "”",
  prayer: "†",
  question: "?",
};

const QUOTE_BOX = { width: 21.3, height: 14.2 };

/** A closing quotation mark: two commas side by side. */
export const NOTES_LEDGER_QUOTE_PATH =
  "M5 0 C8 0 10.4 2.2 10.4 5.4 C10.4 9.9 6.9 13.3 1.8 14.2 L1.3 12.9 C3.9 12 5.6 10.8 6.1 9.6 C5.7 9.8 5.2 9.9 4.7 9.9 C2 9.9 0 7.8 0 5.1 C0 2.2 2.1 0 5 0 Z " +
  "M15.8 0 C18.8 0 21.2 2.2 21.2 5.4 C21.2 9.9 17.7 13.3 12.6 14.2 L12.1 12.9 C14.7 12 16.4 10.8 16.9 9.6 C16.5 9.8 16 9.9 15.5 9.9 C12.8 9.9 10.8 7.8 10.8 5.1 C10.8 2.2 12.9 0 15.8 0 Z";

export function ledgerMarkColor(
  { color }: MobileTheme,
  kind: NotesLedgerKind,
  settled: boolean,
): string {
  if (settled) return color.sageStrong;
  if (kind === "prayer") return color.rust;
  return kind === "question" ? color.textMuted : color.textSecondary;
}

interface NotesLedgerKindGlyphProps {
  readonly kind: NotesLedgerKind;
  readonly color: string;
  readonly size?: number | undefined;
}

export function NotesLedgerKindGlyph({ kind, color, size = 15 }: NotesLedgerKindGlyphProps) {
  if (kind === "annotation")
    return <QuoteMark color={color} width={size} height={(size * 2) / 3} />;
  return (
    <Text accessibilityHidden style={{ color, fontSize: size, lineHeight: size + 2 }}>
      {NOTES_LEDGER_MARKS[kind]}
    </Text>
  );
}

interface QuoteMarkProps {
  readonly color: string;
  readonly width: number;
  readonly height: number;
}

export function QuoteMark({ color, width, height }: QuoteMarkProps): ReactNode {
  return (
    <Drawing width={width} height={height} viewBox={`0 0 ${QUOTE_BOX.width} ${QUOTE_BOX.height}`}>
      <path d={NOTES_LEDGER_QUOTE_PATH} fill={color} />
    </Drawing>
  );
}

export function CheckMark({ color }: { readonly color: string }): ReactNode {
  return (
    <Drawing width={9} height={7} viewBox="0 0 9 7">
      <path
        d="M1 3.4 L3.3 5.7 L8 1"
        fill="none"
        stroke={color}
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Drawing>
  );
}

export function PinnedMark({ color }: { readonly color: string }): ReactNode {
  return (
    <Drawing width={8} height={11} viewBox="0 0 8 11">
      <path d="M1 0 H7 Q8 0 8 1 V11 L4 8 L0 11 V1 Q0 0 1 0 Z" fill={color} />
    </Drawing>
  );
}
