import type { ReactNode } from "react";
import { SearchEntryDetailScreen } from "../../../../entries/explore/screen";
import { firstParam, useLocalSearchParams } from "../../../../platform/router/hooks";

export default function SearchEntryDetailRoute(): ReactNode {
  const params = useLocalSearchParams();
  const [kind, id] = [firstParam(params, "kind") ?? "", firstParam(params, "id") ?? ""];
  return <SearchEntryDetailScreen kind={kind} id={id} />;
}
