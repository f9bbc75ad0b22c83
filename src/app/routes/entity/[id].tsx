import type { ReactNode } from "react";
import { DictionarySubjectLegacyRoute } from "../../../entries/common/legacy-route";
import { preferredSubjectTab } from "../../../entries/common/model/legacy-href";
import { EntityDetailScreen } from "../../../entries/entity/screen";
import { firstParam, useLocalSearchParams } from "../../../platform/router/hooks";

export default function EntityDetailRoute(): ReactNode {
  const params = useLocalSearchParams();
  const id = firstParam(params, "id") ?? "";
  return (
    <DictionarySubjectLegacyRoute
      aliasKind="entity"
      aliasId={id}
      preferredTab={preferredSubjectTab(firstParam(params, "tab"))}
      fallback={<EntityDetailScreen key={id} entityId={id} />}
    />
  );
}
