import { expect, test } from "vitest";
import { findDictionaryForm } from "./dictionary-forms";

test.each([
  ["saw", "behold, perceive, see", "see"],
  ["crucified", "crucify", "crucify"],
  ["brothers", "brother", "brother"],
  ["standing", "abide, stand (by, forth)", "stand"],
  ["sent", "", "send"],
  ["demons", "devil, god", "demons"],
  ["Judas", "Juda(-h, -s); Jude", "Judas"],
  ["God", "God, god(-ly, -ward)", "God"],
])("%s", (rendering, known, form) => {
  expect(findDictionaryForm("G1", rendering, known)).toBe(form);
});

test("a word that English needs two for keeps both", () => {
  expect(findDictionaryForm("G3762", "one", "any (man), none")).toBe("no one, nothing");
});
