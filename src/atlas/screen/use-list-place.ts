import { useMemo, useRef } from "react";
import { onNextFrame } from "../../platform/system/schedule";
import { resolveWorldBrowseCategory } from "../model/address";
import type { ListPlace } from "../panes/root-pane";
import type { Atlas } from "./use-atlas";

/** Brings a person who comes back to the list to where it was left, unless another one is shown now. */
export function useListPlace({ state$, query$ }: Atlas): ListPlace {
  const left = useRef({ list: "", y: 0 });
  return useMemo(() => {
    const nameList = () => {
      const { params, routeBrowseActive, sorts, isWide } = state$.getState();
      const category = resolveWorldBrowseCategory(params);
      return [category, routeBrowseActive, sorts[category], isWide].join();
    };
    return {
      // What a search finds has gone by then.
      onScroll({ y }) {
        if (query$.getState() === "") left.current = { list: nameList(), y };
      },
      scrollRef(handle) {
        const { list, y } = left.current;
        if (!handle || y === 0 || list !== nameList()) return;
        const restore = () => handle.scrollTo({ y, animated: false });
        restore();
        // And when a long list has found its height.
        return onNextFrame(restore);
      },
    };
  }, [state$, query$]);
}
