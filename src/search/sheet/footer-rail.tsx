import type { KeyboardEvent, ReactNode, Ref } from "react";
import { KeyboardStickyView } from "../../platform/keyboard/keyboard-sticky-view";
import { useKeyboardHeight } from "../../platform/keyboard/use-keyboard-height";
import type { Style, ViewHandle } from "../../platform/view/types";
import { BOTTOM_RAIL_MAX_WIDTH, BOTTOM_RAIL_MIN_SIDE_INSET } from "../../shell/dock/model/metrics";
import { ScriptureCommandBar } from "../field/command-bar";
import type { QueryInputProps } from "../field/query-input";
import { ScriptureSearchEntry } from "../field/search-entry";
import type { SearchScopeChoice } from "../model/plan";
import type { ShownResults } from "../results/use-results";
import { CopyToast } from "./copy-toast";
import type { OpenSurface } from "./open-surface";

interface FooterRailProps extends Pick<OpenSurface, "state" | "send"> {
  readonly shown: ShownResults;
  readonly field: Omit<QueryInputProps, "value" | "placeholder">;
  readonly copyMessage: string | null;
  readonly bottomInset: number;
  readonly railRef: Ref<ViewHandle>;
  readonly onHeight: (height: number) => void;
  readonly onKeyDown: (event: KeyboardEvent<HTMLElement>) => void;
  readonly onSelectScope: (scope: SearchScopeChoice) => void;
  readonly onDismissKeyboard: () => void;
}

const RAIL: Style = {
  alignSelf: "center",
  width: "100%",
  maxWidth: BOTTOM_RAIL_MAX_WIDTH + 2 * BOTTOM_RAIL_MIN_SIDE_INSET,
  padding: `8px ${BOTTOM_RAIL_MIN_SIDE_INSET}px`,
};
const ABOVE_KEYBOARD = 10;

/** The field at the foot of the sheet. The rows end above it. */
export function FooterRail(props: FooterRailProps): ReactNode {
  const { state, send, shown, copyMessage, bottomInset, onDismissKeyboard } = props;
  const isTyping = state.phase === "typing";
  const isOnKeyboard = useKeyboardHeight() > 0;
  const place = shown.scope === "all" ? "Scripture" : shown.bookLabel;
  const placeholder = `Search ${place} or jump to a passage`;
  const field = { ...props.field, value: state.query, placeholder };
  const chevron = state.browseDensity === "compact" ? "up" : "down";
  return (
    <KeyboardStickyView
      testID={
        state.mode === "search"
          ? "scripture-search-rail"
          : `scripture-command-${isTyping ? "typing" : "footer"}-omnibox`
      }
      viewRef={props.railRef}
      pointerEvents="box-none"
      style={[RAIL, { paddingBottom: isOnKeyboard ? ABOVE_KEYBOARD : bottomInset }]}
      onLayout={({ height }) => props.onHeight(Math.round(height))}
      onKeyDown={props.onKeyDown}
    >
      {copyMessage && <CopyToast message={copyMessage} />}
      {state.mode === "search" ? (
        <ScriptureSearchEntry
          field={field}
          bookLabel={shown.bookLabel}
          scope={shown.scope}
          onSelectScope={props.onSelectScope}
          onDismissKeyboard={onDismissKeyboard}
        />
      ) : (
        <ScriptureCommandBar
          field={field}
          editable={isTyping}
          trailing={isTyping ? "dismiss" : state.query.trim() ? null : chevron}
          onPressBar={() => send({ type: "PRESS_BAR_BODY" })}
          onPressTrailing={isTyping ? onDismissKeyboard : () => send({ type: "PRESS_CHEVRON" })}
        />
      )}
    </KeyboardStickyView>
  );
}
