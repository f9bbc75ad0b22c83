import { isInField } from "./field-focus";

/** The style sheet knows it. */
const RINGLESS = "data-ringless";

/** Or by presses. */
let goesByKeys = false;

/** Who presses may type as well, but only in a field and without these. */
const LEADING_KEYS = /^(Tab|Escape|ArrowUp|ArrowDown)$/;

globalThis.window?.addEventListener(
  "pointerdown",
  () => {
    goesByKeys = false;
  },
  true,
);
globalThis.window?.addEventListener(
  "keydown",
  ({ key, target }) => {
    if (goesByKeys || (isInField(target) && !LEADING_KEYS.test(key))) return;
    goesByKeys = true;
    for (const element of document.querySelectorAll(`[${RINGLESS}]`)) {
      element.removeAttribute(RINGLESS);
    }
  },
  true,
);

/**
 * For a focus that the person has not moved. A ring around it is for who goes about by keys. Browsers guess
 * otherwise: one draws it when letters have been typed, another never.
 */
export function placeFocus(element: HTMLElement): void {
  element.toggleAttribute(RINGLESS, !goesByKeys);
  element.focus({ preventScroll: true, ...(goesByKeys && { focusVisible: true }) });
}
