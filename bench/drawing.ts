import { chromium } from "playwright-core";
import { openKitPage, step } from "../e2e/kit-page/serve";
import { ensureChromium } from "../scripts/browser.mjs";
import type { Benchmark } from "./benchmark";

export const drawing: readonly Benchmark[] = [
  {
    name: "Drawing a chapter of 3,900 words, against bare DOM elements",
    limit: "2 ×",
    async run() {
      const browser = await chromium.launch({ executablePath: ensureChromium() });
      try {
        const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
        await openKitPage(page, "/");
        return `${(await step(page, "compareDrawing", 24)).toFixed(2)} ×`;
      } finally {
        await browser.close();
      }
    },
  },
];
