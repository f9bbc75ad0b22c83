import type { MapFeatureStoryPayload } from "../../../contracts/map/feature-story";
import type { MapTracePayloadWaypoint } from "../../../contracts/map/waypoint";
import { encodeUriText } from "../../../core/uri";
import { getEntityEntriesByIdsSync } from "../../../repositories/catalogue/entities";
import { getTimelineRelatedRowsSync } from "../../../repositories/map/browse/timeline";
import {
  getPersonGeographyByTitleSync,
  getPersonGeographySync,
} from "../../../repositories/map/people";
import type { PlaceBiography } from "../../../repositories/map/places";
import { buildChapterMapHref } from "../../../storage/links/atlas-links";
import { getBiblePassageHref, getEntityHref } from "../../../storage/links/study-links";
import { formatChapter, formatMapPassageLabel } from "./subject";

/** A row of the explorer that leads to another screen. */
export interface ExplorerLink {
  readonly title: string;
  readonly detail?: string | undefined;
  readonly aside?: string | undefined;
  readonly label: string;
  readonly href: string;
}

type Story = MapFeatureStoryPayload | null;

export function listEventLinks(story: Story): ExplorerLink[] {
  return (story?.events ?? []).map(({ title, passageRef }) => {
    const { bookOsis, chapterStart, verseStart, chapterEnd, verseEnd } = passageRef;
    const aside = formatMapPassageLabel(passageRef);
    const end = chapterEnd === chapterStart ? verseEnd : null;
    const href = getBiblePassageHref(bookOsis, chapterStart, verseStart, end);
    return { title, aside, label: `Open passage ${aside}`, href };
  });
}

/** The story's figures, or else the stop's own people. */
export function listPeopleLinks(
  story: Story,
  stop: MapTracePayloadWaypoint | null,
): ExplorerLink[] {
  const people = story?.figures?.length ? story.figures : listPeopleOfStop(stop);
  return people.map(({ id, title }) => {
    const person = (getPersonGeographySync(id) ?? getPersonGeographyByTitleSync(title))?.surface
      .person;
    if (!person) return { title, label: `Open entity ${title}`, href: getEntityHref(id) };
    const href = `/world?personId=${encodeUriText(person.personId)}`;
    return { title, detail: person.subtitle, label: `Open ${title} in map`, href };
  });
}

export function listSameYearLinks(story: Story, place: PlaceBiography | null): ExplorerLink[] {
  const eventIds = (story?.events ?? []).map(({ id }) => id);
  const options = { limit: 6, ...(place && { excludePlaceId: place.placeId }) };
  return getTimelineRelatedRowsSync(eventIds, options).map((row) => ({
    title: row.eventTitle,
    detail: `${row.placeTitle} · ${formatChapter(row)}`,
    aside: row.startYear?.toString(),
    label: `Open ${row.eventTitle} in ${row.placeTitle}`,
    href: buildChapterMapHref(row.bookOsis, row.chapter),
  }));
}

/** By OSIS book. Empty for a place that is named in one chapter only. */
export function groupAppearanceLinks(place: PlaceBiography | null): Map<string, ExplorerLink[]> {
  const books = new Map<string, ExplorerLink[]>();
  if (!place || place.appearances.length < 2) return books;
  for (const row of place.appearances) {
    const title = formatChapter(row);
    const href = buildChapterMapHref(row.bookOsis, row.chapter, row.featureId);
    const link = { title, aside: "Map", label: `Open ${place.title} in ${title}`, href };
    books.set(row.bookOsis, [...(books.get(row.bookOsis) ?? []), link]);
  }
  return books;
}

function listPeopleOfStop(stop: MapTracePayloadWaypoint | null) {
  return (stop?.people ?? []).map(({ acaiEntityId: id }) => ({
    id,
    title: getEntityEntriesByIdsSync([id])[0]?.title || id.replace(/^person:/, ""),
  }));
}
