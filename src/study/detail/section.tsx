import type { ReactNode } from "react";
import { readableReference } from "../../core/books";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { getLinkStyle } from "../../ui/rich-text/prose-style";
import { usePageState } from "../../ui/sheets/page-state";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { createItemRoute, type DetailItem } from "../model/route";
import { getRouteTitle } from "../model/titles";
import { ShowMore } from "../words/show-more";
import { pageStyles } from "./styles";

interface SectionProps {
  readonly label: string;
  /** A count, at the end of the rule. */
  readonly trailing?: string | undefined;
  readonly children: ReactNode;
}

export function Section({ label, trailing, children }: SectionProps): ReactNode {
  return (
    <View role="group" accessibilityLabel={label} style={pageStyles.section}>
      <View style={pageStyles.sectionHeader}>
        <Text heading={3} style={pageStyles.label}>
          {label}
        </Text>
        <View style={pageStyles.rule} />
        {trailing && <Text style={pageStyles.count}>{trailing}</Text>}
      </View>
      {children}
    </View>
  );
}

interface CompactLinksSectionProps {
  readonly label: string;
  readonly items: readonly DetailItem[];
  readonly initialVisibleCount: number;
  readonly onOpenItem: (item: DetailItem) => void;
}

const keptShowsAll = new WeakMap<object, boolean>();

const styles = createThemedStyles(({ colors, fonts }) => ({
  links: { flexDirection: "row", flexWrap: "wrap", gap: "10px 16px" },
  link: {
    ...getLinkStyle(colors.borderAccent),
    maxWidth: "100%",
    fontFamily: fonts.sans,
    fontSize: 14,
    lineHeight: 22,
    fontWeight: 600,
    color: colors.text,
  },
}));

/** Other pages of the same verse, by their titles. */
export function CompactLinksSection(props: CompactLinksSectionProps): ReactNode {
  const { label, items, initialVisibleCount } = props;
  const [showsAll, setShowsAll] = usePageState(keptShowsAll, false);
  if (items.length === 0) return null;
  const routes = (showsAll ? items : items.slice(0, initialVisibleCount)).map(createItemRoute);
  return (
    <Section label={label}>
      <View style={styles.links}>
        {routes.map((route) => (
          <Pressable
            key={route.key}
            hitSlop={8}
            onPress={() => props.onOpenItem(route.item)}
            style={({ pressed }) => [styles.link, pressed && pageStyles.pressed]}
          >
            {readableReference(getRouteTitle(route))}
          </Pressable>
        ))}
      </View>
      <ShowMore
        hiddenCount={items.length - initialVisibleCount}
        showsAll={showsAll}
        onChange={setShowsAll}
      />
    </Section>
  );
}
