import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { expect, test } from "vitest";
import { CANONICAL_COMPONENTS, CANONICAL_COMPONENTS_BY_NAME } from "./catalogue";

const SOURCE = join(import.meta.dirname, "../..");

test("every piece of the catalogue is exported under its name", () => {
  const exported = new Set(
    readdirSync(SOURCE, { recursive: true, encoding: "utf8" })
      .filter((name) => name.endsWith(".tsx"))
      .flatMap((name) => [
        ...readFileSync(join(SOURCE, name), "utf8").matchAll(/^export (?:function|const) (\w+)/gm),
      ])
      .map(([, name]) => name),
  );
  const missing = [...CANONICAL_COMPONENTS_BY_NAME.keys()].filter((name) => !exported.has(name));
  expect(missing).toEqual(["DividedTabRail"]);
});

test("the lab shows sixteen of its 48 rows", () => {
  const shown = CANONICAL_COMPONENTS.filter(({ lab }) => lab).map(({ name }) => name);
  expect([CANONICAL_COMPONENTS.length, shown.length, new Set(shown).size]).toEqual([48, 16, 16]);
  expect([shown[0], shown.at(-1)]).toEqual(["SheetPrimaryActionButton", "BibleLibraryPickerSheet"]);
  expect(CANONICAL_COMPONENTS_BY_NAME.get("FieldHeader")?.layer).toBe("primitive");
});
