import { memo, type ReactNode } from "react";
import { messageOf } from "../core/failure-message";
import { Text } from "../platform/view/text";
import { View } from "../platform/view/view";
import { ThemeCardStack } from "../study/panel/theme-card-stack";
import type { Read } from "../ui/common/reading";
import type { OverviewContents } from "./model/contents";
import { getChapterLead } from "./model/lead";
import type { OverviewOpening } from "./model/opening";
import { getSourcesText } from "./model/sources";
import { ChapterOverviewFiguresSection } from "./sections/figures";
import { ChapterOverviewLeadBlock } from "./sections/lead";
import { ChapterOverviewNarrativeFlowSection } from "./sections/narrative-flow";
import { ChapterOverviewStructureSection } from "./sections/outline";
import { Section } from "./sections/section";
import { ChapterOverviewPlacesSection } from "./sections/setting";
import { ChapterOverviewLoadingState, ChapterOverviewMessageState } from "./states";
import { overviewStyles } from "./styles";

interface OverviewBodyProps {
  readonly opening: OverviewOpening;
  readonly contents: Read<OverviewContents>;
}

/** The first page. A section with nothing to show leaves no gap. */
export const OverviewBody = memo(function OverviewBody(props: OverviewBodyProps): ReactNode {
  const { opening, contents } = props;
  if (contents.kind === "loading") return <ChapterOverviewLoadingState />;
  if (contents.kind === "failed") {
    const body = messageOf(contents.error, "Something went wrong opening this chapter context.");
    return <ChapterOverviewMessageState title="Something went wrong." body={body} />;
  }
  const { chapterStudy, bookOverview, themes, trace } = contents.value;
  if (!chapterStudy) {
    return (
      <ChapterOverviewMessageState
        title="No chapter context in this pack yet."
        body="Refresh the installed content pack to add it."
      />
    );
  }
  const lead = getChapterLead(chapterStudy);
  const sources = getSourcesText(chapterStudy, bookOverview);
  return (
    <View style={{ gap: 22 }}>
      {lead && <ChapterOverviewLeadBlock {...lead} />}
      <ChapterOverviewStructureSection
        chapterStudy={chapterStudy}
        onNavigateToVerse={opening.leaveForVerse}
      />
      <ChapterOverviewFiguresSection
        chapterStudy={chapterStudy}
        onOpenFigureDrillIn={opening.openFigure}
      />
      <ChapterOverviewPlacesSection
        chapterStudy={chapterStudy}
        trace={trace}
        onOpenMap={(link) => opening.leaveForAtlas(link, trace?.trace.id ?? null)}
      />
      {themes.length > 0 && (
        <Section label="Themes">
          <ThemeCardStack
            testID="chapter-overview-themes"
            fillsWidth
            themes={themes}
            onOpenTheme={opening.openTheme}
          />
        </Section>
      )}
      <ChapterOverviewNarrativeFlowSection chapterStudy={chapterStudy} />
      {sources && <Text style={overviewStyles.fine}>{sources}</Text>}
    </View>
  );
});
