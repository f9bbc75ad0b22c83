import {
  elementScroll,
  measureElement,
  observeElementRect,
  useVirtualizer,
} from "@tanstack/react-virtual";
import {
  memo,
  type ReactNode,
  type Ref,
  useContext,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { AppearanceContext } from "./appearance-context";
import { isDrawn } from "./layout";
import { ScrollView, scrollBehavior } from "./scroll-view";
import type { ScrollHandle, ScrollViewProps } from "./types";
import { View } from "./view";
import { attachRef } from "./view-ref";

export interface ListHandle extends ScrollHandle {
  scrollToIndex(
    index: number,
    options?: { readonly align?: "auto" | "start" | "center" | "end"; readonly animated?: boolean },
  ): void;
}

interface ListProps<Item>
  extends Omit<ScrollViewProps, "children" | "horizontal" | "stickyHeaderIndices" | "scrollRef"> {
  readonly items: readonly Item[];
  readonly keyOf: (item: Item) => string;
  /** Keep it the same function between renders: rows are drawn again only when it or their item changes. */
  readonly renderItem: (item: Item, index: number) => ReactNode;
  /** Stands in for the height of rows that were never drawn. */
  readonly estimatedRowHeight: number;
  readonly header?: ReactNode;
  readonly footer?: ReactNode;
  readonly listRef?: Ref<ListHandle> | undefined;
}

const ROWS_BEYOND_VIEW = 6;

/** A long list of rows of any height. Only those near the view exist. */
export function List<Item>(props: ListProps<Item>): ReactNode {
  const { items, keyOf, renderItem, estimatedRowHeight, header, footer, listRef, ...scroll } =
    props;
  const scroller = useRef<ScrollHandle>(null);
  const [headerHeight, setHeaderHeight] = useState(0);
  const virtualizer = useVirtualizer<HTMLElement, HTMLElement, string>({
    count: items.length,
    getScrollElement: () => scroller.current?.element ?? null,
    getItemKey: (index) => {
      const item = items[index];
      return item === undefined ? String(index) : keyOf(item);
    },
    estimateSize: () => estimatedRowHeight,
    overscan: ROWS_BEYOND_VIEW,
    scrollMargin: headerHeight,
    scrollToFn: elementScroll,
    directDomUpdates: true,
    // Not by transforms: each would put its row's menus under the next row.
    directDomUpdatesMode: "position",
    // While the screen is out of view everything measures 0, and the list keeps its heights.
    observeElementRect: (instance, report) =>
      observeElementRect(instance, (rect) => {
        if (rect.height > 0 || (instance.scrollElement && isDrawn(instance.scrollElement)))
          report(rect);
      }),
    measureElement: (element, entry, instance) => {
      const height = measureElement(element, entry, instance);
      if (height > 0 || isDrawn(element)) return height;
      const key = instance.options.getItemKey(instance.indexFromElement(element));
      return instance.itemSizeCache.get(key) ?? estimatedRowHeight;
    },
  });

  useLayoutEffect(() => {
    if (!scroller.current) return;
    const handle: ListHandle = {
      ...scroller.current,
      scrollToIndex: (index, { align = "auto", animated = false } = {}) =>
        virtualizer.scrollToIndex(index, { align, behavior: scrollBehavior(animated) }),
    };
    return attachRef(listRef, handle);
  }, [listRef, virtualizer]);

  return (
    <ScrollView {...scroll} scrollRef={scroller}>
      {header !== undefined && (
        <View onLayout={({ height }) => setHeaderHeight(height)}>{header}</View>
      )}
      <div ref={virtualizer.containerRef} className="view">
        {virtualizer.getVirtualItems().map(({ key, index }) => {
          const item = items[index];
          if (item === undefined) return null;
          return (
            <div
              key={key}
              ref={virtualizer.measureElement}
              data-index={index}
              className="view list-row"
            >
              <Row item={item} index={index} renderItem={renderItem} />
            </div>
          );
        })}
      </div>
      {footer}
    </ScrollView>
  );
}

interface RowProps<Item> {
  readonly item: Item;
  readonly index: number;
  readonly renderItem: (item: Item, index: number) => ReactNode;
}

const Row = memo(function Row<Item>({ item, index, renderItem }: RowProps<Item>): ReactNode {
  useContext(AppearanceContext);
  return renderItem(item, index);
}) as <Item>(props: RowProps<Item>) => ReactNode;
