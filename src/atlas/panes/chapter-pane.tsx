import { BookOpen } from "lucide-react";
import type { ReactNode } from "react";
import type { MapRoutePayload } from "../../contracts/map/route";
import { chapterLabelOf, isBibleChapter } from "../../core/map/chapter-refs";
import { mapPalette } from "../../map/styles";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import type { AtlasChapterResults, PassagePerson } from "../../repositories/map/chapters";
import { RouteRow } from "../kit/route-row";
import { Chevron } from "../kit/row-frame";
import { WorldStreamRow } from "../kit/stream-row";
import {
  describeChapterLinks,
  describeChapterRoute,
  listChapterEvents,
  listChapterPeople,
  listChapterPlaces,
} from "../model/chapter-links";
import type { WorldPlaceThreadRow } from "../model/place-thread";
import type { EntityItem } from "../model/row-text";
import { styles } from "../styles/world-styles";
import { type PlaceThreadCursor, WorldPlaceThreadSection } from "./sections/place-thread";
import { RowsSection } from "./sections/rows";

interface WorldChapterPaneContentProps extends PlaceThreadCursor {
  readonly results: AtlasChapterResults;
  readonly areMapsHere: boolean;
  readonly placeThread: readonly WorldPlaceThreadRow[] | null;
  readonly onOpenScripture: () => void;
  readonly onOpenPerson: (person: PassagePerson) => void;
  readonly onOpenEvent: (eventId: string) => void;
  readonly onOpenRoute: (route: MapRoutePayload) => void;
}

export function WorldChapterPaneContent(props: WorldChapterPaneContentProps): ReactNode {
  const { results } = props;
  const { people, events, routes } = results;
  const { amberDeep, rust } = mapPalette;
  const openPerson = (id: string) => {
    const person = people.find(({ personId }) => personId === id);
    if (person) props.onOpenPerson(person);
  };
  const places = listChapterPlaces(results, props.placeThread);
  return (
    <View style={styles.pane}>
      <View style={styles.section}>
        {isBibleChapter(results) && (
          <ScriptureCard chapter={chapterLabelOf(results)} onPress={props.onOpenScripture} />
        )}
        <Text style={styles.sectionHint}>{describeChapterLinks(results, props.areMapsHere)}</Text>
      </View>
      <WorldPlaceThreadSection {...props} title="Mapped places" rows={places} />
      <RowsSection title="People" aside={String(people.length)} toneColor={amberDeep}>
        {drawRows(listChapterPeople(results), openPerson)}
      </RowsSection>
      <RowsSection title="Events" aside={String(events.length)} toneColor={rust}>
        {drawRows(listChapterEvents(results), props.onOpenEvent)}
      </RowsSection>
      <RowsSection title="Journeys" aside={String(routes.length)} toneColor={rust}>
        {routes.map((payload) => (
          <RouteRow
            key={payload.route.id}
            contained
            route={payload.route}
            teaser={describeChapterRoute(payload)}
            onPress={() => props.onOpenRoute(payload)}
          />
        ))}
      </RowsSection>
    </View>
  );
}

function drawRows(items: readonly EntityItem[], open: (id: string) => void): ReactNode[] {
  return items.map((item) => (
    <WorldStreamRow {...item} key={item.entity.id} contained onPress={() => open(item.entity.id)} />
  ));
}

function ScriptureCard(props: { readonly chapter: string; readonly onPress: () => void }) {
  const { amberDeep } = mapPalette;
  return (
    <Pressable
      testID="world-chapter-read-scripture"
      accessibilityLabel={`Read ${props.chapter} in Scripture`}
      onPress={props.onPress}
      style={({ pressed }) => [styles.chapterScriptureCard, pressed && styles.pressed]}
    >
      <View style={styles.chapterScriptureIcon}>
        <Icon glyph={BookOpen} size={18} color={amberDeep} />
      </View>
      <View style={styles.streamBody}>
        <Text style={styles.chapterScriptureEyebrow}>Scripture</Text>
        <Text style={styles.streamName}>{`Read ${props.chapter}`}</Text>
        <Text style={styles.streamTeaser}>Open the full chapter in the reader</Text>
      </View>
      <Chevron color={amberDeep} />
    </Pressable>
  );
}
