import type { ReactNode } from "react";
import { getEntityFamilyDisplayTitle } from "../../core/presentations/entities";
import { useSafeAreaInsets } from "../../platform/system/safe-area";
import { View } from "../../platform/view/view";
import { getEntityHref, getResourceHref } from "../../storage/links/study-links";
import { EntityFamilyArticleActions } from "../../study/family/article-actions";
import { ArrowRow } from "../../ui/common/arrow-row";
import { SelvaSheetModal } from "../../ui/sheets/sheet-modal";
import { SelvaSheetScaffold } from "../../ui/sheets/sheet-scaffold";
import { createThemedStyles } from "../../ui/theme/live-styles";
import type { EntityFamilyGraphNode } from "./model/graph-layout";

interface EntityFamilyNodePeekSheetProps {
  readonly relative: EntityFamilyGraphNode;
  readonly visible: boolean;
  readonly onClose: () => void;
  readonly onDismiss: () => void;
  readonly onExplore: () => void;
  readonly onOpen: (href: string) => void;
}

const SNAP_POINTS = [360] as const;

const styles = createThemedStyles(({ colors }) => ({
  divided: { borderTop: `1px solid ${colors.border}` },
}));

/** Says who a relative is, and leads on to their family and their articles. */
export function EntityFamilyNodePeekSheet(props: EntityFamilyNodePeekSheetProps): ReactNode {
  const { entry, relationLabel } = props.relative;
  const title = getEntityFamilyDisplayTitle(entry);
  const { bottom } = useSafeAreaInsets();
  return (
    <SelvaSheetModal
      visible={props.visible}
      snapPoints={SNAP_POINTS}
      enableDynamicSizing
      onDismiss={props.onDismiss}
    >
      <SelvaSheetScaffold
        scrollable={false}
        eyebrow={relationLabel || "Family"}
        title={title}
        subtitle={entry.summary}
        contentContainerStyle={{ paddingBottom: 18 + bottom }}
        testID="entity-family-peek-sheet"
        onClose={props.onClose}
      >
        <View>
          <ArrowRow label={`Explore ${title}`} onPress={props.onExplore} />
          <ArrowRow
            label="Open person"
            quiet
            style={styles.divided}
            onPress={() => props.onOpen(getEntityHref(entry.id))}
          />
          <EntityFamilyArticleActions
            entry={entry}
            variant="sheet"
            onOpenResource={(resourceId) => props.onOpen(getResourceHref(resourceId))}
          />
        </View>
      </SelvaSheetScaffold>
    </SelvaSheetModal>
  );
}
