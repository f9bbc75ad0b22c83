import type { WorldLook } from "./look";

/** The one shape of row, and the lists made of it. */
export function rowStyles(look: WorldLook) {
  const { palette, edge, row, bold, caps, small, name, active, amberInk, disc } = look;
  return {
    streamRow: {
      ...row,
      ...look.ringInside,
      gap: 12,
      minHeight: 54,
      margin: "0 -8px",
      padding: 8,
      borderRadius: 12,
    },
    streamRowContained: {
      margin: 0,
      padding: "10px 12px 10px 14px",
      borderRadius: 0,
      outlineOffset: -6,
    },
    streamIconDisc: {
      ...disc(32),
      ...edge,
      borderColor: "transparent",
      backgroundColor: palette.plateDeep,
    },
    streamIconDiscCurrent: active,
    streamBody: { flex: 1, gap: 2 },
    streamEyebrow: { ...caps, fontSize: 9.5, lineHeight: 12 },
    streamName: name,
    streamSublineRow: { ...row, gap: 5 },
    streamTeaser: small,
    streamMeta: { ...small, fontSize: 11, lineHeight: 14, maxWidth: 92, textAlign: "right" },
    refBadge: {
      ...bold,
      fontSize: 10.5,
      lineHeight: 16,
      padding: "0 6px",
      borderRadius: 6,
      color: amberInk,
      backgroundColor: palette.plateDeep,
    },
    refMore: { ...small, fontSize: 11, color: amberInk },
    refMoreCount: { fontWeight: 700 },
    rootListContent: { padding: "0 20px 32px" },
    rootListTop: { paddingTop: 16 },
    rootListHeader: { gap: 14, paddingBottom: 16 },
    rootListSectionHeader: { justifyContent: "center", minHeight: 38, padding: "6px 0 4px" },
  } as const;
}
