import type { WorldEntityRef } from "../../../contracts/world/entity-ref";
import { formatHistoricalYearLabel, onlyMapForm } from "../../../core/map/entity-refs";
import { formatCount } from "../../../core/text";
import {
  findAuthoredJourneyBundleForEventTitleSync,
  listPersonAuthoredJourneyBundlesSync,
} from "../rows/traces";
import type { EventBrowseItem, PersonBrowseItem } from "./orders";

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
    summary:
      paths > 0
        ? `${title} moves through ${placeCount} mapped places and ${formatCount(paths, "authored path")}.`
        : `${title} appears across ${placeCount} mapped places.`,
    kindLabel: "Person",
    ...(paths > 0 ? WITH_PATH : WITHOUT_PATH),
    stats: [
      { label: "places", value: placeCount },
      { label: "chapters", value: chapterCount },
      ...statIfAny("paths", paths),
    ],
  };
}

export function buildWorldEntityRefFromEventSummary(
  event: Omit<EventBrowseItem, "firstAppearance">,
): WorldEntityRef {
  const { eventId, title, startYear, placeCount, chapterCount, primaryPlaceTitle } = event;
  const stops = findAuthoredJourneyBundleForEventTitleSync(title)?.waypoints.length;
  const chapters = formatCount(chapterCount, "chapter");
  const reach =
    placeCount > 1
      ? `spans ${placeCount} mapped locations across ${chapters}`
      : `centers on ${primaryPlaceTitle}`;
  return {
    category: "event",
    id: eventId,
    title,
    subtitle: `${formatHistoricalYearLabel(startYear)} · ${primaryPlaceTitle}`,
    summary:
      stops === undefined
        ? `${title} ${reach}.`
        : `${title} follows ${formatCount(stops, "numbered stop")} across ${chapters}.`,
    kindLabel: "Event",
    ...(stops === undefined ? WITHOUT_PATH : WITH_PATH),
    stats: [
      stops === undefined
        ? { label: "places", value: placeCount }
        : { label: "stops", value: stops },
      { label: "chapters", value: chapterCount },
    ],
  };
}

export function statIfAny(
  label: string,
  value: number,
): { readonly label: string; readonly value: number }[] {
  return value > 0 ? [{ label, value }] : [];
}
