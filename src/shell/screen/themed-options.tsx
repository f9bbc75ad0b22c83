import { type ReactNode, useMemo } from "react";
import type { ScreenOptions } from "../../platform/router/screen-options";
import { reloadPage } from "../../platform/system/page";
import { useAppTheme } from "../../ui/theme/appearance";
import { MessagePage } from "./message-page";

/** What the screens of every navigator share: their ground, their title bar, their last resort. */
export function useThemedScreenOptions(): ScreenOptions {
  const { colors, fonts } = useAppTheme();
  return useMemo(
    () => ({
      background: colors.background,
      headerTintColor: colors.text,
      headerTitleStyle: { fontFamily: fonts.sans },
      failureView,
    }),
    [colors, fonts],
  );
}

function failureView(): ReactNode {
  return (
    <MessagePage
      testID="failed-screen"
      title="This page did not open"
      sentence="Its part of the app failed or did not arrive. Everything else still works."
      action={{ label: "Try again", run: reloadPage }}
    />
  );
}
