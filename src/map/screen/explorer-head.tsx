import { ChevronRight } from "lucide-react";
import type { ReactNode } from "react";
import { readableReference } from "../../core/books";
import { joinMetaLine } from "../../core/text";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import type { ExplorerHead } from "../model/screen/head";
import { explorerStyles as styles } from "./explorer-styles";

interface HeadProps {
  readonly head: ExplorerHead;
  /** From a place back to the journey's stop; null on a chapter's map. */
  readonly onReturn: (() => void) | null;
}

export function Head({ head, onReturn }: HeadProps): ReactNode {
  const { kind, eyebrow, title, text, source, meta } = head;
  return (
    <View testID="map-explorer-head" style={styles.head} accessibilityLive="polite">
      <Text style={styles.eyebrow}>{eyebrow}</Text>
      <Text heading={2} style={styles.headTitle}>
        {title}
      </Text>
      {text && (
        <Text style={styles.prose}>
          {readableReference(text)} {source && <Text style={styles.source}>{source}</Text>}
        </Text>
      )}
      {meta.length > 0 && <Text style={styles.meta}>{joinMetaLine(meta)}</Text>}
      {kind === "place" && onReturn && (
        <Pressable
          accessibilityLabel="Return to journey stops"
          onPress={onReturn}
          hitSlop={12}
          style={({ pressed }) => [styles.returnLink, pressed && styles.pressed]}
        >
          <Text>Return to journey stops</Text>
          <Icon glyph={ChevronRight} size={16} />
        </Pressable>
      )}
    </View>
  );
}
