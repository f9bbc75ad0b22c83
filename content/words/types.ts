/** One word of the Hebrew, Aramaic or Greek text. */
export interface OriginalWord {
  /** Strong's number, "H7225" or "G3056"; empty when the word has none. */
  readonly lexiconId: string;
  /** Letter that tells homonyms of one number apart. */
  readonly homonym: string;
  /** As written, with vowel points, without accents for chanting. A slash cuts off prefixes. */
  readonly form: string;
  /** Grammar code of the text's own analysis; its slashes match those of the form. */
  readonly morph: string;
}

/** The words of each verse by OSIS verse in the numbering of English Bibles. */
export type OriginalText = ReadonlyMap<string, readonly OriginalWord[]>;

/** A stretch of a verse's text, end excluded. */
export interface Span {
  readonly start: number;
  readonly end: number;
}

/** English words of a verse that render one original word. */
export interface WordLink {
  readonly lexiconId: string;
  /** Its words in reading order, each by itself; other words may stand between them. */
  readonly spans: readonly Span[];
  /** Place of the original word in its verse, where the way of linking knows it. */
  readonly source: number | null;
}
