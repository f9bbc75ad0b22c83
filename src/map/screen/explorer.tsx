import {
  BookOpen,
  ChevronDown,
  ChevronRight,
  type LucideIcon,
  MapPin,
  Sparkles,
  Users,
} from "lucide-react";
import { type ReactNode, useCallback, useState } from "react";
import type { MapFeatureStoryPayload } from "../../contracts/map/feature-story";
import type { MapGeographyFeature } from "../../contracts/map/geography";
import type { MapChapterRef } from "../../contracts/map/passages";
import type { MapTracePayloadWaypoint } from "../../contracts/map/waypoint";
import { osisToBookName } from "../../core/books";
import { formatCount } from "../../core/text";
import { router } from "../../platform/router/router";
import { Pressable } from "../../platform/view/pressable";
import { ScrollView } from "../../platform/view/scroll-view";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { getEntityEntriesByIdsSync } from "../../repositories/catalogue/entities";
import { getChapterMapFeatureStoryPayloadSync } from "../../repositories/map/geography";
import { getPlaceBiographySync, type PlaceBiography } from "../../repositories/map/places";
import { useLibraryRevision, useRead, valueOfRead } from "../../ui/common/use-read";
import type { MapContent } from "../model/content";
import {
  type ExplorerLink,
  groupAppearanceLinks,
  listEventLinks,
  listPeopleLinks,
  listSameYearLinks,
} from "../model/screen/links";
import {
  countLibraryAt,
  findPlaceOfStop,
  formatChapter,
  type LibraryCounts,
} from "../model/screen/subject";
import { Chip, Row, Section } from "./pieces";
import { styles } from "./styles";

interface ExplorerProps {
  readonly anchor: MapChapterRef;
  readonly content: MapContent;
  readonly place: MapGeographyFeature | null;
  /** Null on a chapter's map. */
  readonly stop: MapTracePayloadWaypoint | null;
  readonly onPlace: (place: MapGeographyFeature) => void;
  readonly onStop: (stop: MapTracePayloadWaypoint) => void;
}

interface Facts {
  readonly current: MapGeographyFeature | null;
  readonly story: MapFeatureStoryPayload | null;
  readonly biography: PlaceBiography | null;
  readonly library: LibraryCounts;
}

const CHAPTERS_OF_A_BOOK = 12;

/** Tells what is selected, and has a chip for everything that can be picked on the map. */
export function Explorer(props: ExplorerProps): ReactNode {
  const {
    anchor,
    content: { features, waypoints },
    place,
    stop,
    onPlace,
    onStop,
  } = props;
  const current = place ?? (stop && findPlaceOfStop(features, stop));
  const story =
    current && getChapterMapFeatureStoryPayloadSync(anchor.bookOsis, anchor.chapter, current.id);
  const placeId = current?.meta?.theographicPlaceId;
  const biography = placeId ? getPlaceBiographySync(placeId) : null;
  const counted = useRead(
    useCallback(() => stop && countLibraryAt(stop), [stop]),
    useLibraryRevision(),
  );
  const library = valueOfRead(counted) ?? { noteCount: stop?.noteCount ?? 0, highlightCount: 0 };
  return (
    <>
      <Head {...props} {...{ current, story, biography, library }} />
      {stop && (
        <ChipRow heading="Journey stops">
          {waypoints.map((each) => (
            <Chip
              key={each.id}
              title={`${each.order}. ${each.name}`}
              label={`Focus stop ${each.order} ${each.name}`}
              isActive={each === stop && !place}
              onPress={() => onStop(each)}
            />
          ))}
        </ChipRow>
      )}
      {features.length > 0 && (
        <ChipRow heading={stop ? "Places in this trace" : "Places in this chapter"}>
          {features.map((each) => (
            <Chip
              key={each.id}
              title={each.title}
              label={`Focus place ${each.title}`}
              isActive={each === place}
              onPress={() => onPlace(each)}
            />
          ))}
        </ChipRow>
      )}
      <Links heading="What happened" glyph={Sparkles} links={listEventLinks(story)} />
      {stop && !place && <Location {...props} stop={stop} current={current} />}
      <Links heading="Who was here" glyph={Users} links={listPeopleLinks(story, stop)} />
      <Appearances key={placeId} biography={biography} />
      <Links
        heading="Same years elsewhere"
        glyph={Sparkles}
        links={listSameYearLinks(story, biography)}
      />
      {!place && (
        <Section heading="From your library">
          <Row
            glyph={BookOpen}
            title={`${library.noteCount} notes · ${library.highlightCount} highlights`}
            detail="Collected from the verses anchored to this stop."
            label="Open notes"
            onPress={() => router.push("/notes")}
          />
        </Section>
      )}
    </>
  );
}

function Head(props: ExplorerProps & Facts): ReactNode {
  const { eyebrow, title, text, meta } = describeSelection(props);
  const { place, stop, onStop } = props;
  return (
    <View testID="map-explorer-head" style={styles.section} accessibilityLive="polite">
      <Text style={styles.eyebrow}>{eyebrow}</Text>
      <Text style={styles.headTitle}>{title}</Text>
      {text && <Text style={styles.prose}>{text}</Text>}
      <Text style={styles.meta}>{meta.filter(Boolean).join(" · ")}</Text>
      {place && stop && (
        <Pressable onPress={() => onStop(stop)} style={{ alignSelf: "flex-end" }} hitSlop={12}>
          <Text style={styles.link}>Return to journey stops</Text>
        </Pressable>
      )}
    </View>
  );
}

function describeSelection({
  anchor,
  content,
  place,
  stop,
  current,
  story,
  biography,
  library,
}: ExplorerProps & Facts) {
  const ifAny = (count: number | undefined, noun: string) => count && formatCount(count, noun);
  if (place && story) {
    const isEditorial = story.provenance?.some((source) => /editorial/i.test(source));
    return {
      eyebrow: `${place.kind.replaceAll("_", " ")} selected`,
      title: story.title,
      text: isEditorial ? undefined : story.summary,
      meta: [
        ifAny(story.events?.length, "event"),
        ifAny(story.figures?.length, "figure"),
        ifAny(story.traceIds?.length, "trace"),
        ifAny(biography?.chapterCount, "chapter"),
      ],
    };
  }
  if (stop) {
    return {
      eyebrow: `Stop ${stop.order} of ${content.waypoints.length}`,
      title: stop.name,
      text: stop.verseQuote,
      meta: [
        stop.verseLabel,
        ifAny(stop.verseCount, "verse"),
        formatCount(library.noteCount, "note"),
        ifAny(library.highlightCount, "highlight"),
        current?.title,
      ],
    };
  }
  return {
    eyebrow: "Chapter map",
    title: formatChapter(anchor),
    text: "Tap a place or drag up to move through this chapter’s geography.",
    meta: [formatCount(content.features.length, "place")],
  };
}

function Location(
  props: ExplorerProps & Pick<Facts, "current"> & { readonly stop: MapTracePayloadWaypoint },
): ReactNode {
  const { stop, current, content, onPlace, onStop } = props;
  const [entry] = stop.acaiPlaceId ? getEntityEntriesByIdsSync([stop.acaiPlaceId]) : [];
  const title = entry?.title || stop.name;
  const nearby = content.waypoints.filter(({ id }) => stop.nearbyWaypointIds?.includes(id));
  return (
    <Section heading="Location">
      <Row
        glyph={MapPin}
        title={title}
        detail={entry?.summary || undefined}
        aside={stop.verseLabel}
        label={`Show ${title} on the map`}
        onPress={() => (current ? onPlace(current) : onStop(stop))}
      />
      <View style={[styles.chips, { flexWrap: "wrap" }]}>
        {nearby.map((each) => (
          <Chip
            key={each.id}
            title={each.name}
            label={`Focus nearby stop ${each.name}`}
            isActive={false}
            onPress={() => onStop(each)}
          />
        ))}
      </View>
    </Section>
  );
}

function Appearances({ biography }: Pick<Facts, "biography">): ReactNode {
  const books = [...groupAppearanceLinks(biography)];
  const [openBook, setOpenBook] = useState(books[0]?.[0]);
  if (books.length === 0) return null;
  return (
    <Section heading="Across Scripture">
      {books.map(([book, links]) => {
        const isOpen = book === openBook;
        const name = osisToBookName(book);
        return (
          <View key={book}>
            <Row
              glyph={isOpen ? ChevronDown : ChevronRight}
              title={name}
              aside={formatCount(links.length, "chapter")}
              label={`${isOpen ? "Collapse" : "Expand"} ${name}`}
              onPress={() => setOpenBook(isOpen ? undefined : book)}
            />
            {isOpen && (
              <View style={{ paddingLeft: 24 }}>
                {toRows(links.slice(0, CHAPTERS_OF_A_BOOK), MapPin)}
              </View>
            )}
          </View>
        );
      })}
    </Section>
  );
}

function ChipRow({
  heading,
  children,
}: {
  readonly heading: string;
  readonly children: ReactNode;
}): ReactNode {
  return (
    <Section heading={heading}>
      <ScrollView horizontal showsScrollIndicator={false} contentContainerStyle={styles.chips}>
        {children}
      </ScrollView>
    </Section>
  );
}

function Links(props: {
  readonly heading: string;
  readonly glyph: LucideIcon;
  readonly links: readonly ExplorerLink[];
}): ReactNode {
  if (props.links.length === 0) return null;
  return <Section heading={props.heading}>{toRows(props.links, props.glyph)}</Section>;
}

function toRows(links: readonly ExplorerLink[], glyph: LucideIcon): ReactNode {
  return links.map(({ href, ...link }) => (
    <Row
      key={`${link.title} ${link.label} ${href}`}
      {...link}
      glyph={glyph}
      onPress={() => router.push(href)}
    />
  ));
}
