import { expect, test } from "vitest";
import { mendMisprints } from "./misprints";

test("a misprint is mended as a whole word, in its own case", () => {
  expect(mendMisprints("JERSUALEM? No: Jersualem, the Opression, additonal. Additionally")).toBe(
    "Jerusalem? No: Jerusalem, the Oppression, additional. Additionally",
  );
});
