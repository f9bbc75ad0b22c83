import type { ReactNode } from "react";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { StudyArrivalNotice } from "../../ui/common/detail-states";
import { Spinner } from "../../ui/common/spinner";

const MIDDLE: Style = {
  flex: 1,
  alignItems: "center",
  justifyContent: "center",
  gap: 20,
  padding: 24,
  textAlign: "center",
};

/** Until it is known what kind of page an address leads to. */
export function EntryWait(): ReactNode {
  return (
    <View style={MIDDLE}>
      <Spinner accessibilityLabel="Loading" />
      <StudyArrivalNotice />
    </View>
  );
}
