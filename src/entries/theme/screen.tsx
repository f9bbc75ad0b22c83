import { type ReactNode, useCallback, useMemo } from "react";
import { router } from "../../platform/router/router";
import { getThemeDisplayLabel } from "../../repositories/presentation/theme-text";
import { getThemeHref } from "../../storage/links/study-links";
import { ThemeBody } from "../../themes/body";
import { ThemeHero } from "../../themes/hero";
import { INTRO_SECTION_ID, INTRO_SECTION_TITLE } from "../../themes/model/article";
import { useIOSSearchActivity } from "../../ui/common/use-search-activity";
import { EntryCaptureRail } from "../capture/rail";
import { useEntryCapture } from "../capture/use-entry-capture";
import { DetailScrollScreen } from "../common/frame";
import { entryOf, useCoreEntryLoad } from "../common/use-entry-load";
import { buildThemeCaptureValues, describeThemeActivity, readThemePage } from "./model/theme-page";

interface ThemeDetailScreenProps {
  readonly slug: string;
  readonly initialSectionId: string | null;
}

const LOAD_TEXTS = {
  notFound: { title: "Theme not found.", body: "Try opening another theme from Search." },
  failure: "Something went wrong loading this theme.",
};

export function ThemeDetailScreen({ slug, initialSectionId }: ThemeDetailScreenProps): ReactNode {
  const load = useCoreEntryLoad(
    useCallback(() => readThemePage(slug), [slug]),
    LOAD_TEXTS,
  );
  const bundle = entryOf(load);
  const section = {
    sectionId: initialSectionId ?? INTRO_SECTION_ID,
    sectionTitle: INTRO_SECTION_TITLE,
  };
  const values = bundle && buildThemeCaptureValues(bundle, section);
  const capture = useEntryCapture(values, "Could not load theme annotations:");
  const activity = useMemo(
    () => bundle && describeThemeActivity(bundle, initialSectionId),
    [bundle, initialSectionId],
  );
  useIOSSearchActivity(activity, [activity]);

  return (
    <>
      <DetailScrollScreen
        title={bundle ? getThemeDisplayLabel(bundle.entry) : "Theme"}
        load={load}
        readingMode={capture.readingMode}
      >
        {(bundle, onHeroLayout) => (
          <>
            <ThemeHero
              entry={bundle.entry}
              annotationSummaryLabel={capture.summaryLabel}
              onLayout={onHeroLayout}
            />
            <ThemeBody
              links={capture.text.links}
              bundle={bundle}
              initialSectionId={initialSectionId}
              marking={capture.markSentences(section)}
              onOpenTheme={(theme) => router.push(getThemeHref(theme.slug))}
              onOpenPassageReference={(reference) => capture.text.openPassage({ reference })}
            />
          </>
        )}
      </DetailScrollScreen>
      {values && <EntryCaptureRail entry={capture} values={values} />}
    </>
  );
}
