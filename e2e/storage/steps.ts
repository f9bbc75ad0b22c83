import type { Page } from "@playwright/test";
import { createStepRunner, openTestPage } from "../support/test-page";
import type { Steps } from "./page/page";

export async function openStoragePage(page: Page): Promise<void> {
  await openTestPage(page, "storage");
  await page.waitForFunction("typeof steps !== 'undefined'");
}

export const step = createStepRunner<Steps>();
