import type { ReactNode } from "react";
import type { AccessibilityAction } from "../../platform/view/accessibility-actions";
import type { AnimatableStyle, AnimatedStyle } from "./animatable-style";

export type SheetTitleFont = "sans" | "display" | "reading";

interface MastheadAccessibility {
  readonly label: string;
  readonly hint?: string;
  readonly value?: string;
  readonly actions?: readonly AccessibilityAction[];
  readonly onAction?: (name: string) => void;
}

export interface MastheadTransientSlot {
  readonly node: ReactNode;
  readonly contentStyle: AnimatedStyle;
}

export interface SelvaSheetHeaderProps {
  readonly headerVariant?: "standard" | "masthead";
  /** The line above the title; it wins over the eyebrow. */
  readonly breadcrumb?: string;
  readonly eyebrow?: string;
  readonly eyebrowColor?: string;
  readonly title?: string;
  readonly subtitle?: string;
  readonly meta?: string;
  readonly trailingAccessory?: ReactNode;
  readonly titleFont?: SheetTitleFont;
  readonly canGoBack?: boolean;
  readonly showClose?: boolean;
  readonly showMastheadClose?: boolean;
  readonly onBack?: (() => void) | undefined;
  readonly onClose?: (() => void) | undefined;
  readonly backAccessibilityLabel?: string;
  readonly closeAccessibilityLabel?: string;
  readonly backTestID?: string;
  readonly closeTestID?: string;
  readonly mastheadTitleSize?: "compact" | "large";
  readonly mastheadTitleWidth?: "condensed" | "normal";
  readonly mastheadTitleTone?: "primary" | "secondary";
  readonly mastheadTitleStyle?: AnimatableStyle;
  readonly leadingAccessory?: ReactNode;
  readonly transientSlot?: MastheadTransientSlot | null;
  /** Shown at once where no slot is given. */
  readonly transientAccessory?: ReactNode;
  readonly onMastheadPress?: () => void;
  readonly mastheadAccessibility?: MastheadAccessibility;
}
