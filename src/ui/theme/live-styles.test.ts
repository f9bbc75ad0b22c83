import { expect, it, vi } from "vitest";
import { keyValueStore } from "../../platform/kv/kv";
import { createMemoryKeyValueStore } from "../../platform/kv/memory";
import type { AppTheme } from "./appearance";

// The stored appearance is read as these modules load.
keyValueStore.install(createMemoryKeyValueStore());
const { setLiveAppThemeMode, setLiveReaderAppearance } = await import("./appearance");
const { createThemedStyles, liveThemeColors } = await import("./live-styles");

it("gives the styles of the moment and builds each sheet once", () => {
  const factory = vi.fn((theme: AppTheme) => {
    expect(liveThemeColors.background).toBe(theme.colors.background);
    return { page: { backgroundColor: theme.colors.background, alignItems: "center" } };
  });
  const styles = createThemedStyles(factory);
  expect(factory).not.toHaveBeenCalled();

  const dark = styles.page;
  expect(dark.backgroundColor).toBe("#100F0F");
  setLiveAppThemeMode("light");
  expect(styles.page.backgroundColor).toBe("#F8F3EA");
  setLiveAppThemeMode("dark");
  expect(styles.page).toBe(dark);
  expect(factory).toHaveBeenCalledTimes(2);

  setLiveReaderAppearance({ fontMode: "classic", textSize: "large" });
  expect(Object.keys(styles)).toEqual(["page"]);
  expect(factory).toHaveBeenCalledTimes(3);
});

it("asks a factory again that failed", () => {
  let isBroken = true;
  const styles = createThemedStyles(() => {
    if (isBroken) throw new Error("broken");
    return { page: { opacity: 1 } };
  });
  expect(() => styles.page).toThrow("broken");
  isBroken = false;
  expect(styles.page.opacity).toBe(1);
});
