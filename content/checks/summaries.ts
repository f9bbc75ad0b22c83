import { groupBy } from "../../src/core/group";

interface Summary {
  /** The chapter or the event. */
  readonly place: string;
  readonly text: string;
}

const WHOLE = /[.!?]”?$/u;
const STOCK_PHRASE = /\bthis (?:chapter|psalm)\b|\bwe have here\b|\betc\.|\bforegoing\b/iu;
/** More texts that open alike read as if a machine had filled them in. */
const MOST_ALIKE = 12;

/** What is wrong with the sentences that stand above each chapter, or with those on each event. */
export function checkSummaries(summaries: readonly Summary[]): string[] {
  const opening = ({ text }: Summary) => text.split(" ", 2).join(" ");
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
      words && length > MOST_ALIKE ? `${length} summaries begin with "${words}".` : [],
    ),
  ];
}
