import { type ReactNode, useCallback, useMemo } from "react";
import { readableReference } from "../../core/books";
import { useResourceContextualVisualPreview } from "../../study/visuals/use-visuals";
import { useIOSSearchActivity } from "../../ui/common/use-search-activity";
import { EntryCaptureRail } from "../capture/rail";
import { useEntryCapture } from "../capture/use-entry-capture";
import { useEntryAmbientTheme } from "../common/ambient/use-ambient-theme";
import { DetailScrollScreen } from "../common/frame";
import { type EntryLoad, entryOf, useEntryLoad } from "../common/use-entry-load";
import { ResourceArticle } from "./article";
import { LinkedEntitiesSection } from "./linked-entities";
import { buildArticleCaptureValues } from "./model/article-capture";
import {
  describeResourceActivity,
  type ResourcePage,
  readResourcePage,
} from "./model/resource-page";
import { LongFormReaderScreen } from "./reader";

interface ResourceDetailScreenProps {
  readonly resourceId: string;
  /** The section at which a guide opens. */
  readonly initialSectionId: string | null;
}

const LOAD_TEXTS = {
  notFound: { title: "Resource not found.", body: "Try another result." },
  failure: "Something went wrong loading this resource.",
};

export function ResourceDetailScreen(props: ResourceDetailScreenProps): ReactNode {
  const { resourceId, initialSectionId } = props;
  const load = useEntryLoad(
    useCallback(() => readResourcePage(resourceId), [resourceId]),
    LOAD_TEXTS,
  );
  const page = entryOf(load);
  const activity = useMemo(
    () => page && describeResourceActivity(page, initialSectionId),
    [page, initialSectionId],
  );
  useIOSSearchActivity(activity, [activity]);

  if (!page?.guide) return <ArticleScreen resourceId={resourceId} load={load} />;
  return (
    <LongFormReaderScreen
      guide={page.guide}
      initialSectionId={initialSectionId}
      footer={<LinkedEntitiesSection entities={page.linkedEntities} />}
    />
  );
}

interface ArticleScreenProps {
  readonly resourceId: string;
  readonly load: EntryLoad<ResourcePage>;
}

function ArticleScreen({ resourceId, load }: ArticleScreenProps): ReactNode {
  const page = entryOf(load);
  const values = page && buildArticleCaptureValues(page);
  const capture = useEntryCapture(values, "Could not load resource annotations:");
  const visuals = useResourceContextualVisualPreview(resourceId);
  const ambient = useEntryAmbientTheme(visuals?.lead.source);
  return (
    <>
      <DetailScrollScreen
        title={readableReference(page?.resource.title ?? "Resource")}
        load={load}
        readingMode={capture.readingMode}
        ambient={ambient}
      >
        {(page, onHeroLayout) => (
          <ResourceArticle
            page={page}
            capture={capture}
            visuals={visuals}
            scriptureReferenceColor={ambient?.scriptureReferenceColor}
            onHeroLayout={onHeroLayout}
          />
        )}
      </DetailScrollScreen>
      {values && <EntryCaptureRail entry={capture} values={values} />}
    </>
  );
}
