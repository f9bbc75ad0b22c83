import { fileURLToPath } from "node:url";
import { openSources } from "../content/pipeline/sources";
import { readBereanWords } from "../content/readers/berean-words";
import { readOriginalText } from "../content/readers/original-text";
import { readStrongs } from "../content/readers/strongs";
import { readBereanBible } from "../content/readers/usfm";
import { linkVersesByMeaning } from "../content/words/link-bible";
import { type LinkQuality, measureLinks } from "../content/words/measure";
import { findSourceFolders } from "../scripts/library.mjs";
import type { Benchmark } from "./benchmark";

const placeOf = (path: string) => fileURLToPath(new URL(path, import.meta.url));

let quality: LinkQuality | null = null;

/** Links the Berean text as if its word data had no numbers, then looks at the numbers. */
function measureOnce(): LinkQuality {
  if (quality !== null) return quality;
  const { given, cache } = findSourceFolders(placeOf("../"));
  const sources = openSources([given, cache], placeOf("../node_modules/"));
  const bible = readBereanBible(sources);
  const groups = readBereanWords(sources);
  if (bible === null || groups.size === 0) {
    throw new Error(`the Berean texts are neither in ${given} nor in ${cache}`);
  }
  const strongs = readStrongs(sources);
  const words = readOriginalText(sources, bible, strongs);
  quality = measureLinks(
    bible,
    linkVersesByMeaning([...bible.verses.values()], words, strongs),
    groups,
  );
  return quality;
}

const percent = (share: number) => `${(100 * share).toFixed(1)} %`;

export const contentBenchmarks: readonly Benchmark[] = [
  {
    name: "content words that are linked without numbers",
    limit: "at least 78 %",
    run: () => percent(measureOnce().linked),
  },
  {
    name: "links without numbers that are right",
    limit: "at least 90 %",
    run: () => percent(measureOnce().right),
  },
];
