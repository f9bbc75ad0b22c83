import { JOURNEYS_OF_ACTS } from "./journeys/acts";
import { JOURNEYS_OF_THE_GOSPELS } from "./journeys/gospels";
import { JOURNEYS_OF_THE_HISTORIES } from "./journeys/history";
import { JOURNEYS_OF_THE_LAW } from "./journeys/law";
import type { AuthoredJourney } from "./journeys/types";

export const AUTHORED_JOURNEYS: readonly AuthoredJourney[] = [
  ...JOURNEYS_OF_THE_LAW,
  ...JOURNEYS_OF_THE_HISTORIES,
  ...JOURNEYS_OF_THE_GOSPELS,
  ...JOURNEYS_OF_ACTS,
];
