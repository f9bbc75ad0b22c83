import { expect, test } from "vitest";
import { defineUnderTitle } from "./definition";

test.each([
  ["Son of Seth. Possibly the same as another Enos.", "Son of Seth."],
  ["Son of Seth; he is perhaps the same as another Enos.", "Son of Seth."],
  [
    "Son of Seth; also called Enosh in Genesis (KJV “Enos”).",
    "Son of Seth; also called Enosh in Genesis.",
  ],
  ["Son of Seth. The KJV reads “Enos”. He lived long.", "Son of Seth. He lived long."],
  ["Son of Seth; alternately called Enos in verse 7.", "Son of Seth; also called Enos."],
  ["Son of Seth, alternately spelled Enosh in 1 Chronicles 1:1.", "Son of Seth."],
  ["Son of Seth and grandson of another Adam.", "Son of Seth and grandson of another Adam."],
  ["A Benjaminite of Mt Ephraim in the OT.", "A Benjamite of Mount Ephraim in the Old Testament."],
  ["Enosh is named in 1 Chronicles 1:1-4.", "Enosh is named in 1 Chronicles 1:1–4."],
  ["Makir’s son, who served King Ahasuerus (Xerxes).", "Machir’s son, who served King Xerxes."],
])("%s", (summary, definition) => {
  expect(defineUnderTitle(summary, "Enosh (son of Seth)")).toBe(definition);
});
