import { GOSPELS_AND_ACTS } from "./books/gospels";
import { HISTORY } from "./books/history";
import { LAW } from "./books/law";
import { LETTERS } from "./books/letters";
import { POETRY } from "./books/poetry";
import { PROPHETS } from "./books/prophets";
import type { AuthoredBook } from "./books/types";

/** All 66 books, in canonical order. */
export const AUTHORED_BOOKS: readonly AuthoredBook[] = [
  ...LAW,
  ...HISTORY,
  ...POETRY,
  ...PROPHETS,
  ...GOSPELS_AND_ACTS,
  ...LETTERS,
];
