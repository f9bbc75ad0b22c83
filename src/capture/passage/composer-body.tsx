import type { ReactNode } from "react";
import type { ReadingAnchor } from "../../core/references/reading-anchor";
import { SelvaSheetBoundaryScrollView } from "../../platform/sheet/sheet-content";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { createThemedStyles } from "../../ui/theme/live-styles";

interface ComposerBodyProps {
  readonly anchor: ReadingAnchor;
  readonly isTight: boolean;
  readonly onHeight: (height: number) => void;
}

/** The passage that a person writes about. */
export function ComposerBody({ anchor, isTight, onHeight }: ComposerBodyProps): ReactNode {
  return (
    <SelvaSheetBoundaryScrollView
      testID="scripture-command-composer"
      keyboardShouldPersistTaps="always"
      showsScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      <View onLayout={({ height }) => onHeight(Math.round(height))}>
        {anchor.excerpt && (
          <Text selectable numberOfLines={isTight ? 2 : undefined} style={styles.excerpt}>
            {anchor.excerpt}
          </Text>
        )}
      </View>
    </SelvaSheetBoundaryScrollView>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  // The last line can be scrolled clear of the rail at its highest.
  content: { padding: "4px 24px 300px" },
  excerpt: { fontFamily: fonts.reading, fontSize: 21, lineHeight: 31, color: colors.textReading },
}));
