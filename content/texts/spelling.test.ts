import { expect, test } from "vitest";
import { curlQuotes, spellAmerican } from "./spelling";

test.each([
  [`"Where is God's word?" he asked`, "“Where is God’s word?” he asked"],
  [`(see "the 'Rock'")`, "(see “the ‘Rock’”)"],
  [`'Tis the prophets' word—"Amen."`, "’Tis the prophets’ word—“Amen.”"],
])("%s", (typed, printed) => {
  expect(curlQuotes(typed)).toBe(printed);
  expect(printed).toHaveLength(typed.length);
});

test("British titles in American spelling", () => {
  expect(spellAmerican("Honouring God")).toBe("Honoring God");
  expect(spellAmerican("Duty to Neighbours")).toBe("Duty to Neighbors");
  expect(spellAmerican("Four Hours")).toBe("Four Hours");
});
