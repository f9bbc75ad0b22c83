import { type ReactNode, useMemo } from "react";
import type { WorldPassageLink } from "../../contracts/world/links";
import { mapPalette } from "../../map/styles";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import type { CanonicalRouteDetail } from "../../repositories/map/routes";
import { WorldPlate } from "../kit/plate";
import { RowFrame } from "../kit/row-frame";
import { MetaBlock, WorldSection } from "../kit/section";
import { buildRouteFacts, describeRouteEvent, getRouteAccentColor } from "../model/route-facts";
import { styles } from "../styles/world-styles";
import { Movements, type PlaceOpeners, StatedStops, SubjectPlaces } from "./route-places";
import { WorldFactsSection } from "./sections/facts";
import { RowsSection } from "./sections/rows";
import { WorldPassagesSection } from "./sections/scripture";

interface WorldRoutePaneContentProps extends PlaceOpeners {
  readonly detail: CanonicalRouteDetail;
  readonly onOpenJourney: (personId: string, traceId: string) => void;
  readonly onOpenEvent: (eventId: string) => void;
  readonly onOpenPassage: (link: WorldPassageLink) => void;
}

export function WorldRoutePaneContent(props: WorldRoutePaneContentProps): ReactNode {
  const { detail, onOpenPassage } = props;
  const facts = useMemo(() => buildRouteFacts(detail), [detail]);
  const { identity, authoredJourney: journey, passages } = facts;
  const accent = getRouteAccentColor(detail.payload.route.family);
  return (
    <View style={styles.pane}>
      {identity.lead && (
        <View style={styles.metaBlock}>
          <Text style={styles.identitySummary}>{identity.lead}</Text>
          {identity.note && <Text style={styles.identityEditorial}>{identity.note}</Text>}
        </View>
      )}
      <WorldFactsSection title="What is mapped" items={facts.tiles} toneColor={accent} />
      {journey && (
        <WorldSection title="Authored journey" toneColor={accent}>
          <WorldPlate>
            <RowFrame
              contained
              title={journey.title}
              onPress={() => props.onOpenJourney(journey.personId, journey.traceId)}
              teaser={journey.line}
            />
          </WorldPlate>
        </WorldSection>
      )}
      <RowsSection title="Related events" toneColor={mapPalette.rust}>
        {facts.events.map((event) => (
          <RowFrame
            key={event.link.eventId}
            contained
            title={event.eventTitle}
            onPress={() => props.onOpenEvent(event.link.eventId)}
            teaser={describeRouteEvent(event)}
          />
        ))}
      </RowsSection>
      {passages.length > 0 && (
        <WorldPassagesSection
          title={facts.passagesTitle}
          items={passages}
          onOpenPassage={onOpenPassage}
        />
      )}
      {detail.movements && (
        <Movements movements={detail.movements} accent={accent} openers={props} />
      )}
      <SubjectPlaces facts={facts} accent={accent} openers={props} />
      <StatedStops facts={facts} accent={accent} openers={props} />
      <MetaBlock label="Source" text={facts.sources} />
    </View>
  );
}
