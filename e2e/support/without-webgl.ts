import type { Page } from "@playwright/test";

/** Before the app opens. Also spares a journey the seconds that drawing a map in software takes. */
export async function switchOffWebGL(page: Page): Promise<void> {
  await page.addInitScript(() => {
    const { getContext } = HTMLCanvasElement.prototype;
    Object.assign(HTMLCanvasElement.prototype, {
      getContext(this: HTMLCanvasElement, kind: string) {
        return kind.startsWith("webgl") ? null : getContext.call(this, kind);
      },
    });
  });
}
