import { expect, test } from "vitest";
import { quoteAlike } from "./alike";

test.each([
  [
    "Joshua commanded the people, “Shout! For the LORD has given you the city!”",
    "At the seventh time, when the priests blew the trumpets, Joshua said to the people, “Shout, for Yahweh has given you the city!",
    "Joshua said to the people, “Shout, for Yahweh has given you the city!”",
  ],
  [
    "From there Isaac went up to Beersheba … So Isaac built an altar there",
    "He went up from there to Beersheba. Yahweh appeared to him the same night. He built an altar there, and called on Yahweh’s name.",
    "He went up from there to Beersheba … He built an altar there",
  ],
  [
    "Othniel son of Caleb’s brother Kenaz captured the city",
    "Othniel the son of Kenaz, the brother of Caleb, took it: and he gave him Achsah his daughter as wife.",
    "Othniel the son of Kenaz, the brother of Caleb, took it",
  ],
])("another text says %j in its own words", (quotation, text, words) => {
  expect(quoteAlike(text, quotation)).toBe(words);
});
