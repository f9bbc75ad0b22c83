import { type ReactNode, useId, useMemo } from "react";
import type { ScreenOptions } from "../../platform/router/screen-options";
import { reloadPage } from "../../platform/system/page";
import { useRootDockDeclaration } from "../../ui/dock/use-dock-declaration";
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

/** Within the tabs the dock is the only way on, also from a screen that fails or is still coming. */
export function useTabScreenOptions(): ScreenOptions {
  const options = useThemedScreenOptions();
  return useMemo(
    () => ({
      ...options,
      loadingView: <WithDock />,
      failureView: () => <WithDock>{failureView()}</WithDock>,
    }),
    [options],
  );
}

function WithDock({ children }: { readonly children?: ReactNode }): ReactNode {
  useRootDockDeclaration(useId());
  return children;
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
