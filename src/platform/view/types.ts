import type { CSSProperties, KeyboardEvent, ReactNode, Ref } from "react";

/** CSS names in camelCase; numbers are pixels everywhere, `lineHeight` included. */
export type Style = Readonly<Omit<CSSProperties, "translate" | "rotate" | "scale">>;

/** Merged in order, later entries win; false, null and absent entries are passed over. */
export type StyleInput = Style | null | false | undefined | readonly StyleInput[];

export interface Size {
  readonly width: number;
  readonly height: number;
}

export interface Rect extends Size {
  readonly x: number;
  readonly y: number;
}

export interface AccessibilityProps {
  readonly testID?: string;
  readonly role?: string;
  readonly accessibilityLabel?: string;
  readonly accessibilityHint?: string;
  readonly accessibilityValue?: string;
  readonly selected?: boolean;
  readonly checked?: boolean;
  readonly expanded?: boolean;
  /** Hidden from screen readers, with everything inside. */
  readonly accessibilityHidden?: boolean;
  readonly accessibilityLive?: "polite" | "assertive";
}

/** A handle on a drawn view, for measuring, focusing and scrolling to it. */
export interface ViewHandle {
  readonly element: HTMLElement;
}

export interface ViewProps extends AccessibilityProps {
  readonly style?: StyleInput;
  readonly children?: ReactNode;
  /** "box-none" lets touches through to what lies below, but not those on the children. */
  readonly pointerEvents?: "auto" | "none" | "box-none";
  /** Border-box size with fractions, free of transforms, after mount and after each change. */
  readonly onLayout?: (size: Size) => void;
  readonly viewRef?: Ref<ViewHandle>;
}

export interface TextProps extends AccessibilityProps {
  readonly style?: StyleInput;
  readonly children?: ReactNode;
  /** Cuts with an ellipsis after this many lines. */
  readonly numberOfLines?: number;
  readonly selectable?: boolean;
  /** Heading level for screen readers, 1 to 6. */
  readonly heading?: 1 | 2 | 3 | 4 | 5 | 6;
  readonly onPress?: () => void;
  readonly onLayout?: (size: Size) => void;
  readonly viewRef?: Ref<ViewHandle>;
}

interface PressState {
  readonly pressed: boolean;
}

export interface PressableProps extends Omit<ViewProps, "style" | "children"> {
  readonly style?: StyleInput | ((state: PressState) => StyleInput);
  readonly children?: ReactNode | ((state: PressState) => ReactNode);
  readonly disabled?: boolean;
  /** Extra touch area on every side, in pixels. */
  readonly hitSlop?: number;
  readonly onPressIn?: () => void;
  readonly onPressOut?: () => void;
  readonly onPress?: () => void;
  /** After 500 ms; the press that follows is dropped. */
  readonly onLongPress?: () => void;
}

export interface ScrollEvent {
  readonly x: number;
  /** Never below 0. */
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly contentWidth: number;
  readonly contentHeight: number;
}

export interface ScrollHandle extends ViewHandle {
  scrollTo(target: { readonly x?: number; readonly y?: number; readonly animated?: boolean }): void;
  scrollToEnd(options?: { readonly animated?: boolean }): void;
}

export interface ScrollViewProps extends ViewProps {
  readonly contentContainerStyle?: StyleInput;
  readonly horizontal?: boolean;
  readonly bounces?: boolean;
  readonly scrollEnabled?: boolean;
  readonly showsScrollIndicator?: boolean;
  /** "handled": a tap beside the focused field closes the keyboard; "always": it never does. */
  readonly keyboardShouldPersistTaps?: "handled" | "always";
  readonly stickyHeaderIndices?: readonly number[];
  readonly scrollRef?: Ref<ScrollHandle>;
  /** At most once a frame. */
  readonly onScroll?: (event: ScrollEvent) => void;
  readonly onScrollBeginDrag?: (event: ScrollEvent) => void;
  readonly onScrollEndDrag?: (event: ScrollEvent) => void;
  readonly onMomentumScrollEnd?: (event: ScrollEvent) => void;
  readonly onContentSizeChange?: (size: Size) => void;
}

export interface TextSelection {
  readonly start: number;
  readonly end: number;
}

export interface TextInputHandle extends ViewHandle {
  focus(): void;
  blur(): void;
  isFocused(): boolean;
  setSelection(selection: TextSelection): void;
}

export interface TextInputProps extends AccessibilityProps {
  readonly style?: StyleInput;
  readonly value: string;
  readonly onChangeText: (text: string) => void;
  readonly placeholder?: string;
  readonly placeholderTextColor?: string;
  readonly multiline?: boolean;
  readonly editable?: boolean;
  readonly autoFocus?: boolean;
  readonly autoCapitalize?: "none" | "sentences" | "words";
  readonly autoCorrect?: boolean;
  readonly returnKey?: "done" | "go" | "next" | "search" | "send";
  readonly inputRef?: Ref<TextInputHandle>;
  readonly onFocus?: () => void;
  readonly onBlur?: () => void;
  readonly onSubmit?: () => void;
  readonly onSelectionChange?: (selection: TextSelection) => void;
  readonly onContentSizeChange?: (size: Size) => void;
  readonly onKeyDown?: (event: KeyboardEvent<HTMLElement>) => void;
}
