import type { CrossReference } from "../../contracts/study-contexts";
import { groupBy } from "../../core/group";
import { truncateText } from "../../core/text";
import { getReadyCoreDatabase } from "../pack-reads";

const LONGEST_QUOTE = 320;

// The verses are stored in the order of the Bible. More than twelve never fit into a quote.
const VERSES_OF_RANGES = `
  SELECT ranges.key AS place, verses.text
  FROM json_each(?) AS ranges
  CROSS JOIN verse_search_docs AS opening ON opening.verse_id = 'bsb:' || (ranges.value ->> 0)
  CROSS JOIN verse_search_docs AS ending ON ending.verse_id = 'bsb:' || (ranges.value ->> '$[#-1]')
  CROSS JOIN verse_search_docs AS verses
    ON verses.rowid BETWEEN opening.rowid AND min(ending.rowid, opening.rowid + 11)
  ORDER BY place, verses.rowid`;

/** The references with the words of their passages. Null while the Bible is not open. */
export function quotePassages(references: readonly CrossReference[]): CrossReference[] | null {
  const core = getReadyCoreDatabase();
  if (!core) return null;
  const ranges = references.map(({ targetOsis = "" }) => targetOsis.split("-"));
  const verses = groupBy(
    core.allSync<{ place: number; text: string }>(VERSES_OF_RANGES, [JSON.stringify(ranges)]),
    ({ place }) => place,
  );
  return references.map((reference, place) => {
    const passage = (verses.get(place) ?? []).map(({ text }) => text).join(" ");
    return { ...reference, text: reference.text || truncateText(passage, LONGEST_QUOTE) };
  });
}
