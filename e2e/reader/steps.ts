import { expect, type Page } from "@playwright/test";
import { expectStarted, openApp } from "../start/steps";

/** Words that stand in every Bible text that the library can be built with. */
const WORDS = {
  "John 3": "For God so loved the world",
  "John 4": "Jacob’s well",
  "Ruth 1": "your people will be my people",
};

export function readerOf(page: Page) {
  return {
    text: page.getByTestId("chapter"),
    next: page.getByTestId("next-chapter"),
    chooser: page.getByTestId("choose-chapter"),
  };
}

export async function openChapter(page: Page, book: string, chapter: number) {
  await openApp(page, `/bible/${book}/${chapter}`);
  const reader = readerOf(page);
  await expect(reader.text).toBeVisible();
  return reader;
}

export async function expectChapter(page: Page, title: keyof typeof WORDS): Promise<void> {
  await expectStarted(page);
  await expect(page.getByLabel(`${title}, choose another chapter`)).toBeVisible();
  await expect(readerOf(page).text.filter({ visible: true })).toContainText(WORDS[title]);
}

/** Through the list of books. */
export async function chooseChapter(page: Page, book: string, chapter: number): Promise<void> {
  await readerOf(page).chooser.click();
  await page.getByText(book, { exact: true }).click();
  await page.getByLabel(`${book} ${chapter}`, { exact: true }).click();
}
