import type { ReactNode } from "react";
import { DictionarySubjectLegacyRoute } from "../../../entries/common/legacy-route";
import { ResourceDetailScreen } from "../../../entries/resource/screen";
import { firstParam, useLocalSearchParams } from "../../../platform/router/hooks";

export default function ResourceDetailRoute(): ReactNode {
  const params = useLocalSearchParams();
  const id = firstParam(params, "id") ?? "";
  const sectionId = firstParam(params, "sectionId") || null;
  return (
    <DictionarySubjectLegacyRoute
      aliasKind="resource"
      aliasId={id}
      fallback={<ResourceDetailScreen key={id} resourceId={id} initialSectionId={sectionId} />}
    />
  );
}
