import { createStore } from "zustand/vanilla";

/** While the introduction is in front there is something to do that needs no library. */
export const isIntroductionShown$ = createStore<boolean>()(() => false);
