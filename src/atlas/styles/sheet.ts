import { SIDE_PANE_FOOT, SIDE_PANE_INSET } from "../model/layout";
import type { WorldLook } from "./look";

/** The sheet of a narrow window and the side pane of a wide one. */
export function sheetStyles({ palette, opaque, edge, row, lifted, headline, caps }: WorldLook) {
  // Opaque: the map's lines would run through the words.
  const surface = { ...edge, ...lifted, backgroundColor: opaque };
  const rule = `1px solid ${palette.chromeBorder}`;
  return {
    sheetLayer: { position: "absolute", inset: 0, zIndex: 26 },
    sheetBackground: { ...surface, borderTopLeftRadius: 22, borderTopRightRadius: 22 },
    sheetHandleWithMasthead: { alignItems: "center", paddingTop: 8, gap: 6 },
    sheetHandleIndicator: {
      width: 36,
      height: 4,
      borderRadius: 2,
      backgroundColor: palette.chromeTextMuted,
      opacity: 0.4,
    },
    sheetHeaderContent: { alignSelf: "stretch", padding: "0 16px 13px", borderBottom: rule },
    sheetDockContent: { padding: "12px 16px 0" },
    sheetScrollContent: { padding: "16px 20px 0" },
    sidebarPanel: {
      ...surface,
      position: "absolute",
      left: SIDE_PANE_INSET,
      bottom: SIDE_PANE_FOOT,
      zIndex: 26,
      borderRadius: 22,
      overflow: "hidden",
    },
    sidebarHeader: { ...row, gap: 12, padding: "12px 14px" },
    sidebarMasthead: { padding: "0 14px 12px" },
    sidebarOverline: caps,
    // It takes the focus only to be read out.
    sidebarHeaderCopy: { flex: 1, alignItems: "center", outline: "none" },
    sidebarTitle: { ...headline, fontSize: 24, lineHeight: 28 },
    sidebarScroll: { flex: 1, borderTop: rule },
    sidebarScrollContent: { padding: "16px 20px 0" },
    sidebarDock: {
      ...surface,
      ...row,
      position: "absolute",
      left: SIDE_PANE_INSET,
      zIndex: 26,
      gap: 12,
      padding: "12px 14px",
      borderRadius: 22,
    },
    sidebarDockMain: { ...row, flex: 1, gap: 10 },
  } as const;
}
