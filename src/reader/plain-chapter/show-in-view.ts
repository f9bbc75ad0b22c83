import { measureNow } from "../../platform/view/measure";
import type { ScrollHandle, ViewHandle } from "../../platform/view/types";

/** A little below the top, where the eye looks first and what leads up to it can be seen. */
export function showInView(scroller: ScrollHandle | null, target: ViewHandle | null): void {
  const frame = scroller && measureNow(scroller.element);
  const place = target && measureNow(target.element);
  if (!frame || !place) return;
  const y = scroller.element.scrollTop + place.y - frame.y - frame.height * 0.3;
  scroller.scrollTo({ y: Math.max(0, y), animated: false });
}
