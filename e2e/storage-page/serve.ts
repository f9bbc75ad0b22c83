import { dirname } from "node:path";
import { fileURLToPath } from "node:url";
import type { Page } from "playwright-core";
import { servePage } from "../serve-page";
import type { Steps } from "./page";

let origin: Promise<string> | null = null;

/** Built once for all journeys. */
export function serveStoragePage(): Promise<string> {
  origin ??= servePage(dirname(fileURLToPath(import.meta.url)));
  return origin;
}

export async function openStoragePage(page: Page): Promise<void> {
  await page.goto(`${await serveStoragePage()}/`);
  await page.waitForFunction("typeof steps !== 'undefined'");
}

/** Runs a step of the page by its name; the values travel as JSON. */
export function step<Name extends keyof Steps>(
  page: Page,
  name: Name,
  ...values: Parameters<Steps[Name]>
): Promise<Awaited<ReturnType<Steps[Name]>>> {
  return page.evaluate(`steps.${name}(...${JSON.stringify(values)})`);
}
