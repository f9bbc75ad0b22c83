import type { ReactNode } from "react";
import { accessibilityAttributes, focusAttributes } from "./accessibility";
import { keepFieldFocus } from "./field-focus";
import { pressHandlers } from "./press-handlers";
import { PressSession } from "./press-session";
import { toCss } from "./style";
import type { PressableProps, TextProps } from "./types";
import { elementRef } from "./view-ref";

type TextRunProps = Pick<
  TextProps,
  "style" | "children" | "testID" | "role" | "selected" | "viewRef"
> &
  Pick<PressableProps, "onPress" | "onPressIn" | "onLongPress" | "tabIndex" | "onKeyDown">;

// One for all: a text has hundreds of runs, and only one is pressed at a time.
const session = new PressSession();

/**
 * A stretch within a `Text` that can be pressed and held, and is neither a link nor a tab stop: its
 * owner sees to the keyboard. Links inside keep their presses.
 */
export function TextRun(props: TextRunProps): ReactNode {
  const { onPress, onPressIn, onLongPress } = props;
  return (
    <span
      {...accessibilityAttributes(props)}
      {...focusAttributes(props)}
      {...pressHandlers(session, { onPress: () => onPress?.(), onPressIn, onLongPress })}
      {...{ onMouseDown: keepFieldFocus }}
      ref={elementRef(props.viewRef, undefined)}
      className="text text-run"
      style={toCss(props.style)}
    >
      {props.children}
    </span>
  );
}
