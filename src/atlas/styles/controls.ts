import type { WorldLook } from "./look";

/** Search, lens, pills and the mode rail. */
export function controlStyles(look: WorldLook) {
  const { palette, fonts, edge, row, centered, bold, caps, active, disc } = look;
  const capsule = { ...edge, ...row, ...centered, borderRadius: 999 };
  const rail = { width: "100%", maxWidth: 416 };
  // Phones zoom in on a field with smaller letters.
  const typed = { fontFamily: fonts.sans, fontSize: "16px", color: palette.chromeText };
  return {
    roundButton: { ...disc(34), ...edge, backgroundColor: palette.plate },
    roundButtonDisabled: { opacity: 0.4 },
    searchField: {
      ...edge,
      ...row,
      gap: 8,
      height: 44,
      padding: "0 12px",
      borderRadius: 14,
      backgroundColor: palette.chipSurface,
    },
    searchFieldFocused: { borderColor: palette.amberDeep },
    searchInputWrap: { flex: 1, alignSelf: "stretch" },
    searchInput: { ...typed, flex: 1, textOverflow: "ellipsis" },
    searchInputCovered: { opacity: 0 },
    searchDeferredPressable: { position: "absolute", inset: 0, justifyContent: "center" },
    searchDeferredLabel: typed,
    searchDeferredPlaceholder: { ...typed, color: palette.chromeTextMuted },
    searchClear: { ...bold, fontSize: 12, color: look.amberInk },
    collapsedSearchPressable: rail,
    collapsedExploreRow: { ...rail, ...row, gap: 6 },
    collapsedExplorePill: {
      ...capsule,
      flex: 1,
      gap: 4,
      height: 26,
      padding: "0 4px",
      backgroundColor: look.opaque,
    },
    collapsedExploreLabel: { ...bold, fontWeight: 600, fontSize: 10.5 },
    collapsedExploreCount: {
      ...bold,
      fontSize: 10.5,
      fontVariantNumeric: "tabular-nums",
      color: palette.chromeText,
    },
    chipsRow: { ...row, flexWrap: "wrap", gap: 10 },
    lensSegmentedControl: { width: "100%" },
    chip: { ...capsule, ...active, gap: 6, height: 30, padding: "0 12px" },
    chipLabel: { ...bold, fontSize: 13, color: palette.chipTextActive },
    modeRail: { ...capsule, alignSelf: "center", padding: 3, backgroundColor: palette.plateDeep },
    modeRailOption: {
      ...capsule,
      minWidth: 96,
      height: 32,
      padding: "0 14px",
      borderColor: "transparent",
    },
    modeRailOptionActive: active,
    modeRailOptionLabel: { ...caps, fontSize: 11 },
    modeRailOptionLabelActive: { color: palette.chipTextActive },
  } as const;
}
