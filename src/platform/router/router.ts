import type { GivenParams, Href } from "./address";
import { changeState, container, noteAddress, routeTree, targetOf } from "./navigation";
import { focusedScreen } from "./navigation-state";
import { changeParams, type OpenMode, openTarget } from "./transitions";

export interface Router {
  /** Opens a screen over the present one. */
  push(href: Href): void;
  /** Opens a screen in place of the present one, which leaves no trace in the way back. */
  replace(href: Href): void;
  /** Returns to the tabs or the screen when they are there already, else opens it. */
  navigate(href: Href): void;
  /** Goes back to the screen when it is open, else puts it in place of the present one. */
  dismissTo(href: Href): void;
  back(): void;
  canGoBack(): boolean;
  /** Changes parameters where the screen stands; null and undefined take one away. */
  setParams(changes: GivenParams): void;
}

const open = (mode: OpenMode) => (href: Href) =>
  changeState((state) => openTarget(routeTree().root, state, targetOf(href), mode));

/** For everyone; within a screen take `useRouter`, whose `setParams` stays with that screen. */
export const router: Router = {
  push: open("push"),
  replace: open("replace"),
  navigate: open("navigate"),
  dismissTo: open("dismissTo"),
  back() {
    if (!router.canGoBack()) return;
    container.dispatch({ type: "GO_BACK" });
    noteAddress();
  },
  canGoBack: () => container.isReady() && container.canGoBack(),
  setParams: (changes) =>
    changeState((state) => changeParams(state, focusedScreen(state).key, changes)),
};

/** Goes back. A link that was opened from outside has nothing behind it, and leads to `fallback`. */
export function leaveScreen(fallback: Href = "/"): void {
  if (router.canGoBack()) router.back();
  else router.replace(fallback);
}
