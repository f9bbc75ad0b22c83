import { createThemedStyles } from "../../ui/theme/live-styles";
import type { Theme } from "../../ui/theme/theme";
import { cardStyles } from "./cards";
import { chromeStyles } from "./chrome";
import { controlStyles } from "./controls";
import { dockStyles } from "./dock";
import { identityStyles } from "./identity";
import { getWorldLook } from "./look";
import { rowStyles } from "./rows";
import { sectionStyles } from "./sections";
import { sheetStyles } from "./sheet";
import { traceStyles } from "./traces";

/** One set for all views of the Atlas, so that it changes with the theme as a whole. */
export const styles = createThemedStyles(createWorldStyles);

function createWorldStyles(theme: Theme) {
  const look = getWorldLook(theme);
  return {
    ...chromeStyles(look),
    ...sheetStyles(look),
    ...dockStyles(look),
    ...controlStyles(look),
    ...identityStyles(look),
    ...rowStyles(look),
    ...sectionStyles(look),
    ...cardStyles(look),
    ...traceStyles(look),
    pressed: { opacity: 0.7 },
    pressedWash: { backgroundColor: look.palette.chipSurfaceActive },
  };
}
