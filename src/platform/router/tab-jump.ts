import { useNavigation } from "@react-navigation/core";
import { noteAddress } from "./navigation";

/** A screen's way to the navigators around it. */
export interface NavigationHandle {
  getParent(): NavigationHandle | undefined;
  getState(): NavigatorState | undefined;
  dispatch(action: { readonly type: string; readonly payload?: object; target?: string }): void;
}

interface NavigatorState {
  readonly type: string;
  readonly key: string;
  readonly routes: readonly { readonly name: string; readonly state?: unknown }[];
}

export function useNavigationHandle(): NavigationHandle {
  return useNavigation() as unknown as NavigationHandle;
}

/** The tabs around a screen, however deep it lies in them; null outside of them. */
function findTabs(navigation: NavigationHandle | null): NavigatorState | null {
  for (let handle = navigation; handle; handle = handle.getParent() ?? null) {
    const state = handle.getState();
    if (state?.type === "tab" && state.key) return state;
  }
  return null;
}

/** Shows a tab with the screens it held when it was left. False when there are no tabs around. */
export function jumpToTab(navigation: NavigationHandle | null, name: string): boolean {
  const tabs = findTabs(navigation);
  if (!navigation || !tabs) return false;
  // Not "JUMP_TO", which takes the parameters from a tab that is one screen.
  navigation.dispatch({ type: "NAVIGATE", payload: { name, merge: true }, target: tabs.key });
  // At once, so that the path changes in the render that brings the screen and not after it.
  noteAddress();
  return true;
}
