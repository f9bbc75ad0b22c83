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
  /** Of a Hebrew word: a hyphen ties it to the next one. */
  readonly isJoined?: true;
  /** Of a Hebrew word: it goes on with the next one, as "Immanuel" does. */
  readonly isFirstPart?: true;
  /** Of a Greek word, its dictionary form. */
  readonly lemma?: string;
  /** What it means here. */
  readonly sense?: WordSense;
}

export interface WordSense {
  /** In the registry of data sources. */
  readonly sourceId: string;
  /** "people, human being" */
  readonly label: string;
  readonly definition: string;
  readonly domain: string;
  /** Of a Greek sense, its place among the semantic domains. */
  readonly code: string | null;
}

/** The gloss as a form asks for it: "said" for "to say", "sons" for "son". Null where it may stay. */
export type Inflect = (word: OriginalWord, gloss: string) => string | null;

/** What stands around a word that no English word renders. */
export interface Surroundings {
  /** The verse in English, with a psalm's title. */
  readonly english: string;
  readonly before: OriginalWord | null;
  readonly inflect: Inflect;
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
  /**
   * Its words in reading order, each by itself; other words may stand between them. None when its
   * English stands in the title of a psalm.
   */
  readonly spans: readonly Span[];
  /** All the English that renders it, with the small words: "He gave". Empty where its form tells more. */
  readonly phrase: string;
  /** Place of the original word in its verse, where the way of linking knows it. */
  readonly source: number | null;
  /** Which of the places of its word in the verse is meant, counted from one; found by reading. */
  readonly nth?: number;
  /** Found by reading, so that no rule takes it for chance. */
  readonly isRead?: boolean;
}
