import { expect, type Page } from "@playwright/test";
import { openApp } from "../start/steps";

export async function startPrayer(page: Page): Promise<void> {
  await openApp(page, "/notes?scope=prayers");
  await page.getByTestId("journal-fab-prayer").click();
  await expect(page.getByLabel("Prayer body")).toBeFocused();
}

export async function writePrayerForAnna(page: Page): Promise<void> {
  await page.getByLabel("Prayer body").fill("Give her peace this week.");
  await page.getByLabel("Prayer subject").fill("Anna");
  for (const point of ["Sleep", "The interview"]) await page.getByLabel("Add a point").fill(point);
}

export async function nameVerse(page: Page, typed: string): Promise<void> {
  await page.getByLabel("Verse reference").fill(typed);
  await page.keyboard.press("Enter");
}
