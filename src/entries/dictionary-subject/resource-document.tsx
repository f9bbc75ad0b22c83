import { memo, type ReactNode, useMemo } from "react";
import type { ResourceEntry } from "../../contracts/resource";
import { getResourceDocument } from "../../core/presentations/resources";
import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { useResourceContextualVisualPreview } from "../../study/visuals/use-visuals";
import { DETAIL_GROUP_LABEL } from "../../ui/rich-text/detail-type";
import type { RichLinks } from "../../ui/rich-text/inline-tokens";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { SearchRichDocumentView } from "../common/document-view";
import { getAttributionLabels } from "../common/model/document-text";
import { drawCompanions, usePlacedVisuals } from "../common/placed-visuals";

interface ResourceDocumentProps {
  readonly resource: ResourceEntry;
  readonly links: RichLinks;
  readonly testIDPrefix?: string | undefined;
}

/** One article with its pictures and its source. */
export const DictionarySubjectResourceDocument = memo(function DictionarySubjectResourceDocument(
  props: ResourceDocumentProps,
): ReactNode {
  const { resource, links, testIDPrefix = "dictionary-subject" } = props;
  const document = useMemo(() => getResourceDocument(resource), [resource]);
  const visuals = useResourceContextualVisualPreview(resource.id);
  const { gallery, ...slots } = usePlacedVisuals(document, visuals);
  return (
    <View testID={`${testIDPrefix}-resource-document-${resource.id}`} style={styles.article}>
      {document?.sections.length ? (
        <SearchRichDocumentView
          links={links}
          {...slots}
          document={document}
          suppressSectionTitle={resource.title}
        />
      ) : (
        <Text testID={`${testIDPrefix}-resource-empty-${resource.id}`} style={styles.notice}>
          This source has no readable document.
        </Text>
      )}
      {drawCompanions(gallery)}
      <ResourceAttribution resource={resource} />
    </View>
  );
});

function ResourceAttribution({ resource }: { readonly resource: ResourceEntry }): ReactNode {
  return (
    <View testID={`resource-attribution-${resource.id}`} style={styles.attribution}>
      <Text style={styles.label}>SOURCE</Text>
      {getAttributionLabels(resource).map((line) => (
        <Text key={line} style={styles.line}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => {
  const quiet = { fontFamily: fonts.sans, color: colors.textMuted };
  return {
    article: { gap: 22 },
    notice: { ...quiet, fontSize: 14, lineHeight: 21 },
    attribution: {
      gap: 4,
      paddingTop: 14,
      borderTop: `${HAIRLINE_WIDTH}px solid ${colors.borderStrong}`,
    },
    label: { ...DETAIL_GROUP_LABEL, ...quiet },
    line: { ...quiet, fontSize: 12, lineHeight: 18 },
  };
});
