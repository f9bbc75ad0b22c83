import { afterPaint } from "./system/schedule";

// Without a page, as in a test, nobody waits for a picture.
let isShown = typeof document === "undefined";
let show = () => {};
const shown = isShown
  ? Promise.resolve()
  : new Promise<void>((resolve) => {
      show = resolve;
    });

export function isFirstPictureShown(): boolean {
  return isShown;
}

/** Resolves once people see the app. Whatever they do not see at first comes after it. */
export function afterFirstPicture(): Promise<void> {
  return shown;
}

/** For whoever has just uncovered the app. */
export function announceFirstPicture(): void {
  afterPaint(() => {
    isShown = true;
    show();
  });
}
