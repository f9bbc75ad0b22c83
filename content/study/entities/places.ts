import type { BuildInput } from "../../pipeline/types";
import { toPlainText } from "./article-text";
import { PLACE_NAMES } from "./corrections";
import type { EastonItem } from "./easton";
import { unquote } from "./people";
import { readSourceTable, type SourceRow } from "./source-table";

export interface Place {
  /** Key by which the tables of the source name a place: "troas_1178". */
  readonly key: string;
  readonly title: string;
  readonly names: readonly string[];
  /** "city", "region", "water" */
  readonly featureType: string | null;
  /** "river", "gate" */
  readonly featureSubtype: string | null;
  readonly latitude: number | null;
  readonly longitude: number | null;
  readonly confidence: "exact" | "approximate" | "contextual";
  readonly articles: readonly string[];
  readonly verses: readonly string[];
}

/** Places once each: what the source marks as a duplicate adds its names and verses to the other. */
export function readPlaces(input: BuildInput): Place[] {
  const places = new Map<string, Place>();
  const duplicates: { readonly of: string; readonly place: Place }[] = [];
  for (const row of readSourceTable(input, "theographic/Places.csv")) {
    const key = row.text("placeLookup");
    const latitude = row.number("latitude") ?? row.number("openBibleLat");
    const longitude = row.number("longitude") ?? row.number("openBibleLong");
    const located =
      latitude !== null && longitude !== null && row.text("precision") !== "Unlocated";
    const place: Place = {
      key,
      title: readTitle(row),
      names: [
        row.text("displayTitle"),
        row.text("kjvName"),
        ...(PLACE_NAMES.get(key) ?? []),
        ...row.list("aliases"),
      ],
      featureType: row.text("featureType").toLowerCase() || null,
      featureSubtype: row.text("featureSubType").toLowerCase() || null,
      latitude: located ? latitude : null,
      longitude: located ? longitude : null,
      confidence: readConfidence(row.text("precision")),
      articles: [unquote(row.text("eastons"))].filter(Boolean),
      verses: row.verses("verses"),
    };
    const of = row.text("duplicate_of");
    if (of === "" || of === key) places.set(key, place);
    else duplicates.push({ of, place });
  }
  const targets = new Map(duplicates.map(({ of, place }) => [place.key, of]));
  for (const { of, place } of duplicates) {
    // A duplicate can name another duplicate.
    const key = places.has(of) ? of : (targets.get(of) ?? of);
    const original = places.get(key);
    if (original) places.set(key, mergePlaces(original, place));
    else places.set(place.key, place);
  }
  // Nothing leads to a place that no verse names.
  return [...places.values()].filter((place) => place.verses.length > 0);
}

const SMALLER_THAN_CITY = /(?:^|[.;,)] )(?:an? |the )?(?:[\w-]+ ){0,2}?(town|village)\b/iu;
/** Further on an article speaks of other places too. */
const OPENING = 140;

/** What kind of place it is. The source calls every town a city, the dictionary is more exact. */
export function listPlaceTypes(
  { featureType, featureSubtype }: Place,
  articles: readonly EastonItem[],
): string[] {
  const isSettlement = featureType === null || featureType === "city";
  const opening = toPlainText(articles[0]?.text ?? "").slice(0, OPENING);
  const exact = isSettlement ? SMALLER_THAN_CITY.exec(opening)?.[1]?.toLowerCase() : undefined;
  return [exact ?? featureType, featureSubtype].filter((type) => type !== null);
}

/** The modern name; one in brackets tells places of the same name apart. */
function readTitle(row: SourceRow): string {
  const title = row.text("displayTitle");
  return title.includes("(") ? title : row.text("esvName") || title;
}

function readConfidence(precision: string): Place["confidence"] {
  if (precision.startsWith("Related")) return "contextual";
  return precision === "" ? "exact" : "approximate";
}

function mergePlaces(place: Place, other: Place): Place {
  return {
    ...place,
    names: [...new Set([...place.names, other.title, ...other.names])],
    articles: [...new Set([...place.articles, ...other.articles])],
    verses: [...new Set([...place.verses, ...other.verses])],
  };
}
