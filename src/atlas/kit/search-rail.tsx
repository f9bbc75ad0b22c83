import type { ReactNode } from "react";
import { mapLook, mapPalette } from "../../map/styles";
import { SearchCapsuleButton } from "../../ui/common/search-capsule";
import { styles } from "../styles/world-styles";

interface AtlasSearchRailProps {
  readonly placeholder: string;
  readonly onPress: () => void;
}

/** Floats over the map while the sheet is closed. */
export function AtlasSearchRail({ placeholder, onPress }: AtlasSearchRailProps): ReactNode {
  const { chromeBorder, chromeTextMuted } = mapPalette;
  return (
    <SearchCapsuleButton
      testID="atlas-search-rail"
      colors={{ surface: mapLook.opaque, border: chromeBorder, muted: chromeTextMuted }}
      placeholder={placeholder}
      onPress={onPress}
      style={styles.collapsedSearchPressable}
    />
  );
}
