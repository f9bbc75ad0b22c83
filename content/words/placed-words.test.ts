import { expect, test } from "vitest";
import { englishWords } from "./english";
import { listOwners } from "./placed-words";

test.each([
  ["and of his seeds", "seeds>G1", "and of his seeds"],
  ["after these things", "things>G1", "things"],
  ["when he comes", "comes>G2 he>G1", "he"],
])("of “%s”, “%s” takes along what belongs to the word", (text, moves, moved) => {
  const printed = englishWords(text);
  const words = ["G1", "G2", "G3"].map((lexiconId) => ({
    lexiconId,
    homonym: "",
    form: "",
    morph: "",
  }));
  const owners = listOwners({
    osis: "Gen.1.1",
    text,
    printed,
    words,
    places: printed.map(() => 2),
    moves,
  });
  const own = owners.find(({ lexiconId }) => lexiconId === "G1")?.words ?? [];
  expect(own.map((word) => word.text).join(" ")).toBe(moved);
});
