import { expect, type Page } from "@playwright/test";
import { openTestPage } from "../support/test-page";

export async function openGallery(page: Page): Promise<void> {
  await openTestPage(page, "gallery");
  await expect(page.getByTestId("gallery")).toBeVisible();
}

/** Where the top edge of a sheet is, once it has not moved for a few frames. */
export function restingTop(page: Page, sheet = page.getByRole("dialog").last()): Promise<number> {
  return sheet.evaluate(async (element) => {
    let known = Number.NaN;
    // In frames, not in time: a busy machine may not draw one for a while.
    for (let still = 0; still < 4; still += 1) {
      await new Promise(requestAnimationFrame);
      const { top } = element.getBoundingClientRect();
      if (top !== known) still = 0;
      known = top;
    }
    return known;
  });
}
