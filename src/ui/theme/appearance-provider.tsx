import type { ReactNode } from "react";
import { AppearanceContext } from "../../platform/view/appearance-context";
import { useAppearance } from "./appearance";

/** Lets the rows of every list inside follow a change of theme or text size. */
export function AppearanceProvider({ children }: { readonly children: ReactNode }): ReactNode {
  return <AppearanceContext value={useAppearance()}>{children}</AppearanceContext>;
}
