import { expect, type Page } from "@playwright/test";
import { openApp } from "../start/steps";
import { backstage } from "../support/backstage";

export function journalOf(page: Page) {
  const list = page.getByTestId("notes-section-list");
  return {
    list,
    rows: list.getByTestId(/^notes-(note|annotation)-row-/),
    row: (id: string) => page.getByTestId(`notes-note-row-${id}`),
    title: page.getByTestId("notes-browse-chrome").getByRole("heading"),
    drawer: page.getByTestId("notes-browse-drawer"),
    drawerButton: page.getByTestId("notes-drawer-button"),
    undo: page.getByTestId("notes-list-undo-button"),
    async search(text: string) {
      await page.getByTestId("notes-search-companion-button").click();
      await page.getByTestId("notes-search-input").fill(text);
    },
  };
}

/** Opens the journal and stores a note of one paragraph for each title, with the title as its id. */
export async function openJournal(page: Page, notes: Readonly<Record<string, string>> = {}) {
  await openApp(page, "/notes");
  for (const [title, content] of Object.entries(notes)) {
    await backstage(page, "storeNote", title, { title, lines: [content] });
  }
  const journal = journalOf(page);
  await expect(journal.rows).toHaveCount(Object.keys(notes).length);
  return journal;
}
