import { HISTORY } from "./settings/history";
import { LAW } from "./settings/law";
import { NEW_TESTAMENT } from "./settings/new-testament";
import { POETRY_AND_PROPHETS } from "./settings/poetry-and-prophets";
import type { SettingTable } from "./settings/types";

export const SETTINGS: SettingTable = {
  ...LAW,
  ...HISTORY,
  ...POETRY_AND_PROPHETS,
  ...NEW_TESTAMENT,
};
