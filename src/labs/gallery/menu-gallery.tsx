import { ArrowDownAZ, Folder, SlidersHorizontal } from "lucide-react";
import { type ReactNode, useState } from "react";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { View } from "../../platform/view/view";
import { AnchoredMenu } from "../../ui/menu/anchored-menu";
import type { AnchoredMenuSection } from "../../ui/menu/types";
import { useMenuAnchor } from "../../ui/menu/use-menu-anchor";
import { MobileSurface } from "../../ui/theme/mobile-surface";
import { MobileText } from "../../ui/theme/mobile-text";
import { GalleryNote, GallerySection, galleryTheme } from "./gallery-section";

interface GalleryMenu {
  readonly button: ReactNode;
  /** For a layer above everything else. */
  readonly menu: ReactNode;
}

const ORDERS = ["Newest first", "Oldest first", "By title"];
const BOOKS = [
  ["Law", 187],
  ["Prophets", 1234],
  ["Gospels", 12],
  ["Letters", 1],
] as const;

export function useGalleryMenu(): GalleryMenu {
  const { theme, fontFamilyMap } = galleryTheme;
  const { ref, anchor, measure } = useMenuAnchor();
  const [isOpen, setIsOpen] = useState(false);
  const [order, setOrder] = useState(ORDERS[0]);
  const [books, setBooks] = useState<ReadonlySet<string>>(new Set(["Gospels"]));
  const { textSecondary } = theme.color;

  const sections: readonly AnchoredMenuSection[] = [
    {
      key: "books",
      title: "Books",
      chips: BOOKS.map(([label, count]) => ({
        key: label,
        label,
        count,
        selected: books.has(label),
        onPress: () => setBooks(toggled(books, label)),
      })),
    },
    {
      key: "view",
      items: [
        {
          key: "order",
          label: "Order",
          icon: <Icon glyph={ArrowDownAZ} size={17} color={textSecondary} />,
          ...(order !== undefined && { trailingLabel: order }),
          items: ORDERS.map((label) => ({
            key: label,
            label,
            selected: label === order,
            keepOpen: true,
            onPress: () => setOrder(label),
          })),
        },
        {
          key: "folders",
          label: "All folders",
          detail: "Also those that were put away",
          icon: <Icon glyph={Folder} size={17} color={textSecondary} />,
        },
      ],
    },
  ];
  const button = (
    <Pressable
      viewRef={ref}
      expanded={isOpen}
      testID="gallery-menu-button"
      style={{ alignSelf: "flex-end", borderRadius: 16 }}
      onPress={() => {
        measure();
        setIsOpen(true);
      }}
    >
      <MobileSurface
        theme={theme}
        style={{ flexDirection: "row", alignItems: "center", gap: 8, padding: "10px 14px" }}
      >
        <Icon glyph={SlidersHorizontal} size={16} color={textSecondary} />
        <MobileText theme={theme} fontFamilyMap={fontFamilyMap} family="ui" weight="semibold">
          Show
        </MobileText>
      </MobileSurface>
    </Pressable>
  );
  const menu = (
    <AnchoredMenu
      visible={isOpen}
      anchor={anchor}
      sections={sections}
      caption="What the list shows"
      testID="gallery-menu"
      onClose={() => setIsOpen(false)}
    />
  );
  return { button, menu };
}

function toggled(chosen: ReadonlySet<string>, key: string): ReadonlySet<string> {
  const next = new Set(chosen);
  if (!next.delete(key)) next.add(key);
  return next;
}

export function MenuGallery({ button }: Pick<GalleryMenu, "button">): ReactNode {
  return (
    <GallerySection title="Menu">
      <View style={{ flexDirection: "row", alignItems: "center", justifyContent: "space-between" }}>
        <GalleryNote>Chips, rows, and a submenu</GalleryNote>
        {button}
      </View>
    </GallerySection>
  );
}
