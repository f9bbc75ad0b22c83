const LIGHT_INK = { sage: "#5E7459", rust: "#B0441C" };
const DARK_INK = { sage: "#8FA58C", rust: "#C46A40" };

/** What is written on a desk beside black and amber. */
export function getDeskInk(dark: boolean): Readonly<typeof LIGHT_INK> {
  return dark ? DARK_INK : LIGHT_INK;
}
