import { PROSE } from "../ui/rich-text/prose-style";
import { createThemedStyles } from "../ui/theme/live-styles";
export const themeStyles = createThemedStyles(({ colors, fonts }) => {
  const accent = colors.accentInk;
  const sans = { fontFamily: fonts.sans };
  return {
    hero: { paddingBottom: 10 },
    body: { gap: 30 },
    prose: PROSE,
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
    stats: { ...sans, fontSize: 12, lineHeight: 18, fontWeight: 600, color: colors.textMuted },
    note: { ...sans, fontSize: 12, lineHeight: 18, color: colors.textMuted },
    references: { gap: 10, paddingTop: 6 },
    referencesLabel: { ...sans, fontSize: 12, fontWeight: 700, color: colors.textMuted },
  };
});
