import { createContext } from "react";

/**
 * Holds whatever changes with the app's look. Rows that a list draws only once read it, because the
 * styles within them follow the look without subscribing to it.
 */
export const AppearanceContext = createContext<unknown>(null);
