import type { WorldLook } from "./look";

/** The faces of the sheet at its lowest. */
export function dockStyles({ palette, edge, row, caps, small, headline, disc }: WorldLook) {
  const title = { ...headline, fontSize: 22, lineHeight: 26 };
  return {
    dockRoot: { gap: 12 },
    dockEntityRow: { ...row, gap: 12 },
    dockEntityStripe: { alignSelf: "stretch", width: 3, borderRadius: 2 },
    dockEntityInfo: { flex: 1 },
    dockEntityName: title,
    dockEntityMeta: small,
    dockCloseButton: { ...disc(30), backgroundColor: palette.chromeText },
    dockTrace: { gap: 6 },
    dockTraceCount: { ...caps, textAlign: "center" },
    stepNav: { ...row, gap: 12 },
    stepNavButton: { ...disc(38), ...edge, backgroundColor: palette.chipSurface },
    stepInfo: { flex: 1, minHeight: 38, justifyContent: "center" },
    stepPlace: { ...title, textAlign: "center" },
  } as const;
}
