import { withAlpha } from "../../ui/theme/with-alpha";
import type { WorldLook } from "./look";

/** The sheet of a narrow window and the side pane of a wide one. */
export function sheetStyles({ palette, edge, row, lifted, headline, small, disc }: WorldLook) {
  // Opaque: the map's lines would run through the words.
  const surface = { ...edge, ...lifted, backgroundColor: withAlpha(palette.chromeSurface, 1) };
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
    sheetHeaderContent: { alignSelf: "stretch", padding: "0 16px 10px", borderBottom: rule },
    sheetDockContent: { padding: "12px 16px 0" },
    sheetScrollContent: { padding: "16px 20px 0" },
    iconButtonSmall: { ...disc(38), ...edge, backgroundColor: palette.chipSurface },
    sidebarPanel: { ...surface, position: "absolute", borderRadius: 22, overflow: "hidden" },
    sidebarHeader: { ...row, gap: 10, padding: 14, borderBottom: rule },
    sidebarHeaderCopy: { flex: 1 },
    sidebarTitle: { ...headline, fontSize: 24, lineHeight: 28 },
    sidebarScroll: { flex: 1 },
    sidebarScrollContent: { padding: "16px 20px 0" },
    sidebarDock: {
      ...surface,
      ...row,
      position: "absolute",
      gap: 10,
      padding: 10,
      borderRadius: 22,
    },
    sidebarDockMain: { ...row, flex: 1, gap: 10 },
    sidebarDockCopy: { flex: 1 },
    sidebarDockTitle: { ...headline, fontSize: 22, lineHeight: 26 },
    sidebarDockSubtitle: small,
  } as const;
}
