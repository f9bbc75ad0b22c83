import { groupBy } from "../src/core/group";

interface ChapterSummary {
  readonly place: string;
  readonly text: string;
}

const WHOLE = /[.!?]”?$/u;
const STOCK_PHRASE = /\bthis (?:chapter|psalm)\b|\bwe have here\b|\betc\.|\bforegoing\b/iu;
/** Of the whole Bible. More chapters that open alike read as if a machine had filled them in. */
const MOST_ALIKE = 12;

/** What is wrong with the sentences that stand above each chapter. */
export function checkSummaries(summaries: readonly ChapterSummary[]): string[] {
  const opening = ({ text }: ChapterSummary) => text.split(" ", 2).join(" ");
  return [
    ...summaries.flatMap(({ place, text }) => {
      if (text === "") return `${place} has no summary.`;
      if (!WHOLE.test(text)) return `The summary of ${place} breaks off.`;
      const [phrase] = STOCK_PHRASE.exec(text) ?? [];
      return phrase ? `The summary of ${place} says "${phrase}".` : [];
    }),
    ...Array.from(groupBy(summaries, ({ text }) => text).values()).flatMap(([first, second]) =>
      first?.text && second ? `${first.place} and ${second.place} have the same summary.` : [],
    ),
    ...Array.from(groupBy(summaries, opening)).flatMap(([words, { length }]) =>
      words && length > MOST_ALIKE ? `${length} summaries of chapters begin with "${words}".` : [],
    ),
  ];
}
