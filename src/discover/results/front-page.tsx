import type { ReactNode } from "react";
import { formatNumber } from "../../core/text";
import { dismissKeyboard } from "../../platform/keyboard/keyboard";
import { Pressable } from "../../platform/view/pressable";
import { ScrollView } from "../../platform/view/scroll-view";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { getLaneLabel } from "../model/collections";
import { type ControllerProps, useDiscover } from "../use-discover";
import { LoadingList } from "./loading-list";
import { keyOfResult, SearchResultRow } from "./result-row";

const LANES = ["themes", "dictionary", "resources"] as const;

const styles = createThemedStyles(({ colors, fonts }) => ({
  page: { flex: 1, scrollPaddingBottom: 160 },
  content: { gap: 18, paddingTop: 10, paddingBottom: 220 },
  header: {
    flexDirection: "row",
    alignItems: "baseline",
    justifyContent: "space-between",
    padding: "4px 24px 2px",
  },
  title: {
    fontFamily: fonts.display,
    fontSize: 19,
    lineHeight: 26,
    color: colors.text,
  },
  action: {
    fontFamily: fonts.sans,
    fontSize: 13,
    fontWeight: 600,
    color: colors.accentInk,
  },
  pressed: { opacity: 0.55 },
}));

export function DiscoverFrontPageBody({ controller }: ControllerProps): ReactNode {
  const [page, counts] = useDiscover(
    controller,
    (state) => [state.frontPage, state.counts] as const,
  );
  if (!page) return <LoadingList />;
  return (
    <ScrollView
      fadesTop
      testID="discover-front-page"
      showsScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={() => void dismissKeyboard()}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      {LANES.filter((segment) => page[segment].length > 0).map((segment) => (
        <View key={segment}>
          <View style={styles.header}>
            <Text heading={2} style={styles.title}>
              {getLaneLabel(segment)}
            </Text>
            <Pressable
              testID={`discover-front-page-see-all-${segment}`}
              accessibilityLabel={`${getSeeAllLabel(counts?.[segment])}, ${getLaneLabel(segment)}`}
              hitSlop={8}
              onPress={() => controller.dispatch({ type: "chose-segment", segment })}
              style={({ pressed }) => pressed && styles.pressed}
            >
              <Text style={styles.action}>{getSeeAllLabel(counts?.[segment])}</Text>
            </Pressable>
          </View>
          {page[segment].map((item, index, items) => (
            <SearchResultRow
              key={keyOfResult(item)}
              item={item}
              isLast={index === items.length - 1}
            />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

function getSeeAllLabel(count = 0): string {
  return count ? `See all ${formatNumber(count)}` : "See all";
}
