import { ArrowLeft } from "lucide-react";
import type { ReactNode } from "react";
import { useSafeAreaInsets } from "../system/safe-area";
import { HAIRLINE_WIDTH } from "../view/hairline";
import { Icon } from "../view/icon";
import { Pressable } from "../view/pressable";
import { createStyleSheet } from "../view/style-sheet";
import { Text } from "../view/text";
import { View } from "../view/view";
import { leaveScreen } from "./router";
import type { ScreenOptions } from "./screen-options";

const styles = createStyleSheet({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 52,
    paddingLeft: 4,
    paddingRight: 16,
    borderBottom: `${HAIRLINE_WIDTH}px solid rgba(128, 128, 128, 0.3)`,
  },
  back: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  title: { flex: 1, fontSize: 17, lineHeight: 24, fontWeight: 600 },
});

export function ScreenHeader({ options }: { readonly options: ScreenOptions }): ReactNode {
  const { title = "", headerTintColor } = options;
  const { top } = useSafeAreaInsets();
  const tint = headerTintColor !== undefined && { color: headerTintColor };
  return (
    <View
      role="banner"
      style={[
        styles.bar,
        options.background !== undefined && { backgroundColor: options.background },
        options.headerStyle,
        { paddingTop: top },
      ]}
    >
      <Pressable
        style={[styles.back, tint]}
        accessibilityLabel={options.headerBackTitle ?? "Back"}
        onPress={() => leaveScreen()}
      >
        <Icon glyph={ArrowLeft} />
      </Pressable>
      <Text
        heading={title === "" ? undefined : 1}
        numberOfLines={1}
        style={[styles.title, tint, options.headerTitleStyle]}
      >
        {title}
      </Text>
    </View>
  );
}
