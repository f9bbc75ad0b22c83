import { createThemedStyles } from "../../ui/theme/live-styles";

/** The preview and the progress card are one card in two states. */
export const importStyles = createThemedStyles(({ colors, fonts }) => {
  const text = { fontFamily: fonts.sans, fontSize: 14, lineHeight: 20 };
  return {
    card: {
      width: "calc(100% - 48px)",
      maxWidth: 420,
      gap: 12,
      padding: 22,
      border: `1px solid ${colors.borderStrong}`,
      borderRadius: 22,
      backgroundColor: colors.surface,
    },
    heading: { fontFamily: fonts.displayStrong, fontSize: 26, lineHeight: 30, color: colors.text },
    muted: { ...text, color: colors.textMuted },
    line: { flexDirection: "row", alignItems: "center", gap: 10 },
    list: { maxHeight: 260 },
    row: { minHeight: 44, borderTop: `1px solid ${colors.border}`, color: colors.accent },
    name: { ...text, flex: 1, fontSize: 15, color: colors.text },
    badge: {
      ...text,
      padding: "0 8px",
      borderRadius: 999,
      fontSize: 10,
      fontWeight: 700,
      letterSpacing: 0.8,
      textTransform: "uppercase",
      color: colors.accentInk,
      backgroundColor: colors.accentSurfaceMuted,
    },
    toggle: { minHeight: 44, justifyContent: "center" },
    toggleLabel: { ...text, fontWeight: 600, color: colors.accentInk },
    button: {
      flex: 1,
      minHeight: 46,
      alignItems: "center",
      justifyContent: "center",
      borderRadius: 14,
      backgroundColor: colors.surfaceMuted,
    },
    primary: { border: `1px solid ${colors.borderAccent}`, backgroundColor: colors.accentSurface },
    buttonLabel: { ...text, fontSize: 15, fontWeight: 700, color: colors.text },
  };
});
