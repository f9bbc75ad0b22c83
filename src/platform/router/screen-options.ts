import type { ReactNode } from "react";
import type { StyleInput } from "../view/types";

export interface ScreenOptions {
  readonly title?: string;
  /** A plain bar with the title and a way back. */
  readonly headerShown?: boolean;
  readonly headerStyle?: StyleInput;
  /** Colour of the title and the way back. */
  readonly headerTintColor?: string;
  /** What the way back is called; "Back" when absent. */
  readonly headerBackTitle?: string;
  /** How the screen comes and goes in a stack. */
  readonly animation?: "none" | "fade" | "slide_from_right";
  /** Colour behind the screen's content. */
  readonly background?: string;
  /** Stands in for the screen while its code is on the way. */
  readonly loadingView?: ReactNode;
  /** Stands in for the screen after a fault in it; without one, the fault is the whole app's. */
  readonly failureView?: () => ReactNode;
  /** False: the phone's back gesture does nothing while the screen is in front. */
  readonly backGesture?: boolean;
}
