import { createThemedStyles } from "../../ui/theme/live-styles";
import { cardStyles } from "./cards";
import { chromeStyles } from "./chrome";
import { controlStyles } from "./controls";
import { dockStyles } from "./dock";
import { identityStyles } from "./identity";
import { worldLook } from "./look";
import { rowStyles } from "./rows";
import { sectionStyles } from "./sections";
import { sheetStyles } from "./sheet";
import { traceStyles } from "./traces";

/** One set for all views of the Atlas. */
export const styles = createThemedStyles(() => ({
  ...chromeStyles(worldLook),
  ...sheetStyles(worldLook),
  ...dockStyles(worldLook),
  ...controlStyles(worldLook),
  ...identityStyles(worldLook),
  ...rowStyles(worldLook),
  ...sectionStyles(worldLook),
  ...cardStyles(worldLook),
  ...traceStyles(worldLook),
  pressed: { opacity: 0.7 },
  pressedWash: { backgroundColor: worldLook.palette.chipSurfaceActive },
}));
