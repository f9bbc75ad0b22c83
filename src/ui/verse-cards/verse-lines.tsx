import { ChevronDown, ChevronUp } from "lucide-react";
import { Fragment, type ReactNode, useState } from "react";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import type { Size } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { toSuperscriptDigits } from "../common/superscript";
import { cardStyles as styles, verseCardLook } from "./card-styles";
import { TRANSCLUSION_LINE_HEIGHT } from "./geometry";
import type { TransclusionItem } from "./types";

interface VerseLinesProps {
  readonly item: TransclusionItem;
  /** Null while the card is expanded. */
  readonly lineCap: number | null;
  readonly fillsCard: boolean;
  readonly onOpenMore: (() => void) | undefined;
  readonly onLineCount: (lines: number) => void;
}

const TOGGLES = {
  more: { label: "Read more", glyph: ChevronDown, testID: "transclusion-excerpt-open-more" },
  less: { label: "Show less", glyph: ChevronUp, testID: "transclusion-excerpt-show-less" },
} as const;

export function TransclusionVerseLines(props: VerseLinesProps): ReactNode {
  const { item, lineCap, onOpenMore } = props;
  const verses = item.status === "ready" && item.verses?.length ? item.verses : null;
  const text = verses ? verses.map((verse) => verse.text).join(" ") : fallbackText(item);
  const [measured, setMeasured] = useState({ text, lines: 0 });

  const passage =
    verses?.map((verse, index) => {
      const [firstWord = ""] = verse.text.split(" ", 1);
      return (
        <Fragment key={`${verse.book} ${verse.chapter}:${verse.verse}`}>
          {index > 0 && " "}
          <Text style={styles.unbroken}>
            <Text style={styles.verseNumber}>{toSuperscriptDigits(verse.label)}</Text>
            {`\u2009${firstWord}`}
          </Text>
          {verse.text.slice(firstWord.length)}
        </Fragment>
      );
    }) ?? text;
  const style = verses ? styles.passage : styles.fallback;

  const countLines = ({ height }: Size) => {
    const lines = Math.round(height / TRANSCLUSION_LINE_HEIGHT);
    if (lines === 0) return;
    setMeasured((known) =>
      known.text === text && known.lines === lines ? known : { text, lines },
    );
    props.onLineCount(lines);
  };
  const overflows = lineCap !== null && measured.text === text && measured.lines > lineCap;
  const toggle = lineCap === null ? TOGGLES.less : overflows ? TOGGLES.more : null;

  return (
    <View style={props.fillsCard && styles.filling} testID="transclusion-excerpt-body-stack">
      <Text style={style} numberOfLines={lineCap ?? undefined} testID="transclusion-excerpt-body">
        {passage}
      </Text>
      {lineCap !== null && (
        <View style={styles.measureFrame} pointerEvents="none" accessibilityHidden>
          {/* A new text of the same height must be counted too. */}
          <Text
            key={text}
            style={style}
            onLayout={countLines}
            testID="transclusion-excerpt-measure"
          >
            {passage}
          </Text>
        </View>
      )}
      {toggle && onOpenMore && (
        <Pressable
          onPress={onOpenMore}
          hitSlop={8}
          style={({ pressed }) => [styles.more, pressed && styles.pressed]}
          accessibilityLabel={`${toggle.label} ${item.reference}`}
          testID={toggle.testID}
        >
          <Text style={styles.moreLabel}>{toggle.label}</Text>
          <View testID={`${toggle.testID}-chevron`}>
            <Icon glyph={toggle.glyph} size={14} color={verseCardLook.theme.color.amberStrong} />
          </View>
        </Pressable>
      )}
    </View>
  );
}

function fallbackText({ status, message, text }: TransclusionItem): string {
  if (status === "loading") return "Loading passage…";
  return (status === "error" ? message : text) || "Passage unavailable.";
}
