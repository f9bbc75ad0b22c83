/*
 * Lays out the theme for inspection: its colours, its type styles and its surfaces. The colour
 * section passes three records to Swatches, which draws a tile per entry, so a colour added to one
 * of them appears without a change here. Type and surfaces instead come from the tables ROLES and
 * SURFACES, whose entries mix component options with a caption that is split off at render time.
 * The colour and surface grids share GRID and add their own gap.
 */
import type { ReactNode } from "react";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { MobileSurface, type SurfaceOptions } from "../../ui/theme/mobile-surface";
import { MobileText, type TextOptions } from "../../ui/theme/mobile-text";
import { colors, paper } from "../../ui/theme/theme";
import { GalleryNote, GallerySection, galleryTheme } from "./gallery-section";

/**
 * Fits as many columns of at least 76px as the width allows and shares out the rest. At 350 wide
 * with the gap of 10 from Swatches, four columns need 334 and five would need 420, so there are
 * four of 80 each.
 */
const GRID: Style = {
  display: "grid",
  gridTemplateColumns: "repeat(auto-fill, minmax(76px, 1fr))",
};
/**
 * Sets border width and style but no colour, which Swatches adds from the theme. The outline keeps
 * a swatch visible when its fill is close to the background.
 */
const SWATCH: Style = { height: 44, borderRadius: 10, borderWidth: 1, borderStyle: "solid" };

export function TokenGallery(): ReactNode {
  const { theme } = galleryTheme;
  return (
    <GallerySection title="Colours">
      <GalleryNote>Tokens</GalleryNote>
      <Swatches colors={theme.color} />
      <GalleryNote>Paper</GalleryNote>
      <Swatches colors={paper.colors} />
      <GalleryNote>App theme</GalleryNote>
      <Swatches colors={colors} />
    </GallerySection>
  );
}

/**
 * The parameter hides the imported colors inside this function, so the tiles come from what the
 * caller passed. Entries must be flat pairs of name and colour string. The name is both caption
 * and key, and long ones may break anywhere to stay within a narrow column.
 */
function Swatches({ colors }: { readonly colors: Readonly<Record<string, string>> }): ReactNode {
  const { theme, fontFamilyMap } = galleryTheme;
  return (
    <View style={[GRID, { gap: 10 }]}>
      {Object.entries(colors).map(([name, color]) => (
        <View key={name} style={{ gap: 4 }}>
          <View
            style={[SWATCH, { backgroundColor: color, borderColor: theme.color.borderSubtle }]}
          />
          <MobileText
            theme={theme}
            fontFamilyMap={fontFamilyMap}
            tone="secondary"
            family="ui"
            style={{ fontSize: 10, lineHeight: 13, overflowWrap: "anywhere" }}
          >
            {name}
          </MobileText>
        </View>
      ))}
    </View>
  );
}

const VERSE = "In the beginning was the Word";
/**
 * Options left out fall to MobileText's own defaults; the third entry names none at all and so
 * shows the plain style. The text is also the React key, so two samples must not read the same.
 */
const ROLES: readonly (TextOptions & { readonly text: string })[] = [
  { size: "display", family: "display", weight: "semibold", text: "John" },
  { size: "title", family: "display", weight: "semibold", text: "The Word became flesh" },
  { text: `${VERSE}, and the Word was with God, and the Word was God.` },
  { tone: "secondary", text: "The same was in the beginning with God." },
  { family: "ui", weight: "semibold", text: "Open in Passage" },
  { family: "ui", size: "meta", tone: "secondary", text: "3 notes · 2 links" },
  { family: "mono", size: "meta", tone: "secondary", text: "ἐν ἀρχῇ ἦν ὁ λόγος" },
];

/**
 * Separates text from the rest of an entry and spreads the remainder after galleryTheme, so an
 * option in the table would win over a theme prop of the same name.
 */
export function TypeGallery(): ReactNode {
  return (
    <GallerySection title="Type">
      {ROLES.map(({ text, ...role }) => (
        <MobileText key={text} {...galleryTheme} {...role}>
          {text}
        </MobileText>
      ))}
    </GallerySection>
  );
}

/**
 * The first entry sets no options, which makes it the baseline to compare the others with. Labels
 * serve as keys and have to differ.
 */
const SURFACES: readonly (SurfaceOptions & { readonly label: string })[] = [
  { label: "Surface" },
  { tone: "canvas", border: "strong", label: "Canvas" },
  { tone: "sheet", elevation: "soft", label: "Sheet, soft" },
  { tone: "sheet", elevation: "sheet", radius: "xl", label: "Sheet, high" },
];

/**
 * The later style entry replaces the columns of GRID with two equal ones, however wide the section
 * is. Here theme and style follow the spread, so the table cannot override them.
 */
export function SurfaceGallery(): ReactNode {
  const { theme } = galleryTheme;
  return (
    <GallerySection title="Surfaces">
      <View style={[GRID, { gap: 18, gridTemplateColumns: "1fr 1fr", paddingBottom: 12 }]}>
        {SURFACES.map(({ label, ...surface }) => (
          <MobileSurface
            key={label}
            {...surface}
            theme={theme}
            style={{ minHeight: 72, alignItems: "center", justifyContent: "center" }}
          >
            <GalleryNote>{label}</GalleryNote>
          </MobileSurface>
        ))}
      </View>
    </GallerySection>
  );
}
