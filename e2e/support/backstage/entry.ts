import { notesBackstage } from "../../notes/backstage";

/**
 * What journeys do behind the back of the app with the whole library. It is built beside the app, so
 * that both use the same modules, and no page loads it by itself.
 */
const backstage = { ...notesBackstage };

export type Backstage = typeof backstage;
Object.assign(globalThis, { backstage });
