import { expect, type Page } from "@playwright/test";
import { createStepRunner, openTestPage } from "../support/test-page";
import type { Steps } from "./page/page";

export async function openKitPage(page: Page, address: string): Promise<void> {
  await openTestPage(page, "kit", address);
  await expect(page.getByTestId("path")).toBeVisible();
}

export const step = createStepRunner<Steps>();
