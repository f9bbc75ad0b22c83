interface StartTheme {
  readonly isDark: boolean;
  readonly ground: string;
}

/**
 * What the page began with, before any of the app was there: the person's own theme, or the phone's
 * while nothing is chosen. `index.html` decides.
 */
export function getStartTheme(): StartTheme {
  const { dataset, style } = document.documentElement;
  const ground = style.getPropertyValue("--splash-ground");
  return { isDark: dataset.start === "dark", ground: ground || "#F8F3EA" };
}
