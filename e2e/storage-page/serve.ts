import type { Page } from "playwright-core";
import { createStepRunner, servePage } from "../serve-page";
import type { Steps } from "./page";

export async function openStoragePage(page: Page): Promise<void> {
  await page.goto(await servePage("storage-page"));
  await page.waitForFunction("typeof steps !== 'undefined'");
}

export const step = createStepRunner<Steps>();
