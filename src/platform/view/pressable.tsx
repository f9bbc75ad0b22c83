import {
  type CSSProperties,
  type KeyboardEvent,
  type MouseEvent,
  type PointerEvent,
  type ReactNode,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { accessibilityAttributes } from "./accessibility";
import { keepFieldFocus } from "./field-focus";
import { claimPress } from "./press-claim";
import { PressSession } from "./press-session";
import { toCss } from "./style";
import type { PressableProps } from "./types";
import { elementRef } from "./view-ref";

/**
 * Anything that can be pressed. A `div` with a role, because pressables nest (a card with a toggle
 * in its head) and buttons may not.
 */
export function Pressable(props: PressableProps): ReactNode {
  const { style, children, disabled = false, hitSlop, pointerEvents } = props;
  const [pressed, setPressed] = useState(false);
  const [session] = useState(() => new PressSession());
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });
  useEffect(() => () => session.cancel(), [session]);

  const showsPress = typeof style === "function" || typeof children === "function";
  const isControl = Boolean(props.onPress || props.onLongPress);
  const takesFocus = isControl && !disabled && !props.accessibilityHidden;

  const onPressIn = () => {
    if (showsPress) setPressed(true);
    latest.current.onPressIn?.();
  };
  const onPressOut = () => {
    setPressed(false);
    latest.current.onPressOut?.();
  };
  const pressAtOnce = () => {
    onPressIn();
    onPressOut();
    latest.current.onPress?.();
  };

  const onPointerDown = (event: PointerEvent<HTMLElement>) => {
    if (event.button !== 0 || !event.isPrimary || !claimPress(event)) return;
    const onLongPress = props.onLongPress && (() => latest.current.onLongPress?.());
    session.begin({ onPressIn, onPressOut, onLongPress }, event);
  };
  const onClick = (event: MouseEvent<HTMLElement>) => {
    if (!claimPress(event)) return;
    // Screen readers click without a pointer.
    if (event.detail === 0) pressAtOnce();
    else if (session.takeClick()) props.onPress?.();
  };
  const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
    if (event.target !== event.currentTarget || event.repeat) return;
    const asksForMenu = event.key === "ContextMenu" || (event.key === "F10" && event.shiftKey);
    if (asksForMenu && props.onLongPress) props.onLongPress();
    else if (event.key === "Enter" || event.key === " ") pressAtOnce();
    else return;
    event.preventDefault();
  };
  // The browser's own menu would take a long press away.
  const onContextMenu = (event: MouseEvent<HTMLElement>) => {
    if (session.isActive && props.onLongPress) event.preventDefault();
  };

  const state = { pressed };
  return (
    <div
      {...accessibilityAttributes(props, isControl ? "button" : undefined)}
      {...(disabled && { "aria-disabled": true })}
      {...(takesFocus && { tabIndex: 0 })}
      {...(disabled ? null : { onPointerDown, onClick, onKeyDown, onContextMenu })}
      {...{ onMouseDown: keepFieldFocus }}
      ref={elementRef(props.viewRef, props.onLayout)}
      className={pressableClass(pointerEvents, hitSlop)}
      style={withHitSlop(toCss(typeof style === "function" ? style(state) : style), hitSlop)}
    >
      {typeof children === "function" ? children(state) : children}
    </div>
  );
}

function pressableClass(
  pointerEvents: PressableProps["pointerEvents"],
  hitSlop: number | undefined,
): string {
  let name = "view pressable";
  if (hitSlop) name += " hit-slop";
  if (pointerEvents === "none") name += " touch-none";
  else if (pointerEvents === "box-none") name += " touch-through";
  return name;
}

function withHitSlop(
  css: CSSProperties | undefined,
  hitSlop: number | undefined,
): CSSProperties | undefined {
  return hitSlop ? { ...css, ["--hit-slop" as string]: `${hitSlop}px` } : css;
}
