import type { ReactNode } from "react";
import { EntityFamilyScreen } from "../../../../entries/family/screen";
import { firstParam, useLocalSearchParams } from "../../../../platform/router/hooks";

export default function EntityFamilyRoute(): ReactNode {
  const id = firstParam(useLocalSearchParams(), "id") ?? "";
  return <EntityFamilyScreen key={id} entityId={id} />;
}
