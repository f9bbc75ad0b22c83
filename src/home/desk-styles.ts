import { HAIRLINE_WIDTH } from "../platform/view/hairline";
import { createStyleSheet } from "../platform/view/style-sheet";
import type { Style } from "../platform/view/types";
import type { AppTheme } from "../ui/theme/appearance";
import { getDeskInk } from "../ui/theme/desk-ink";
import type { AppFonts } from "../ui/theme/presets";
import { scaleReadingMetric } from "../ui/theme/reader-appearance";

export const DESK_GUTTER = 20;
export const DESK_CARD_GAP = 10;

export type DeskStyles = ReturnType<typeof createDeskStyles>;

type Colors = AppTheme["colors"];

const ROW: Style = { flexDirection: "row", alignItems: "center" };
const CENTERED: Style = { alignItems: "center", justifyContent: "center" };

/** Home's styles. Its texts follow the reader's text size. */
export function createDeskStyles(colors: Colors, fonts: AppFonts, dark: boolean, textScale = 1) {
  return createStyleSheet({
    ...createTexts(colors, fonts, dark, textScale),
    ...createBoxes(colors, getDeskInk(dark).sage),
  });
}

function createTexts(colors: Colors, fonts: AppFonts, dark: boolean, textScale: number) {
  const { sage, rust } = getDeskInk(dark);
  const scale = (length: number) => scaleReadingMetric(length, { textScale });
  const type = (fontFamily: string, color: string, size: number, lineHeight?: number): Style => ({
    fontFamily,
    color,
    fontSize: scale(size),
    ...(lineHeight !== undefined && { lineHeight: scale(lineHeight) }),
  });
  const capitals = (color: string, letterSpacing: number): Style => ({
    ...type(fonts.sans, color, 9.5),
    fontWeight: 700,
    letterSpacing,
    textTransform: "uppercase",
  });
  const summary = type(fonts.sans, colors.textMuted, 12.5, 17.5);
  return {
    eyebrow: capitals(colors.accentDeep, 1.3),
    greeting: { ...type(fonts.display, colors.text, 34, 38), letterSpacing: -0.5 },
    bandLabel: capitals(sage, 1.3),
    bandLabelSage: { color: sage },
    bandLabelAmber: { color: colors.accentDeep },
    bandAction: type(fonts.sans, colors.textSubtle, 12),
    heroTitle: { ...type(fonts.display, colors.text, 27, 30), letterSpacing: -0.2 },
    heroWonder: summary,
    countLabel: {
      ...type(fonts.sans, sage, 11.5),
      fontWeight: 600,
      fontVariantNumeric: "tabular-nums",
    },
    thoughtEmptyLabel: type(fonts.sans, sage, 13.5),
    chipNoteTitle: type(fonts.serif, colors.text, 15, 18),
    referenceBadgeLabel: capitals(sage, 0.7),
    thoughtTime: type(fonts.sans, colors.textSubtle, 10.5),
    annotationQuote: type(fonts.readingItalic, colors.textMuted, 15.5, 20.5),
    notePreview: summary,
    discoverEyebrow: capitals(sage, 1.1),
    discoverEyebrowRust: { color: rust },
    discoverEyebrowSage: { color: sage },
    discoverEyebrowAmber: { color: colors.accentDeep },
    discoverTitle: type(fonts.display, colors.text, 26, 29),
    discoverBody: summary,
    discoverModuleTitle: { ...capitals(colors.textSubtle, 1.2), lineHeight: scale(12) },
    discoverRouteTitle: { ...type(fonts.sans, colors.textBody, 13), fontWeight: 600 },
    discoverRouteMeta: { ...type(fonts.sans, colors.textSubtle, 11), letterSpacing: 0.4 },
  } satisfies Record<string, Style>;
}

function createBoxes(colors: Colors, sage: string) {
  const hairline = (color: string) => `${HAIRLINE_WIDTH}px solid ${color}`;
  const dashed = `1px dashed ${sage}`;
  return {
    screenContent: { paddingLeft: DESK_GUTTER, paddingRight: DESK_GUTTER },
    column: { gap: 30 },
    columnWide: { width: "100%", maxWidth: 680, alignSelf: "center" },
    masthead: { ...ROW, alignItems: "flex-end", gap: 12 },
    mastheadCopy: { flex: 1, gap: 6 },
    mastheadActions: { ...ROW, gap: 8 },
    discButton: { ...disc(40), border: hairline(colors.border), backgroundColor: colors.surface },
    band: { gap: 12 },
    bandHeaderRow: { ...ROW, gap: 10 },
    bandRule: { flex: 1, height: HAIRLINE_WIDTH, backgroundColor: colors.border },
    fullWidthCard: { width: "100%" },

    heroCard: {
      flexDirection: "row",
      gap: 12,
      padding: 16,
      border: hairline(colors.borderAccent),
      borderRadius: 11,
      backgroundColor: colors.surface,
    },
    heroCopy: { flex: 1, gap: 6 },
    heroTopRow: { ...ROW, gap: 12 },
    heroFootSpacer: { flex: 1 },
    heroActionColumn: { alignItems: "flex-end", justifyContent: "space-between", gap: 10 },
    heroActionDisc: { ...disc(38), backgroundColor: colors.accent },
    countItem: { ...ROW, gap: 4 },
    deckContent: { gap: DESK_CARD_GAP },
    dotRow: { ...ROW, justifyContent: "center", gap: 6 },
    dot: { ...disc(5), backgroundColor: colors.dotInactive },
    dotActive: { backgroundColor: colors.accent },

    thoughtStack: { gap: DESK_CARD_GAP },
    thoughtStackFlat: { gap: 0 },
    thoughtHeadRow: { ...ROW, justifyContent: "space-between", gap: 8 },
    thoughtFooter: { ...ROW, justifyContent: "space-between", gap: 12 },
    thoughtEmptyBox: { ...ROW, ...CENTERED, gap: 8, padding: 20, border: dashed, borderRadius: 12 },
    newNoteButton: { ...CENTERED, width: 27, height: 27, border: dashed, borderRadius: 8 },
    annotationCardContent: { gap: 6 },
    annotationRow: { ...ROW, gap: 8 },
    annotationTime: { marginLeft: "auto" },
    noteTitleRow: { ...ROW, gap: 8 },
    noteTitleRule: { flex: 1, height: HAIRLINE_WIDTH, backgroundColor: sage, opacity: 0.72 },
    referenceBadge: { padding: "2px 6px", border: hairline(sage), borderRadius: 5 },

    discoverStack: { gap: 14 },
    discoverHeadCopy: { gap: 4 },
    discoverTitleRow: { ...ROW, gap: 10 },
    discoverSublineGap: { marginTop: 2 },
    discoverMedia: { overflow: "clip", border: hairline(colors.border), borderRadius: 14 },
    discoverPlateImage: { width: "100%", aspectRatio: "16 / 9" },
    discoverModule: { gap: 8, borderRadius: 14 },
    discoverRouteRow: {
      ...ROW,
      gap: 10,
      padding: "11px 12px",
      border: hairline(colors.border),
      borderRadius: 12,
    },
    discoverRouteLead: { flex: 1, gap: 2 },
    pressed: { opacity: 0.62 },
  } satisfies Record<string, Style>;
}

function disc(size: number): Style {
  return { ...CENTERED, width: size, height: size, borderRadius: size / 2 };
}
