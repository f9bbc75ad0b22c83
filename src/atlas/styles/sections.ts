import type { WorldLook } from "./look";

/** Headings, plates and grids of a pane. */
export function sectionStyles(look: WorldLook) {
  const { palette, fonts, edge, row, centered, bold, caps, small, name, prose, italic } = look;
  const { plate, amberInk } = look;
  const wrapping = { ...row, flexWrap: "wrap" } as const;
  const chip = { ...edge, ...centered, backgroundColor: palette.chipSurface };
  return {
    pane: { gap: 22 },
    section: { gap: 10 },
    sectionHeadRow: { ...row, gap: 8 },
    sectionHeadDot: { ...look.disc(5), backgroundColor: palette.chromeTextMuted },
    sectionHeadText: { ...caps, flex: "1 1 auto", fontSize: 11 },
    sectionHeadAside: {
      ...italic,
      maxWidth: "50%",
      fontSize: 14,
      lineHeight: 16,
      textAlign: "right",
    },
    sectionHeadAsideButton: {
      ...chip,
      ...row,
      gap: 3,
      minHeight: 28,
      padding: "0 8px 0 11px",
      borderRadius: 14,
    },
    sectionHeadAsideButtonLabel: { ...small, fontWeight: 600, color: palette.chipText },
    sectionHint: italic,
    stateRow: { ...plate, gap: 6, padding: 16 },
    loadingText: italic,
    missingTitle: { ...prose, fontSize: 18, fontWeight: 600, color: palette.chromeText },
    missingText: prose,
    plate: { ...plate, overflow: "hidden" },
    plateDivider: { height: 1, marginLeft: 14, backgroundColor: palette.hairline },
    plateBlock: { gap: 10, padding: 14 },
    seeMoreRow: { ...row, ...centered, minHeight: 44, outlineOffset: -6 },
    seeMoreLabel: { ...bold, fontSize: 13, color: amberInk },
    factGrid: { ...wrapping, alignItems: "stretch", justifyContent: "space-between", rowGap: 7 },
    factTile: { ...plate, width: "49%", gap: 3, padding: "10px 14px" },
    factRow: { ...row, justifyContent: "space-between", gap: 12, padding: 14 },
    factLabel: caps,
    factValue: { ...name, flexShrink: 1 },
    factValueNumeric: { fontFamily: fonts.sans, fontWeight: 600, fontSize: 16 },
    factRowValue: { textAlign: "right" },
    groupHeader: { ...row, justifyContent: "space-between", gap: 12 },
    groupTitle: { ...name, flexShrink: 1 },
    groupCount: small,
    pills: { ...wrapping, gap: 8 },
    chapterCell: { ...chip, minWidth: 46, height: 38, padding: "0 8px", borderRadius: 10 },
    passagePill: { ...chip, maxWidth: "100%", minHeight: 34, padding: "0 12px", borderRadius: 17 },
    pillLabel: { ...bold, fontWeight: 600, fontSize: 13, color: amberInk },
  } as const;
}
