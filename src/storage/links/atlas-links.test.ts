import { expect, test } from "vitest";
import {
  buildAtlasChapterHref,
  buildAtlasPlaceHref,
  buildChapterMapHref,
  buildScriptureChapterHref,
} from "./atlas-links";

test.each([
  [buildAtlasPlaceHref("place:a&year=1"), "/world?placeId=place%3Aa%26year%3D1"],
  [buildAtlasChapterHref("1Kgs", 3), "/world?book=1Kgs&chapter=3"],
  [buildScriptureChapterHref("1Kgs", 3), "/bible/1%20Kings/3"],
  [buildChapterMapHref("Acts", 16, "a b"), "/map/chapter/Acts/16?featureId=a%20b"],
  [buildChapterMapHref("Acts", 16, ""), "/map/chapter/Acts/16"],
])("%s", (built, expected) => expect(built).toBe(expected));
