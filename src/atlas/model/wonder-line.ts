import type { WorldEntityRef } from "../../contracts/world/entity-ref";
import { unlessOnlyTitle } from "./row-text";

/** The summaries that the repository makes out of bare counts. */
const GENERIC_SUMMARY =
  /\b(?:appears across \d+ (?:chapter|mapped place)|moves through \d+ mapped places? and \d+ authored path|spans \d+ mapped locations? across \d+ chapter|follows \d+ numbered stops? across \d+ chapter)s?\.?$/i;

/** One line that invites to open the entity of the day. */
export function buildWonderLine(entity: WorldEntityRef): string | null {
  const summary = entity.summary?.trim();
  if (summary && !GENERIC_SUMMARY.test(summary)) return summary;
  const kind = entity.subtitle?.split("·", 1)[0]?.trim().toLowerCase();
  const chapters = countOf(entity, "chapters", "chapter");
  if (entity.category !== "place" || !kind || !chapters) return buildWonderTeaser(entity);
  return `${/^[aeiou]/.test(kind) ? "An" : "A"} ${kind} named in ${chapters}.`;
}

function buildWonderTeaser(entity: WorldEntityRef): string | null {
  return inviteByStats(entity) ?? unlessOnlyTitle(entity.summary, entity.title);
}

function inviteByStats(entity: WorldEntityRef): string | null {
  const places = countOf(entity, "places", "mapped place");
  if (entity.category === "place") {
    const chapters = countOf(entity, "chapters", "chapter");
    return chapters && `Trace its story through ${chapters}.`;
  }
  if (entity.category === "event") {
    const stops = countOf(entity, "stops", "numbered stop");
    if (stops) return `Enter the story along ${stops}.`;
    return places && `See where the story unfolds across ${places}.`;
  }
  const journeys = countOf(entity, "paths", "journey");
  if (!places || !journeys) return places && `Follow their story across ${places}.`;
  return `Follow their story across ${statOf(entity, "places")} mapped places and ${journeys}.`;
}

/** A stat may hold its number as a text. */
function countOf(entity: WorldEntityRef, label: string, noun: string): string | null {
  const value = statOf(entity, label);
  return value === null ? null : `${value} ${noun}${Number(value) === 1 ? "" : "s"}`;
}

function statOf({ stats }: WorldEntityRef, label: string): string | number | null {
  return stats?.find((stat) => stat.label === label)?.value ?? null;
}
