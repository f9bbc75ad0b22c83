import { dirname } from "node:path";
import { fileURLToPath } from "node:url";
import type { Page } from "playwright-core";
import { servePage } from "../serve-page";
import type { Steps } from "./page";

let origin: Promise<string> | null = null;

export async function openKitPage(page: Page, address: string): Promise<void> {
  origin ??= servePage(dirname(fileURLToPath(import.meta.url)));
  await page.goto((await origin) + address);
  await page.getByTestId("path").waitFor();
}

/** Runs a step of the page by its name; the values travel as JSON. */
export function step<Name extends keyof Steps>(
  page: Page,
  name: Name,
  ...values: Parameters<Steps[Name]>
): Promise<Awaited<ReturnType<Steps[Name]>>> {
  return page.evaluate(`steps.${name}(...${JSON.stringify(values)})`);
}
