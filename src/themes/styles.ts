import { HAIRLINE_WIDTH } from "../platform/view/hairline";
import { getProseStyle } from "../ui/rich-text/prose-style";
import { getAccentInk } from "../ui/theme/accent-ink";
import { createAppearanceStyles } from "../ui/theme/live-styles";

export const themeStyles = createAppearanceStyles((appearance) => {
  const { colors, fonts } = appearance.theme;
  const accent = getAccentInk(appearance.theme);
  const sans = { fontFamily: fonts.sans };
  const capsule = {
    ...sans,
    minHeight: 36,
    flexDirection: "row",
    alignItems: "center",
    gap: 7,
    padding: "0 12px",
    border: `${HAIRLINE_WIDTH}px solid ${colors.borderStrong}`,
    fontSize: 13,
    fontWeight: 600,
    fontVariantNumeric: "lining-nums tabular-nums",
  } as const;
  return {
    hero: { paddingBottom: 10 },
    body: { gap: 30 },
    prose: getProseStyle(appearance),
    pressed: { opacity: 0.78 },
    textButton: {
      ...sans,
      alignSelf: "flex-start",
      borderRadius: 4,
      fontSize: 14,
      lineHeight: 20,
      fontWeight: 700,
      color: accent,
    },
    promptTitle: { ...sans, fontSize: 16, lineHeight: 22, fontWeight: 600, color: colors.text },
    stats: { ...sans, fontSize: 12, lineHeight: 18, fontWeight: 600, color: colors.textMuted },
    note: { ...sans, fontSize: 12, lineHeight: 18, color: colors.textMuted },
    wrap: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
    pill: { ...capsule, borderRadius: 999, backgroundColor: colors.surface, color: colors.text },
    openPill: { borderColor: colors.borderAccent, backgroundColor: colors.accentSurfaceMuted },
    pillCount: { fontSize: 12, fontWeight: 500, color: colors.textMuted },
    accent: { color: accent },
    references: { gap: 10, paddingTop: 6 },
    referencesLabel: { ...sans, fontSize: 12, fontWeight: 700, color: colors.textMuted },
    chip: { ...capsule, borderRadius: 10, backgroundColor: colors.surfaceMuted, color: accent },
  };
});
