import { type KeyboardEvent, type ReactNode, useRef } from "react";
import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { measureInScroller } from "../../platform/view/measure";
import { Pressable } from "../../platform/view/pressable";
import { ScrollView } from "../../platform/view/scroll-view";
import { Text } from "../../platform/view/text";
import type { ScrollHandle, Size, ViewHandle } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import type { DictionarySubjectTabKey } from "../../storage/links/study-links";
import { RailEdgeFade } from "../../ui/rail/edge-fade";
import { getAccentInk } from "../../ui/theme/accent-ink";
import { useAppTheme } from "../../ui/theme/appearance";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { ENTRY_SIDE_INSET } from "../common/model/page-metrics";
import { type DictionarySubjectTab, describeTab, findTabByKeyboard } from "./model/tabs";

interface DictionarySubjectTabStripProps {
  readonly tabs: readonly DictionarySubjectTab[];
  /** The tab of the page that it stands on. */
  readonly selectedTabKey: DictionarySubjectTabKey;
  readonly onSelect: (tabKey: DictionarySubjectTabKey) => void;
  readonly testID: string;
}

export const TAB_STRIP_HEIGHT = 48;
const TAB_PADDING = 9;
/** The first label lines up with the text above it. */
const STRIP_INSET = ENTRY_SIDE_INSET - TAB_PADDING;

export function DictionarySubjectTabStrip(props: DictionarySubjectTabStripProps): ReactNode {
  const { tabs, selectedTabKey, onSelect, testID } = props;
  const { background } = useAppTheme().colors;
  const scroller = useRef<ScrollHandle>(null);
  const selectedTab = useRef<ViewHandle>(null);
  const width = useRef(0);
  const centreSelected = () => {
    const tab = measureInScroller(selectedTab, scroller);
    const x = tab ? tab.x + (tab.width - width.current) / 2 : 0;
    scroller.current?.scrollTo({ x, animated: false });
  };
  const onLayout = (size: Size) => {
    width.current = size.width;
    centreSelected();
  };
  const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
    const next = findTabByKeyboard(tabs, selectedTabKey, event.key);
    // With Alt an arrow is the browser's Back.
    if (!next || event.altKey || event.ctrlKey || event.metaKey) return;
    event.preventDefault();
    onSelect(next);
  };
  return (
    <View testID={testID} style={styles.strip}>
      <View style={styles.rule} />
      <ScrollView
        horizontal
        role="tablist"
        testID={`${testID}-scroll`}
        scrollRef={scroller}
        showsScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        contentContainerStyle={styles.row}
        onLayout={onLayout}
        onContentSizeChange={centreSelected}
        onKeyDown={onKeyDown}
      >
        {tabs.map((tab) => {
          const isSelected = tab.key === selectedTabKey;
          const { text, spoken } = describeTab(tab);
          return (
            <Pressable
              key={tab.key}
              role="tab"
              testID={`${testID}-${tab.key}`}
              accessibilityLabel={spoken}
              selected={isSelected}
              tabIndex={isSelected ? 0 : -1}
              viewRef={isSelected ? selectedTab : undefined}
              onPress={() => onSelect(tab.key)}
              style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
            >
              <Text numberOfLines={1} style={[styles.label, isSelected && styles.selectedLabel]}>
                {text}
              </Text>
              {isSelected && <View style={styles.bar} />}
            </Pressable>
          );
        })}
      </ScrollView>
      <RailEdgeFade side="leading" color={background} width={STRIP_INSET} />
      <RailEdgeFade side="trailing" color={background} width={STRIP_INSET} />
    </View>
  );
}

const styles = createThemedStyles((theme) => {
  const { colors, fonts } = theme;
  return {
    strip: { backgroundColor: colors.background },
    rule: {
      position: "absolute",
      left: ENTRY_SIDE_INSET,
      right: ENTRY_SIDE_INSET,
      bottom: 0,
      borderBottom: `${HAIRLINE_WIDTH}px solid ${colors.borderStrong}`,
    },
    row: { paddingLeft: STRIP_INSET, paddingRight: STRIP_INSET },
    tab: {
      minWidth: 76,
      height: TAB_STRIP_HEIGHT,
      alignItems: "center",
      justifyContent: "center",
      paddingLeft: TAB_PADDING,
      paddingRight: TAB_PADDING,
      borderRadius: 8,
      outlineOffset: -4,
    },
    pressed: { opacity: 0.72 },
    label: { fontFamily: fonts.sans, fontSize: 14, fontWeight: 600, color: colors.textMuted },
    selectedLabel: { color: getAccentInk(theme) },
    bar: {
      position: "absolute",
      left: TAB_PADDING,
      right: TAB_PADDING,
      bottom: 0,
      height: 2,
      borderRadius: 1,
      backgroundColor: colors.accent,
    },
  };
});
