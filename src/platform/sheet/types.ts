import type { ReactNode, Ref } from "react";
import type { SharedValue, TimedMotion } from "../motion/types";
import type { Style, StyleInput } from "../view/types";
import type { SheetDetent } from "./geometry";

export interface ResidentSheetHandle {
  close(motion?: TimedMotion): void;
  /** Nothing may interrupt it. */
  forceClose(motion?: TimedMotion): void;
  snapToIndex(index: number, motion?: TimedMotion): void;
  expand(motion?: TimedMotion): void;
  collapse(motion?: TimedMotion): void;
}

export interface ModalSheetHandle extends ResidentSheetHandle {
  present(): void;
  dismiss(motion?: TimedMotion): void;
}

export interface SheetProps {
  /** The lowest first. */
  readonly snapPoints: readonly SheetDetent[];
  /** Read when the sheet opens or mounts; later changes do nothing. */
  readonly index?: number;
  /** Kept up to date in every frame of motion and drag. */
  readonly animatedIndex?: SharedValue<number>;
  /** Top edge, from the top of the sheet's full-window layer. */
  readonly animatedPosition?: SharedValue<number>;
  readonly enableHandlePanningGesture?: boolean;
  /** Lets what does not scroll in the content drag the sheet too. */
  readonly enableContentPanningGesture?: boolean;
  readonly enableOverDrag?: boolean;
  readonly enablePanDownToClose?: boolean;
  /** Adds the height of the content as a detent. */
  readonly enableDynamicSizing?: boolean;
  /** On wide windows the sheet stands in the middle. */
  readonly maxWidth?: number;
  readonly topInset?: number;
  readonly bottomInset?: number;
  /**
   * While a field of the sheet has the keyboard, the sheet stands at its highest detent ("extend"),
   * as high as there is room ("fillParent"), or rides up on the keyboard ("interactive").
   */
  readonly keyboardBehavior?: "extend" | "fillParent" | "interactive";
  readonly keyboardBlurBehavior?: "restore" | "none";
  readonly enableBlurKeyboardOnGesture?: boolean;
  readonly backdrop?: ReactNode;
  /** Draws what lies behind the content; the style fills the sheet. */
  readonly background?: (fill: Style) => ReactNode;
  readonly handle?: ReactNode;
  readonly handleIndicatorStyle?: StyleInput;
  readonly style?: StyleInput;
  /** Shape of the room the sheet moves in, seen at its foot. */
  readonly bodyStyle?: StyleInput;
  /** Behind the foot, for what `bodyStyle` cuts away. */
  readonly bodyUnderlay?: { readonly height: number; readonly color: string };
  readonly accessibilityLabel?: string;
  readonly testID?: string;
  readonly children?: ReactNode;
  readonly onChange?: (index: number) => void;
  /** Within the call that moves the sheet, and again when a call repeats it. */
  readonly onAnimate?: (from: number, to: number, fromPosition: number, toPosition: number) => void;
}

export interface ModalSheetProps extends SheetProps {
  readonly sheetRef?: Ref<ModalSheetHandle>;
  /** "push": over the sheets already shown, which stay as they are. */
  readonly stackBehavior?: "push";
  readonly motion?: TimedMotion;
  /** False leaves a sheet that its user closed on the page. */
  readonly enableDismissOnClose?: boolean;
  readonly onDismiss?: () => void;
}

export interface ResidentSheetProps extends SheetProps {
  readonly sheetRef?: Ref<ResidentSheetHandle>;
  readonly animateOnMount?: boolean;
}
