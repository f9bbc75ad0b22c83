import { createTurns } from "../platform/system/turns";

/** Backups, copies, restores and imports: each needs a library that no other is halfway through. */
export const runOneAtATime = createTurns();
