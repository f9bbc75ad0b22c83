import { finishIntroduction, waitForBackgroundWork } from "../start/steps";
import { appOrigin } from "./app";
import { firstPage, launchBrowser, PHONE } from "./browser";
import { prepareOnce } from "./run-folder";

/**
 * The files of a browser whose owner has seen the introduction, has every published pack and has
 * neither read nor written. They hold the service worker, so they must not outlive their run.
 */
export function installedProfile(): Promise<string> {
  return prepareOnce("installed-profile", async (folder) => {
    const origin = await appOrigin();
    // Whatever the journey that asks first has chosen for itself.
    const context = await launchBrowser(folder, {
      ...PHONE,
      offline: false,
      serviceWorkers: "allow",
    });
    const failures: string[] = [];
    context.on("console", (message) => {
      const text = message.text();
      if (/pack .*failed/i.test(text) && !isAboutUnpublishedPack(text)) failures.push(text);
    });
    try {
      const page = await firstPage(context);
      await page.goto(origin);
      await finishIntroduction(page);
      await waitForBackgroundWork(page);
      await page.waitForFunction(() => navigator.serviceWorker.controller !== null);
    } finally {
      await context.close();
    }
    if (failures.length > 0) throw new Error(failures.join("\n"));
  });
}

/** Whether a line of the console only says that this library has no pictures. */
export function isAboutUnpublishedPack(line: string): boolean {
  return /\b404\b.*\/content-packs\/visual(\s|$)/.test(line);
}
