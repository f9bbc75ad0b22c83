import type { EntityEntry } from "../../../contracts/entity";
import type { WorldEntityRef } from "../../../contracts/world/entity-ref";
import { groupBy } from "../../../core/group";
import { onlyMapForm } from "../../../core/map/entity-refs";
import { normalizeWorldLookup, splitDisplayTitleParts } from "../../../core/map/world-lookup";
import { getEntityEntriesByIdsSync } from "../../catalogue/entities";
import { listAtlasMapObjectPlacesSync } from "../canonical-places";
import { keepGrouped, studyReads } from "../map-reads";
import { getAtlasPlaceSync } from "../places";
import { describeEntry } from "./entries";

const placeEntriesByName = studyReads.keep<ReadonlyMap<string, readonly { readonly id: string }[]>>(
  (study) => {
    const rows = study.allSync<{ id: string; title: string }>(
      "SELECT entity_id AS id, json_extract(payload_json, '$.title') AS title FROM entity_entries WHERE family = 'place' AND json_valid(payload_json)",
    );
    return groupBy(rows, ({ title }) => normalizeWorldLookup(title));
  },
  new Map(),
);

const placesOfEntry = keepGrouped(
  listAtlasMapObjectPlacesSync,
  ({ feature }) => feature.linkedPlaceId ?? "",
);
const placesByTitleAndKind = keepGrouped(listAtlasMapObjectPlacesSync, ({ feature }) =>
  toTitleAndKind(feature.title, feature.kind),
);

/** The other places of that name which the map can show. */
export function listNamesakeRefs(entry: EntityEntry, placeId: string): WorldEntityRef[] {
  return listSameNamedPlaceEntitiesSync(entry).flatMap((other) => {
    const id = resolveMapPlaceIdForEntityEntrySync(other);
    return id === null || id === placeId
      ? []
      : [buildWorldEntityRefFromSiblingPlaceEntry(other, id)];
  });
}

function listSameNamedPlaceEntitiesSync({ id, title }: EntityEntry): EntityEntry[] {
  const named = placeEntriesByName().get(normalizeWorldLookup(title)) ?? [];
  return getEntityEntriesByIdsSync(named.map((other) => other.id).filter((other) => other !== id));
}

function resolveMapPlaceIdForEntityEntrySync({
  id,
  title,
  subtypes: [subtype],
}: EntityEntry): string | null {
  const alike = () => {
    const [only, another] = subtype ? placesByTitleAndKind(toTitleAndKind(title, subtype)) : [];
    return another ? undefined : only;
  };
  const place = placesOfEntry(id)[0] ?? alike();
  return place && getAtlasPlaceSync(place.placeId) ? place.placeId : null;
}

function buildWorldEntityRefFromSiblingPlaceEntry(
  entry: EntityEntry,
  placeId: string,
): WorldEntityRef {
  const { displayTitle, secondaryTitle } = splitDisplayTitleParts(entry.title);
  const [subtype] = entry.subtypes;
  const subtitle = secondaryTitle ?? subtype;
  return {
    category: "place",
    id: placeId,
    discoverId: entry.id,
    title: displayTitle,
    ...(subtitle && { subtitle }),
    summary: describeEntry(entry),
    kindLabel: subtype ?? "Place",
    ...onlyMapForm("location"),
    counts: { references: entry.stats.referenceCount },
    dataTier: "linked",
  };
}

function toTitleAndKind(title: string, kind: string): string {
  return `${normalizeWorldLookup(title)}|${kind.trim().toLowerCase()}`;
}
