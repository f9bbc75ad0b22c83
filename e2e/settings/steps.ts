import { expect, type Locator, type Page } from "@playwright/test";
import { openApp, waitForServiceWorker } from "../start/steps";

export async function openSettings(page: Page, section: string): Promise<void> {
  await openApp(page, `/settings?section=${section}`);
  await expect(page.getByTestId("settings-screen")).toBeVisible();
}

/** Picks a file with this content under "Import notes". */
export async function pickNotesFile(page: Page, content: object): Promise<void> {
  const chooser = page.waitForEvent("filechooser");
  await page.getByTestId("settings-import-notes").click();
  const buffer = Buffer.from(JSON.stringify(content));
  await (await chooser).setFiles({ name: "notes.json", mimeType: "application/json", buffer });
}

export function alertOf(page: Page): Locator {
  return page.getByTestId("alert");
}

/** Sends the form that the system sends when another app shares with this one. */
export async function shareWithApp(page: Page, text: string): Promise<void> {
  await waitForServiceWorker(page);
  await submitShare(page, "", text);
}

/** The same from whatever page is open. */
export async function submitShare(page: Page, origin: string, text: string): Promise<void> {
  await page.evaluate(
    ([action, value]) => {
      const form = Object.assign(document.createElement("form"), { method: "POST", action });
      const field = { type: "hidden", name: "text", value };
      form.append(Object.assign(document.createElement("input"), field));
      document.body.append(form);
      form.submit();
    },
    [`${origin}/handle-share`, text] as const,
  );
}

/** From the next page on, as after the share sheet or a tap on the app's icon. */
export async function simulateOwnWindow(page: Page): Promise<void> {
  await page.addInitScript(() => {
    const match = globalThis.matchMedia.bind(globalThis);
    globalThis.matchMedia = (query) => match(query.includes("display-mode") ? "all" : query);
  });
}
