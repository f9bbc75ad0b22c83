import type { ReactNode } from "react";
import type { ScreenOptions } from "../platform/router/screen-options";
import { StackNavigator } from "../platform/router/stack-navigator";
import { useThemedScreenOptions } from "../shell/screen/themed-options";

const SLIDE: ScreenOptions = { animation: "slide_from_right" };
const SLIDE_WITH_HEADER: ScreenOptions = { animation: "slide_from_right", headerShown: true };
const FADE: ScreenOptions = { animation: "fade" };
const AT_ONCE: ScreenOptions = { animation: "none" };

const SCREENS: Readonly<Record<string, ScreenOptions>> = {
  onboarding: FADE,
  "(tabs)": AT_ONCE,
  settings: { ...SLIDE_WITH_HEADER, title: "Settings", headerStyle: { borderBottom: "none" } },
  "note/[id]": SLIDE,
  "handle-share": { animation: "fade", backGesture: false },
  "annotation/[id]": SLIDE,
  "prayers/index": SLIDE,
  "prayers/focus": FADE,
  "prayer/[id]": SLIDE,
  timeline: AT_ONCE,
  "map/[traceId]": FADE,
  "map/chapter/[book]/[chapter]": FADE,
  "theme/[slug]": SLIDE_WITH_HEADER,
  "dictionary/[subjectId]": SLIDE,
  "entity/[id]": SLIDE_WITH_HEADER,
  "entity/[id]/family": SLIDE_WITH_HEADER,
  "resource/[id]": SLIDE_WITH_HEADER,
  "explore/[kind]/[id]": SLIDE_WITH_HEADER,
  "command/open-passage": AT_ONCE,
  "test/command/[action]": AT_ONCE,
};

/** The tabs, and what opens over them. */
export function RootStack(): ReactNode {
  return <StackNavigator screenOptions={useThemedScreenOptions()} screens={SCREENS} />;
}
