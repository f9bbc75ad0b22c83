import { expect, it } from "vitest";
import { keyValueStore } from "../../platform/kv/kv";
import { createMemoryKeyValueStore } from "../../platform/kv/memory";

// The stored appearance is read as these modules load.
keyValueStore.install(createMemoryKeyValueStore());
const { setLiveReaderAppearance } = await import("./appearance");
const { createAppearanceStyles } = await import("./live-styles");

it("gives the styles for the reader's text size and builds each sheet once", () => {
  const styles = createAppearanceStyles(({ resolvedReaderAppearance }) => ({
    verse: { fontSize: 20 * resolvedReaderAppearance.textScale },
  }));
  const standard = styles.verse;
  expect(standard.fontSize).toBe(20);
  setLiveReaderAppearance({ fontMode: "classic", textSize: "large" });
  expect(styles.verse.fontSize).toBe(22);
  setLiveReaderAppearance({ fontMode: "classic", textSize: "standard" });
  expect(styles.verse).toBe(standard);
});
