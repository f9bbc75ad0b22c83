import { ChevronDown, ChevronRight } from "lucide-react";
import type { ReactNode } from "react";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { createThemedStyles } from "../../ui/theme/live-styles";
import type { LemmaHit } from "../model/hits";
import { describeGroupToggle, type GroupHeader } from "../model/result-groups";
import {
  getSearchLemmaLanguage,
  getSearchLemmaPronunciation,
  isHebrewLemma,
} from "../model/result-text";
import { rowStyles } from "./row-styles";

interface GroupHeaderProps {
  readonly header: GroupHeader;
  readonly index: number;
  readonly onToggle: (key: string) => void;
}

export function SearchGroupHeader(
  props: GroupHeaderProps & { readonly onOpenLemmaPreview: (hit: LemmaHit) => void },
): ReactNode {
  const { header, index, onToggle } = props;
  const { hit, isCollapsed } = header;
  const root = hit.searchSemanticTrail;
  return (
    <View testID={`scripture-search-group-${index}`} style={styles.searchHeader}>
      <View style={rowStyles.line}>
        <Text style={[rowStyles.eyebrow, rowStyles.fill]}>LEXICON MATCH</Text>
        <Text style={rowStyles.small}>{getSearchLemmaLanguage(hit)}</Text>
        <Pressable
          testID={`scripture-search-group-toggle-${index}`}
          accessibilityLabel={describeGroupToggle(header)}
          hitSlop={8}
          onPress={() => onToggle(root)}
          style={styles.toggle}
        >
          <Icon glyph={isCollapsed ? ChevronRight : ChevronDown} size={17} />
        </Pressable>
      </View>
      <Pressable
        testID={`scripture-search-lemma-${hit.searchLemmaId}`}
        accessibilityLabel={`Open word details for ${root}`}
        onPress={() => props.onOpenLemmaPreview(hit)}
        style={({ pressed }) => [rowStyles.row, styles.word, pressed && rowStyles.pressed]}
      >
        <Text lang={isHebrewLemma(hit) ? "he" : "grc"} style={styles.root}>
          {root}
        </Text>
        <Text numberOfLines={1} style={[rowStyles.small, styles.pronunciation]}>
          {getSearchLemmaPronunciation(hit)}
        </Text>
      </Pressable>
      <View style={rowStyles.rule} />
    </View>
  );
}

export function CommandGroupHeader({ header, index, onToggle }: GroupHeaderProps): ReactNode {
  const { hit, count, isCollapsed } = header;
  return (
    <View>
      <Pressable
        testID={`scripture-command-semantic-group-${index}`}
        accessibilityLabel={describeGroupToggle(header)}
        onPress={() => onToggle(hit.searchSemanticTrail)}
        style={[rowStyles.row, rowStyles.line, styles.commandHeader]}
      >
        <Text numberOfLines={1} style={rowStyles.eyebrow}>
          Lexicon matches · <Text dir="auto">{hit.searchSemanticTrail}</Text>
        </Text>
        {isCollapsed && <Text style={rowStyles.small}>{count} shown</Text>}
        <View style={[rowStyles.rule, rowStyles.fill]} />
        <View style={rowStyles.accent}>
          <Icon glyph={isCollapsed ? ChevronRight : ChevronDown} size={16} />
        </View>
      </Pressable>
    </View>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  searchHeader: { paddingTop: 18 },
  toggle: {
    width: 28,
    height: 28,
    marginRight: -6,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 14,
  },
  word: {
    flexDirection: "row",
    alignItems: "baseline",
    justifyContent: "space-between",
    gap: 12,
    paddingBottom: 8,
  },
  root: {
    flexShrink: 1,
    fontFamily: fonts.reading,
    fontSize: 28,
    lineHeight: 38,
    fontWeight: 700,
    color: colors.successInk,
  },
  pronunciation: { letterSpacing: 0.5 },
  commandHeader: { minHeight: 44 },
}));
