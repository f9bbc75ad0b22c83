import type { Headings } from "./types";

export const ACTS_AND_LETTERS: Headings = {};
