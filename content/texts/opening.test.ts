import { expect, test } from "vitest";
import { openingOf, RESOURCE_SUMMARY } from "./opening";

test.each([
  [
    "Observe, 1. He came of his own will. 2. He stayed.",
    "Observe, 1. He came of his own will. He stayed.",
  ],
  [
    "We read it in Acts 7:1. He spoke. 1. Of Abraham.",
    "We read it in Acts 7:1. He spoke. Of Abraham.",
  ],
  ["See John 3:5, 8. Here it is.", "See John 3:5, 8. Here it is."],
  [
    "Joshua was within his rights when he called the Gibeonites to question them. you live among us: Or you live near us, as neighbors who may not be harmed.",
    "Joshua was within his rights when he called the Gibeonites to question them.",
  ],
])("%s opens with whole sentences", (text, opening) => {
  expect(openingOf(text, RESOURCE_SUMMARY)).toBe(opening);
});
