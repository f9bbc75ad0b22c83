import type { ReactNode } from "react";
import { Text } from "../../platform/view/text";
import { createThemedStyles } from "../../ui/theme/live-styles";

const styles = createThemedStyles(({ colors, fonts }) => ({
  title: {
    padding: "4px 24px 6px",
    fontFamily: fonts.display,
    fontSize: 32,
    lineHeight: 40,
    color: colors.text,
  },
}));

export function DiscoverTitle(): ReactNode {
  return (
    <Text heading={1} style={styles.title}>
      Discover
    </Text>
  );
}
