import type { Headings } from "./types";

export const GOSPELS: Headings = {
  Matthew: {
    1: { 1: "The Forefathers of Jesus", 18: "Joseph and the Angel" },
  },
};
