import { useAppTheme } from "./appearance";
import { type PaperTheme, usePaperTheme } from "./paper-theme";

/** The paper theme of the live appearance, on the app's own background. */
export function usePaperSurface(): PaperTheme {
  const { name, fonts, colors } = useAppTheme();
  const paperFonts = {
    sans: fonts.sans,
    reading: fonts.reading || fonts.serif,
    display: fonts.display || fonts.serif,
  };
  return usePaperTheme(name, paperFonts, colors.background);
}
