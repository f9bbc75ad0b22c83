import { expect, test } from "vitest";
import { lastingTitle, printedEventTitle } from "./event-titles";
import { createIdMaker } from "./ids";

test.each([
  [
    "Paul goes before the Council",
    "Paul Goes before the Council",
    "event:PaulGoesBeforeTheCouncil",
  ],
  ["Birth of Enos", "Birth of Enosh", "event:BirthOfEnos"],
  ["Reign of Johoahaz (Shallum)", "Reign of Jehoahaz of Judah", "event:ReignOfJehoahazShallum"],
])("%s reads as %s and keeps its id", (source, printed, id) => {
  expect(printedEventTitle(source)).toBe(printed);
  expect(createIdMaker()("event", lastingTitle(source))).toBe(id);
});
