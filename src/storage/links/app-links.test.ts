import { describe, expect, it } from "vitest";
import {
  getBibleChapterHref,
  getBibleVersesHref,
  getNoteHref,
  getOpenPassageCommandHref,
  hrefToAppUrl,
} from "./app-links";

const VERSES = { start: 16, end: 18 };

describe("app links", () => {
  it.each([
    [getBibleChapterHref("Song of Solomon", 2), "/bible/Song%20of%20Solomon/2"],
    [getBibleChapterHref("John", 3, 16, 16), "/bible/John/3?verse=16"],
    [getBibleChapterHref("John", 3, 16, 14), "/bible/John/3?verses=16-14"],
    [getBibleChapterHref("John", 3, null, 18), "/bible/John/3"],
    [
      getBibleVersesHref("John", 3, [VERSES, { start: 20, end: 20 }]),
      "/bible/John/3?verses=16-18,20",
    ],
    [getBibleVersesHref("John", 3, [VERSES]), "/bible/John/3?verses=16-18"],
    [getBibleVersesHref("John", 3, []), "/bible/John/3"],
    [getBibleChapterHref("John", 3, Number.NaN), "/bible/John/3"],
    [getOpenPassageCommandHref(" John 3:16 "), "/command/open-passage?reference=John%203%3A16"],
    [getNoteHref("a/b"), "/note/a%2Fb"],
    [getNoteHref("half \ud83d"), "/note/half%20%EF%BF%BD"],
  ])("writes %s", (href, expected) => expect(href).toBe(expected));

  it.each([
    ["  ", "selvandrine://"],
    ["note/x", "selvandrine://note/x"],
    ["/note/x", "selvandrine://note/x"],
    ["//x", "selvandrine:///x"],
    [" HTTPS://x.org ", "HTTPS://x.org"],
    ["mailto:x", "selvandrine://mailto:x"],
  ])("turns %j into an app address", (href, url) => expect(hrefToAppUrl(href)).toBe(url));
});
