import type { WorldEntityCounts, WorldEntityRef } from "../../../contracts/world/entity-ref";
import type { EventBrowseItem, PersonBrowseItem } from "../../../core/map/browse-orders";
import { formatHistoricalYearLabel, onlyMapForm } from "../../../core/map/entity-refs";
import { formatCount } from "../../../core/text";
import {
  findAuthoredJourneyBundleForEventTitleSync,
  listPersonAuthoredJourneyBundlesSync,
} from "../rows/traces";

type MapForms = Pick<WorldEntityRef, "primaryMapForm" | "availableMapForms" | "dataTier">;

const WITH_PATH: MapForms = {
  primaryMapForm: "path",
  availableMapForms: ["location", "path"],
  dataTier: "linked",
};
const WITHOUT_PATH: MapForms = { ...onlyMapForm("location"), dataTier: "mapped" };

export function buildWorldEntityRefFromPersonSummary({
  personId,
  title,
  chapterCount,
  placeCount,
}: Omit<PersonBrowseItem, "firstAppearance">): WorldEntityRef {
  const paths = listPersonAuthoredJourneyBundlesSync(personId).length;
  return {
    category: "person",
    id: personId,
    title,
    subtitle: `${formatCount(placeCount, "place")} · ${formatCount(chapterCount, "chapter")}`,
    summary: null,
    kindLabel: "Person",
    ...(paths > 0 ? WITH_PATH : WITHOUT_PATH),
    counts: { places: placeCount, chapters: chapterCount, ...countIfAny("paths", paths) },
  };
}

export function buildWorldEntityRefFromEventSummary(
  event: Omit<EventBrowseItem, "firstAppearance">,
): WorldEntityRef {
  const { eventId, title, startYear, placeCount, chapterCount, primaryPlaceTitle } = event;
  const stops = findAuthoredJourneyBundleForEventTitleSync(title)?.waypoints.length;
  return {
    category: "event",
    id: eventId,
    title,
    subtitle: `${formatHistoricalYearLabel(startYear)} · ${primaryPlaceTitle}`,
    summary: null,
    kindLabel: "Event",
    ...(stops === undefined ? WITHOUT_PATH : WITH_PATH),
    counts: {
      ...(stops === undefined ? { places: placeCount } : { stops }),
      chapters: chapterCount,
    },
    ...(stops === undefined && placeCount <= 1 && { onlyPlace: primaryPlaceTitle }),
  };
}

export function countIfAny(name: keyof WorldEntityCounts, value: number): WorldEntityCounts {
  return value > 0 ? { [name]: value } : {};
}
