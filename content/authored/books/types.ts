/** What we say about a book, in our own words. */
export interface AuthoredBook {
  /** OSIS id */
  readonly book: string;
  /** The book in one line. */
  readonly line: string;
  readonly summary: string;
  /** When and for whom; what is handed down is called so. */
  readonly setting: string;
  /** The parts of the book in order, without gaps: chapters or verses, a title, a sentence or two. */
  readonly outline: readonly (readonly [passage: string, title: string, text: string])[];
}
