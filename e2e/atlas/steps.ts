import { expect, type Locator, type Page } from "@playwright/test";
import { openApp } from "../start/steps";

/** Drawing a map in software takes seconds. */
const DRAWING = { timeout: 60_000 };

const DETENTS = { minimum: "0", half: "1", full: "2" };

export type AtlasPage = ReturnType<typeof atlasOf>;

export function atlasOf(page: Page) {
  const screen = page.getByRole("main", { name: "Atlas" });
  const pane = screen.getByLabel("Atlas browser", { exact: true });
  const button = (name: string | RegExp): Locator =>
    screen.getByRole("button", { name, exact: true }).first();
  return {
    screen,
    pane,
    button,
    title: pane.getByRole("heading", { level: 1 }),
    rail: screen.getByTestId("atlas-search-rail"),
    field: pane.getByRole("textbox"),
    list: pane.getByTestId("world-root-list"),
    rows: pane.getByTestId("world-root-list").getByRole("button", { name: /^Open / }),
    plate: screen.getByTestId("atlas-moment-plate"),
    cards: screen.getByTestId(/^atlas-(beside-card|edge-tab)$/),
    slip: button(/^(TODAY|EXPLORE), /),
    map: screen.locator("[data-map-state]"),
  };
}

export async function openAtlas(page: Page, query = ""): Promise<AtlasPage> {
  await openApp(page, `/world${query}`);
  return atlasOf(page);
}

export async function expectSheet({ pane }: AtlasPage, detent: keyof typeof DETENTS) {
  await expect(pane.getByRole("slider")).toHaveAttribute("aria-valuenow", DETENTS[detent]);
}

export async function expectMapDrawn({ map }: AtlasPage): Promise<void> {
  await expect(map).toHaveAttribute("data-map-state", "idle", DRAWING);
}

/** Within so many degrees: the sheet and the side pane move the middle of the map aside. */
export async function expectCameraNear(
  { map }: AtlasPage,
  [longitude, latitude]: readonly [number, number],
  degrees: number,
): Promise<void> {
  const distance = async () => {
    const [x = 0, y = 0] = ((await map.getAttribute("data-camera")) ?? "").split(",").map(Number);
    return Math.hypot(x - longitude, y - latitude);
  };
  await expect.poll(distance, DRAWING).toBeLessThan(degrees);
}
