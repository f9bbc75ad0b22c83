import { expect, test } from "vitest";
import { closeBrackets, nameUses, partGluedWords } from "./strongs-text";

test("Definitions say how a word is used, and end their brackets", () => {
  expect(nameUses("to ask (in genitive case); a judge (genitive case or specially)")).toBe(
    "to ask (in general); a judge (generally or specially)",
  );
  const cases = "with the genitive case; in relations (according to the case (genitive or dative))";
  expect(nameUses(cases)).toBe(cases);
  expect(nameUses("i.e. (middle voice) to hire")).toBe("i.e. (reflexively) to hire");
  expect(closeBrackets("a dissembler (“hypocrite”")).toBe("a dissembler (“hypocrite”)");
  expect(closeBrackets("non-apparent)")).toBe("non-apparent");
  expect(closeBrackets("a ring (as round)")).toBe("a ring (as round)");
});

test("“Aloud” is one word, “aloud tone” three", () => {
  expect(partGluedWords("to address in aloud tone; to cry aloud")).toBe(
    "to address in a loud tone; to cry aloud",
  );
});
