import type { WorldLook } from "./look";

/** The entity of the day, the way into the reader, the shelf of people and the preview. */
export function cardStyles(look: WorldLook) {
  const { palette, row, caps, small, name, prose, headline, plate, active, amberInk, disc } = look;
  const spread = { ...row, justifyContent: "space-between", gap: 12 };
  return {
    wonderCard: { ...plate, gap: 4, padding: "14px 12px 14px 16px" },
    wonderHead: { ...row, gap: 7 },
    wonderRule: { width: 3, height: 11, borderRadius: 2 },
    wonderEyebrow: caps,
    wonderTitleRow: spread,
    wonderName: { ...headline, fontSize: 25, lineHeight: 28 },
    wonderLine: prose,
    chapterScriptureCard: { ...plate, ...active, ...row, gap: 12, padding: "12px 12px 12px 14px" },
    chapterScriptureIcon: { ...disc(38), backgroundColor: palette.chipSurface },
    chapterScriptureEyebrow: { ...caps, color: amberInk },
    shelfScroll: { margin: "0 -20px", scrollPadding: "0 20px" },
    shelfContent: { gap: 8, padding: "0 20px" },
    shelfCard: {
      ...plate,
      ...look.ringInside,
      alignItems: "center",
      width: 136,
      gap: 3,
      padding: "14px 8px 12px",
      textAlign: "center",
    },
    shelfAvatar: { ...disc(48), marginBottom: 5, backgroundColor: palette.plateDeep },
    shelfEyebrow: { ...caps, maxWidth: "100%", fontSize: 9.5, letterSpacing: 0.6 },
    shelfName: { ...name, maxWidth: "100%" },
    shelfMeta: { ...small, maxWidth: "100%", marginTop: "auto", fontSize: 11, wordSpacing: 1 },
    shelfMetaValue: { fontWeight: 700, color: palette.chromeText },
    peekCard: { ...plate, gap: 10, padding: 16, borderRadius: 18 },
    peekRow: spread,
    peekTitle: { ...headline, fontSize: 24, lineHeight: 28 },
    peekMeta: { ...small, fontWeight: 600, color: amberInk },
  } as const;
}
