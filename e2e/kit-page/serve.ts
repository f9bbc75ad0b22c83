import type { Page } from "playwright-core";
import { createStepRunner, servePage } from "../serve-page";
import type { Steps } from "./page";

export async function openKitPage(page: Page, address: string): Promise<void> {
  await page.goto((await servePage("kit-page")) + address);
  await page.getByTestId("path").waitFor();
}

export const step = createStepRunner<Steps>();
