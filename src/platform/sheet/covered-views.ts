const screens = new WeakMap<Element, HTMLElement>();
const coveringSheets = new Set<Element>();

/** Names what lies beneath the sheets of a layer. */
export function setScreenBeneath(layer: Element, screen: HTMLElement): void {
  screens.set(layer, screen);
}

/**
 * Puts the screen and the earlier sheets out of reach for keys and screen readers, as the backdrop does
 * for a finger. Bars on the keyboard stand outside both. Returns the end of it.
 */
export function coverBeneath(layer: Element, sheet: Element): () => void {
  const root = [...layer.children].find((child) => child.contains(sheet)) ?? sheet;
  coveringSheets.add(root);
  update(layer);
  return () => {
    coveringSheets.delete(root);
    update(layer);
  };
}

function update(layer: Element): void {
  const sheets = [...layer.children];
  const top = sheets.findLastIndex((sheet) => coveringSheets.has(sheet));
  for (const [index, sheet] of sheets.entries()) sheet.toggleAttribute("inert", index < top);
  screens.get(layer)?.toggleAttribute("inert", top >= 0);
}
