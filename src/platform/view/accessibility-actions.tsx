import type { ReactNode } from "react";

export interface AccessibilityAction {
  readonly name: string;
  readonly label: string;
}

interface AccessibilityActionsProps {
  readonly actions: readonly AccessibilityAction[];
  readonly onAction: (name: string) => void;
}

/**
 * What can be done with the view beside it, for screen readers. By keyboard and finger the same is
 * reached through controls that can be seen.
 */
export function AccessibilityActions({ actions, onAction }: AccessibilityActionsProps): ReactNode {
  return actions.map(({ name, label }) => (
    <button
      key={name}
      type="button"
      tabIndex={-1}
      className="visually-hidden"
      onClick={() => onAction(name)}
    >
      {label}
    </button>
  ));
}
