import type { Page } from "playwright-core";
import { servePage } from "../serve-page";

export async function openGallery(page: Page): Promise<void> {
  await page.goto(await servePage("gallery-page"));
  await page.getByTestId("gallery").waitFor();
}
