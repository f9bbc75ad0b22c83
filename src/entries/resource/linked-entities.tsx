import type { ReactNode } from "react";
import type { EntityEntry } from "../../contracts/entity";
import { router } from "../../platform/router/router";
import { getEntityHref } from "../../storage/links/study-links";
import { DetailRows } from "../../ui/common/detail-rows";
import { SearchDetailSection } from "../../ui/common/detail-section";

interface LinkedEntitiesSectionProps {
  readonly entities: readonly EntityEntry[];
}

export function LinkedEntitiesSection({ entities }: LinkedEntitiesSectionProps): ReactNode {
  if (entities.length === 0) return null;
  return (
    <SearchDetailSection label="Linked entities">
      <DetailRows
        rows={entities.map(({ id, title, summary }) => ({
          key: id,
          title,
          subline: summary,
          onPress: () => router.push(getEntityHref(id)),
        }))}
      />
    </SearchDetailSection>
  );
}
