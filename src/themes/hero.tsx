import type { ReactNode } from "react";
import type { ThemeEntry } from "../contracts/theme";
import { Text } from "../platform/view/text";
import type { ViewProps } from "../platform/view/types";
import {
  formatThemeSourceKinds,
  formatThemeStats,
  getThemeDisplayLabel,
} from "../repositories/presentation/theme-text";
import { DetailHero } from "../ui/common/detail-hero";
import { themeStyles } from "./styles";

interface ThemeHeroProps extends Pick<ViewProps, "onLayout"> {
  readonly entry: ThemeEntry;
  /** Counts what the person has written about the theme. */
  readonly annotationSummaryLabel: string | null;
}

export function ThemeHero({ entry, annotationSummaryLabel, onLayout }: ThemeHeroProps): ReactNode {
  return (
    <DetailHero
      eyebrow="Theme"
      title={getThemeDisplayLabel(entry)}
      metaLine={formatThemeSourceKinds(entry.sourceKinds)}
      style={themeStyles.hero}
      onLayout={onLayout}
    >
      <Text style={themeStyles.stats}>{formatThemeStats(entry)}</Text>
      {annotationSummaryLabel && <Text style={themeStyles.note}>{annotationSummaryLabel}</Text>}
    </DetailHero>
  );
}
