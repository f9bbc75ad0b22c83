import type { ReactNode } from "react";
import { ThemeDetailScreen } from "../../../entries/theme/screen";
import { firstParam, useLocalSearchParams } from "../../../platform/router/hooks";

export default function ThemeDetailRoute(): ReactNode {
  const params = useLocalSearchParams();
  const slug = firstParam(params, "slug") ?? "";
  const sectionId = firstParam(params, "sectionId") || null;
  return <ThemeDetailScreen key={slug} slug={slug} initialSectionId={sectionId} />;
}
