import { parseReference } from "../src/core/references";
import { buildRichDocument } from "../src/core/rich-document/build";
import { extractLeadPreview } from "../src/core/rich-document/lead-preview";
import { type Benchmark, formatMilliseconds, measure } from "./benchmark";

const TYPED_REFERENCES = ["John 3:16", "1 cor 13:4-7", "jn3:16", "Song of Solomon 2 1", "xyz 1:1"];

const PARAGRAPH =
  "<p>Bethel lay north of Jerusalem, near <a href='#ai'>Ai</a>, and was first called Luz (see " +
  "Genesis 28:19). Jacob slept there on his way to Haran; later <span>Samuel</span> judged " +
  "Israel in the place, and [[H1008]] became a sanctuary of the northern kingdom.</p>\n";
const ARTICLE = `<h2>Bethel</h2>${PARAGRAPH.repeat(Math.ceil(100_000 / PARAGRAPH.length))}`;

export const coreBenchmarks: readonly Benchmark[] = [
  {
    name: "understand a typed reference",
    limit: "0.05 ms",
    run() {
      const parseMany = () => {
        for (let i = 0; i < 1000; i += 1) {
          parseReference(TYPED_REFERENCES[i % TYPED_REFERENCES.length] ?? "");
        }
      };
      return formatMilliseconds(measure(parseMany, 20) / 1000);
    },
  },
  {
    name: "rich document of a 100,000-character article",
    limit: "20 ms",
    run: () => formatMilliseconds(measure(() => buildRichDocument({ html: ARTICLE }), 20)),
  },
  {
    name: "lead preview of that article, not cached",
    limit: "1 ms",
    // A new text each time, or the cache would answer.
    run: () =>
      formatMilliseconds(
        measure((round) => extractLeadPreview({ html: `<h1>${round}</h1>${ARTICLE}` }), 50),
      ),
  },
];
