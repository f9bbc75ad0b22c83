import { expect, type Locator, type Page } from "@playwright/test";

export type TabName = "Home" | "Bible" | "Journal" | "Discover" | "Atlas";

export function tab(page: Page, name: TabName): Locator {
  return page.getByRole("tab", { name, exact: true });
}

/** Tells where a person is without knowing what the screen shows. */
export async function expectTab(page: Page, name: TabName, address: string): Promise<void> {
  await expect(page).toHaveURL((url) => url.pathname + url.search === address);
  await expect(tab(page, name)).toHaveAttribute("aria-selected", "true");
}
