import { dirname } from "node:path";
import { fileURLToPath } from "node:url";
import type { Page } from "playwright-core";
import { servePage } from "../serve-page";

let origin: Promise<string> | null = null;

export async function openGallery(page: Page): Promise<void> {
  origin ??= servePage(dirname(fileURLToPath(import.meta.url)));
  await page.goto(await origin);
  await page.getByTestId("gallery").waitFor();
}
