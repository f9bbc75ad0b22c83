import type { ReactNode } from "react";
import { useSafeAreaInsets } from "../system/safe-area";
import { BACK_BUTTON_WIDTH, BackButton } from "../view/back-button";
import { createStyleSheet } from "../view/style-sheet";
import { Text } from "../view/text";
import { View } from "../view/view";
import { leaveScreen } from "./router";
import type { ScreenOptions } from "./screen-options";

const styles = createStyleSheet({
  bar: { flexDirection: "row", alignItems: "center", minHeight: 56, padding: "0 12px" },
  title: { flex: 1, fontSize: 15, lineHeight: 20, fontWeight: 600, textAlign: "center" },
  end: { width: BACK_BUTTON_WIDTH },
});

export function ScreenHeader({ options }: { readonly options: ScreenOptions }): ReactNode {
  const { title = "", headerTintColor } = options;
  const { top } = useSafeAreaInsets();
  return (
    <View
      role="banner"
      style={[
        styles.bar,
        options.background !== undefined && { backgroundColor: options.background },
        headerTintColor !== undefined && { color: headerTintColor },
        options.headerStyle,
        { paddingTop: top },
      ]}
    >
      <BackButton accessibilityLabel={options.headerBackTitle} onPress={() => leaveScreen()} />
      <Text heading={title === "" ? undefined : 1} numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <View style={styles.end} />
    </View>
  );
}
