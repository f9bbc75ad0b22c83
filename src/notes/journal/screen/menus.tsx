import { type ReactNode, useCallback, useState } from "react";
import { AnchoredMenu } from "../../../ui/menu/anchored-menu";
import { useMenuAnchor } from "../../../ui/menu/use-menu-anchor";
import { SORT_LABELS, SORTS_BY_SCOPE } from "../model/sorts";
import type { DeskState } from "./use-desk";
import type { Journal } from "./use-journal";

export type Menu = ReturnType<typeof useMenu>;

const STOPS = [
  { key: "whole", label: "Note only", detail: "The desk to itself" },
  { key: "shared", label: "Index and note", detail: "Folders, list, note" },
  { key: "index", label: "Index only", detail: "Put the note away" },
] as const;

/** `ref` and `open` are for the menu's button, and stay the same. */
export function useMenu() {
  const { ref, anchor, measure } = useMenuAnchor();
  const [visible, setVisible] = useState(false);
  const open = useCallback(() => measure(() => setVisible(true)), [measure]);
  return { ref, open, props: { anchor, visible, onClose: () => setVisible(false) } };
}

export function SortMenu({
  menu,
  journal,
}: {
  readonly menu: Menu;
  readonly journal: Journal;
}): ReactNode {
  const { scope, state, dispatch } = journal;
  const items = SORTS_BY_SCOPE[scope].map((sort) => ({
    key: sort,
    label: SORT_LABELS[sort],
    selected: sort === state.sorts[scope],
    onPress: () => dispatch({ type: "chose-sort", scope, sort }),
  }));
  return (
    <AnchoredMenu {...menu.props} testID="notes-sort-menu" sections={[{ key: "sorts", items }]} />
  );
}

export function DeskStopsMenu({
  menu,
  desk,
}: {
  readonly menu: Menu;
  readonly desk: DeskState;
}): ReactNode {
  const items = STOPS.map((stop) => ({
    ...stop,
    selected: stop.key === (desk.form === "whole" ? "whole" : "shared"),
    onPress: () => desk.chooseStop(stop.key),
  }));
  return (
    <AnchoredMenu
      {...menu.props}
      testID="notes-desk-stops-menu"
      align="leading"
      sections={[{ key: "desk", items }]}
    />
  );
}
