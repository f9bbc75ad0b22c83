import { type ReactNode, useCallback, useMemo, useState } from "react";
import type { ResourceEntry } from "../../contracts/resource";
import { followInlineResource } from "../../longform/resource-navigation";
import { useTextLinks } from "../../longform/use-text-links";
import { useRouter, useScreenFocusEffect } from "../../platform/router/hooks";
import type { DictionarySubjectTabKey } from "../../storage/links/study-links";
import type { SubjectBundle } from "../../study/model/subject";
import { getDiscoverSubjectVisualSource } from "../../study/visuals/lookups";
import { useDiscoverSubjectContextualVisualPreview } from "../../study/visuals/use-visuals";
import { createScrollReadingMode } from "../../ui/common/use-scroll-reading-mode";
import { EntrySourceRail } from "../common/source-rail";
import { DictionarySubjectHero } from "./hero";
import { resolveDictionarySubjectCaptureAnchor } from "./model/capture-anchor";
import { mapDictionarySubjectDetailModel } from "./model/detail";
import { findTabOfArticle } from "./model/tabs";
import { DictionarySubjectDetailScreen } from "./pager";
import { DictionarySubjectResourceSheet } from "./resource-sheet";
import type { DictionarySubjectSceneInputs } from "./scenes/types";

interface SubjectBodyProps {
  readonly bundle: SubjectBundle;
  /** The one that the address names. */
  readonly tab: DictionarySubjectTabKey | null;
}

/** A subject's pages, the sheets that open over them, and the rail to write on it. */
export function SubjectBody({ bundle, tab }: SubjectBodyProps): ReactNode {
  const { subject, family } = bundle;
  const router = useRouter();
  const model = useMemo(() => mapDictionarySubjectDetailModel(bundle), [bundle]);
  const anchor = useMemo(() => resolveDictionarySubjectCaptureAnchor(bundle), [bundle]);
  const visual = useDiscoverSubjectContextualVisualPreview(getDiscoverSubjectVisualSource(subject));
  const header = useMemo(
    () => <DictionarySubjectHero subject={model} visual={visual} />,
    [model, visual],
  );
  const [readingMode] = useState(createScrollReadingMode);

  const text = useTextLinks();
  const [related, setRelated] = useState<ResourceEntry | null>(null);
  const closeRelated = useCallback(() => setRelated(null), []);
  useScreenFocusEffect(useCallback(() => closeRelated, [closeRelated]));

  const showTab = useCallback(
    (tabKey: DictionarySubjectTabKey) => {
      setRelated(null);
      router.setParams({ tab: tabKey });
    },
    [router],
  );
  const { links, openPassage } = text;
  const sceneInputs = useMemo<DictionarySubjectSceneInputs>(
    () => ({
      subject,
      family,
      articles: model.articles,
      links: {
        ...links,
        onPressResourceReference: (reference) =>
          followInlineResource(reference, (target) => {
            const tabKey = target.kind === "resource" && findTabOfArticle(model, target.resourceId);
            if (tabKey) showTab(tabKey);
            else router.push(target.href);
          }),
      },
      onOpenPassage: openPassage,
      onOpenRelated: setRelated,
      onOpenHref: router.push,
    }),
    [subject, family, model, router, showTab, links, openPassage],
  );

  return (
    <>
      <DictionarySubjectDetailScreen
        {...{ header, sceneInputs, readingMode }}
        subject={model}
        activeTabKey={tab}
        onActiveTabChange={showTab}
      />
      <EntrySourceRail
        source={{
          ...anchor,
          portalId: `dictionary-subject-capture:${subject.id}`,
          testIDPrefix: "dictionary-subject",
          referenceLabel: subject.title,
          quoteText: subject.summary,
        }}
        readingMode={readingMode}
        covered={text.isPreviewOpen || related !== null}
      />
      <DictionarySubjectResourceSheet
        resource={related}
        links={sceneInputs.links}
        onClose={closeRelated}
      />
      {text.sheet}
    </>
  );
}
