import { readFile } from "node:fs/promises";
import { createRequire } from "node:module";
import type { Page } from "playwright-core";

const CHECKER = createRequire(import.meta.url).resolve("axe-core/axe.min.js");

interface Check {
  /** A selector. */
  readonly within: string;
  readonly contrast: boolean;
}

/** What a check of names, roles and structure finds in a part of the page; empty when all is well. */
export async function findAccessibilityFaults(page: Page, check: Check): Promise<string> {
  if (await page.evaluate("typeof axe === 'undefined'"))
    await page.evaluate(await readFile(CHECKER, "utf8"));
  const rules = { "color-contrast": { enabled: check.contrast } };
  return page.evaluate(`axe.run(${JSON.stringify(check.within)}, ${JSON.stringify({ rules })}).then(
    ({ violations }) =>
      violations.map(({ id, nodes }) => id + " at " + nodes[0].html.slice(0, 200)).join("; "))`);
}
