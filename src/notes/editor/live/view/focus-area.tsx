import type { FocusEvent, ReactNode } from "react";
import type { ViewProps } from "../../../../platform/view/types";
import { View } from "../../../../platform/view/view";
import { hasLeftOnlyWithWindow } from "../../../../platform/view/view-focus";
import type { FocusPlace } from "../controller/focus";
import { useEditorScreenController } from "../controller/hooks";

/** Tells the editor while the focus is inside. */
export function FocusArea({
  place,
  ...view
}: ViewProps & { readonly place: FocusPlace }): ReactNode {
  const { focus } = useEditorScreenController();
  const onBlur = (event: FocusEvent) => {
    if (!hasLeftOnlyWithWindow(event.target)) focus.left(place);
  };
  return <View {...view} onFocus={() => focus.entered(place)} onBlur={onBlur} />;
}
