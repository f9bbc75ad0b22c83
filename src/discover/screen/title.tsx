import type { ReactNode } from "react";
import { createStyleSheet } from "../../platform/view/style-sheet";
import { Text } from "../../platform/view/text";
import { TAB_TITLE } from "../../ui/common/tab-title";

const styles = createStyleSheet({
  title: { ...TAB_TITLE, padding: "4px 24px 6px" },
});

export function DiscoverTitle(): ReactNode {
  return (
    <Text heading={1} style={styles.title}>
      Discover
    </Text>
  );
}
