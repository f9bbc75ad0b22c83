import { expect, type Page } from "@playwright/test";
import { openTestPage } from "../support/test-page";

export async function openGallery(page: Page): Promise<void> {
  await openTestPage(page, "gallery");
  await expect(page.getByTestId("gallery")).toBeVisible();
}
