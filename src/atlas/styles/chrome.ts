import {
  ATLAS_CHROME_BACK_INSET,
  ATLAS_CHROME_BACK_SIZE,
  ATLAS_CHROME_RAIL_BUTTON_SIZE,
  ATLAS_CHROME_RAIL_INSET,
} from "../../map/model/objects/paper-layout";
import { LIT_PLATE_PALETTE } from "../../map/model/palette";
import type { WorldLook } from "./look";

/** What floats over the map. That is lit in every theme, and so are its controls. */
export function chromeStyles({ palette, edge, lifted, disc }: WorldLook) {
  const { chromeSurface, chromeBorder } = LIT_PLATE_PALETTE;
  const lit = { ...edge, backgroundColor: chromeSurface, borderColor: chromeBorder };
  return {
    screen: { flex: 1, backgroundColor: palette.sageWater },
    floatingBackRow: { position: "absolute", left: ATLAS_CHROME_BACK_INSET, zIndex: 30 },
    iconButton: { ...disc(ATLAS_CHROME_BACK_SIZE), ...lit, ...lifted },
    mapControlsColumn: { position: "absolute", right: ATLAS_CHROME_RAIL_INSET, zIndex: 20 },
    mapIntegrityColumn: { position: "absolute", left: ATLAS_CHROME_BACK_INSET, zIndex: 20 },
    zoomPill: { ...lit, ...lifted, borderRadius: 24 },
    zoomButton: disc(ATLAS_CHROME_RAIL_BUTTON_SIZE),
    zoomSeparator: { height: 1, margin: "0 10px", backgroundColor: chromeBorder },
    collapsedSearchWrap: {
      position: "absolute",
      left: 16,
      right: 16,
      zIndex: 24,
      alignItems: "center",
      gap: 8,
    },
  } as const;
}
