import type { ReactNode } from "react";
import { Pressable } from "../../platform/view/pressable";
import { DETAIL_META } from "../../ui/rich-text/detail-type";
import { createThemedStyles } from "../../ui/theme/live-styles";

interface ShowMoreProps {
  /** How many the short list leaves out. */
  readonly hiddenCount: number;
  readonly showsAll: boolean;
  readonly onChange: (showsAll: boolean) => void;
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  toggle: {
    ...DETAIL_META,
    alignSelf: "center",
    padding: "8px 4px",
    borderRadius: 6,
    fontFamily: fonts.sans,
    fontWeight: 700,
    color: colors.accentInk,
  },
}));

export function ShowMore({ hiddenCount, showsAll, onChange }: ShowMoreProps): ReactNode {
  if (hiddenCount <= 0) return null;
  return (
    <Pressable
      hitSlop={8}
      expanded={showsAll}
      onPress={() => onChange(!showsAll)}
      style={styles.toggle}
    >
      {showsAll ? "Show less" : `Show ${hiddenCount} more`}
    </Pressable>
  );
}
