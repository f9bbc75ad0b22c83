import type { ReactNode } from "react";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import type { SegmentedPalette } from "../../ui/paper/segmented-control";
import { useAppTheme } from "../../ui/theme/appearance";
import { useFontFamilyMap } from "../../ui/theme/font-family-map";
import { MobileText } from "../../ui/theme/mobile-text";
import { useMobileTheme } from "../../ui/theme/use-mobile-theme";

interface GallerySectionProps {
  readonly title: string;
  readonly children: ReactNode;
}

const SECTION: Style = { gap: 16 };

export function GallerySection({ title, children }: GallerySectionProps): ReactNode {
  return (
    <View style={SECTION}>
      <MobileText
        {...useGalleryTheme()}
        heading={2}
        size="title"
        family="display"
        weight="semibold"
      >
        {title}
      </MobileText>
      {children}
    </View>
  );
}

/** A few words under or over a piece. */
export function GalleryNote({ children }: { readonly children: ReactNode }): ReactNode {
  return (
    <MobileText {...useGalleryTheme()} size="meta" family="ui" tone="secondary">
      {children}
    </MobileText>
  );
}

export function useGalleryTheme() {
  return { theme: useMobileTheme(), fontFamilyMap: useFontFamilyMap() };
}

/** A quiet pill, whose words stand out on it in both modes. */
export function useQuietPalette(): Partial<SegmentedPalette> {
  const { accentSurface, borderAccent, textMuted, text } = useAppTheme().colors;
  return {
    selection: accentSurface,
    selectionBorder: borderAccent,
    label: textMuted,
    selectedLabel: text,
  };
}
