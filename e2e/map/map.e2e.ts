import { expect, type Page } from "@playwright/test";
import { openApp } from "../start/steps";
import { test } from "../support/test";

/** Drawing in software takes seconds. */
const DRAWN = { timeout: 40_000 };

async function expectDrawn(page: Page) {
  const map = page.getByTestId("vector-map");
  await expect(map).toHaveAttribute("data-map-state", "idle", DRAWN);
  return map;
}

test("A journey is walked by its chips, and a change of ground leaves the camera", async ({
  page,
}) => {
  test.slow();
  await openApp(page, "/map/acts-16-macedonian-call");
  const head = page.getByTestId("map-explorer-head");
  await expect(head).toContainText(/Stop 1 of 4.*Troas/);
  const map = await expectDrawn(page);

  await page.getByLabel("Focus stop 4 Philippi").click();
  await expect(head).toContainText(/Stop 4 of 4.*Philippi/);
  await expect(map).toHaveAttribute("data-camera", /^24\.\d+,40\.\d+,6\.2/, DRAWN);
  const camera = await map.getAttribute("data-camera");

  await page.getByLabel("Use the paper plate ground").click();
  await expect(page).toHaveURL(/terrain=plate/);
  await expect(await expectDrawn(page)).toHaveAttribute("data-camera", `${camera}`);
});

test("A chapter that there is not has a way out", async ({ page }) => {
  await openApp(page, "/map/chapter/Gen/0");
  await expect(page.getByText("This map is not ready yet.")).toBeVisible();
  await page.getByRole("button", { name: "Back" }).click();
  await expect(page).toHaveURL(/\/$/);
});
