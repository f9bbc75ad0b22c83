import { type ReactNode, useCallback, useMemo } from "react";
import type { ChapterStudyPayload } from "../../contracts/chapter-study";
import type { TraceBundle } from "../../core/map/trace-overlay";
import { AtlasPortal } from "../../map/portal/atlas-portal";
import { Text } from "../../platform/view/text";
import { createLateModule, useLateModule } from "../../ui/common/late-module";
import { useRead, valueOfRead } from "../../ui/common/use-read";
import type { ChapterAtlasRequest } from "../model/atlas-target";
import { buildChapterMapCard } from "../model/map-card";
import {
  buildPlaceChapterMapPreview,
  buildTraceChapterMapPreview,
  type ChapterMapPreview,
} from "../model/map-preview";
import { overviewStyles } from "../styles";
import { Section } from "./section";

interface PlacesSectionProps {
  readonly chapterStudy: ChapterStudyPayload;
  readonly trace: TraceBundle | null;
  /** With the Atlas's address, which may take a moment to find. */
  readonly onOpenMap: (link: Promise<string>) => void;
}

// It brings the map's repositories along.
const lateAtlas = createLateModule(() => import("../model/atlas-target"));

export function ChapterOverviewPlacesSection(props: PlacesSectionProps): ReactNode {
  const { chapterStudy, trace, onOpenMap } = props;
  const request = useMemo(
    () => ({ chapterStudy, preferRoute: trace !== null }),
    [chapterStudy, trace],
  );
  const preview = useMemo(
    () => (trace ? buildTraceChapterMapPreview(trace) : buildPlaceChapterMapPreview(chapterStudy)),
    [chapterStudy, trace],
  );
  if (!preview) return null;
  const open = () =>
    onOpenMap(lateAtlas.load().then((atlas) => atlas.resolveChapterAtlasHref(request)));
  return (
    <Section label={preview.kind === "movement" ? "Trace" : "Setting"}>
      <SelvandrineMapPreviewCard preview={preview} request={request} onPress={open} />
      {preview.supplement && (
        <Text style={[overviewStyles.fine, { fontWeight: 500 }]}>{preview.supplement}</Text>
      )}
    </Section>
  );
}

interface MapPreviewCardProps {
  readonly preview: ChapterMapPreview;
  readonly request: ChapterAtlasRequest;
  readonly onPress: () => void;
}

function SelvandrineMapPreviewCard({ preview, request, onPress }: MapPreviewCardProps): ReactNode {
  const atlas = useLateModule(lateAtlas, true);
  const goal = valueOfRead(
    useRead(useCallback(() => atlas?.resolveChapterAtlasTarget(request) ?? null, [atlas, request])),
  );
  const { title, target } = useMemo(() => buildChapterMapCard(preview, goal), [preview, goal]);
  return (
    <AtlasPortal
      testID="chapter-atlas-portal"
      placeholderTestID="chapter-atlas-portal-placeholder"
      target={target}
      title={title}
      subtitle={preview.subtitle}
      environment={preview.environment}
      accessibilityHint="Opens this chapter setting in Atlas"
      onOpen={onPress}
    />
  );
}
