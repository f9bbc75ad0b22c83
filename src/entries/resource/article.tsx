import type { ReactNode } from "react";
import { readableReference } from "../../core/books";
import { LongFormRichDocument } from "../../longform/document";
import { router } from "../../platform/router/router";
import { Text } from "../../platform/view/text";
import type { ViewProps } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { getEntityFamilyHref, getResourceHref } from "../../storage/links/study-links";
import { EntityFamilyPreviewSection } from "../../study/family/preview-section";
import type { ContextualVisuals } from "../../study/visuals/contextual-visuals";
import { ContextualVisualPreview } from "../../study/visuals/image-plate";
import { DetailHero } from "../../ui/common/detail-hero";
import { SearchDetailSection } from "../../ui/common/detail-section";
import { createThemedStyles } from "../../ui/theme/live-styles";
import type { EntryCapture } from "../capture/use-entry-capture";
import { usePlacedVisuals } from "../common/placed-visuals";
import { LinkedEntitiesSection } from "./linked-entities";
import { CONTENT_SECTION_ID } from "./model/article-capture";
import type { ResourcePage } from "./model/resource-page";

interface ResourceArticleProps {
  readonly page: ResourcePage;
  readonly capture: EntryCapture;
  readonly visuals: ContextualVisuals | null;
  readonly scriptureReferenceColor: string | undefined;
  readonly onHeroLayout: ViewProps["onLayout"];
}

/** A resource that is one text, with its pictures and the people that it is about. */
export function ResourceArticle(props: ResourceArticleProps): ReactNode {
  const { page, capture, visuals } = props;
  const { familyBundle, detailsLine } = page;
  const { eyebrow, title, metaLine, contentDocument } = page.presentation;
  const { gallery, ...slots } = usePlacedVisuals(contentDocument, visuals);
  return (
    <View style={styles.page}>
      <DetailHero
        eyebrow={eyebrow}
        title={readableReference(title) || "Resource"}
        onPressReference={capture.text.links.onPressReference}
        metaLine={metaLine}
        supportingLine={capture.summaryLabel}
        onLayout={props.onHeroLayout}
      />
      {visuals && <ContextualVisualPreview fixture={visuals.lead} />}
      {familyBundle && (
        <SearchDetailSection label="Family">
          <EntityFamilyPreviewSection
            bundle={familyBundle}
            excludeResourceId={page.resource.id}
            onOpenFamily={() => router.push(getEntityFamilyHref(familyBundle.center.id))}
            onOpenResource={(id) => router.push(getResourceHref(id))}
          />
        </SearchDetailSection>
      )}
      <LongFormRichDocument
        {...slots}
        {...capture.markSentences({ sectionId: CONTENT_SECTION_ID, sectionTitle: eyebrow })}
        document={contentDocument}
        links={capture.text.links}
        scriptureReferenceColor={props.scriptureReferenceColor}
      />
      {gallery.map(({ fixture, sectionLabel }) => (
        <ContextualVisualPreview
          key={fixture.id}
          fixture={fixture}
          renderFrame={(picture) => (
            <SearchDetailSection label={sectionLabel}>{picture}</SearchDetailSection>
          )}
        />
      ))}
      {detailsLine && (
        <SearchDetailSection label="Details">
          <Text style={styles.details}>{detailsLine}</Text>
        </SearchDetailSection>
      )}
      <LinkedEntitiesSection entities={page.linkedEntities} />
    </View>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  page: { gap: 26 },
  details: { fontFamily: fonts.sans, fontSize: 13, lineHeight: 19, color: colors.textBody },
}));
