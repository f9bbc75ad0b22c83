import { expect, test } from "vitest";
import { findDictionaryForm, findSingular } from "./dictionary-forms";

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
  expect(findDictionaryForm(rendering, known)).toBe(form);
});

test.each([
  ["commanders", "commander"],
  ["treasuries", "treasury"],
  ["branches", "branch"],
  ["horsemen", "horseman"],
  ["teeth", "tooth"],
  ["lips", "lips"],
  ["righteousness", "righteousness"],
])("%s are listed as %s", (plural, singular) => {
  const renderings = "commander treasury branch horseman tooth".split(" ");
  expect(findSingular(plural, new Map(renderings.map((each) => [each, 1])))).toBe(singular);
});
