import type { ReactNode } from "react";
import { SearchCapsuleButton } from "../../ui/common/search-capsule";
import { getWorldPalette } from "../styles/look";
import { styles } from "../styles/world-styles";

interface AtlasSearchRailProps {
  readonly placeholder: string;
  readonly onPress: () => void;
}

/** Floats over the map while the sheet is closed. */
export function AtlasSearchRail({ placeholder, onPress }: AtlasSearchRailProps): ReactNode {
  const { chromeSurface, chromeBorder, chromeTextMuted } = getWorldPalette();
  return (
    <SearchCapsuleButton
      testID="atlas-search-rail"
      accessibilityLabel="Open Atlas search"
      colors={{ surface: chromeSurface, border: chromeBorder, muted: chromeTextMuted }}
      placeholder={placeholder}
      onPress={onPress}
      style={styles.collapsedSearchPressable}
    />
  );
}
