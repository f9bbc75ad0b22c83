import { groupBy } from "../../core/group";
import { isEnglishFunctionWord } from "../../core/search-text/english-words";
import { getCandidateVisual, type InvitationCandidate } from "./invitation-record";

const OF_EACH_KIND = 3;
/** Uses of a name that tell nothing yet. */
const LEAST_KNOWN = 4;
/** "See 3:16." or "springs: The word refers to …": nothing without its verse. */
const ASIDE = /^(?:See |\p{Ll})/u;

/** Most names stand in the Bible once or twice, and most articles are a sentence: the richest stay. */
export function keepRichest(
  candidates: readonly InvitationCandidate[],
): readonly InvitationCandidate[] {
  const kinds = groupBy(candidates, kindOf).values();
  const kept = new Set(
    Array.from(kinds, (some) =>
      some
        .map((one) => ({ one, worth: measureWorth(one) }))
        .filter(({ worth }) => worth > 0)
        .toSorted((a, b) => b.worth - a.worth)
        .slice(0, OF_EACH_KIND)
        .map(({ one }) => one),
    ).flat(),
  );
  return kept.size > 0 ? candidates.filter((one) => kept.has(one)) : candidates;
}

/** Remarks on verses are one kind, or they would be half of all. */
function kindOf({ kind, entry }: InvitationCandidate): string {
  if (kind === "entity") return entry.family;
  if (kind !== "resource") return kind;
  return entry.resourceKind === "commentary" ? "study_note" : entry.resourceKind;
}

/** How much a reader finds there, beside others of the same kind. */
function measureWorth(candidate: InvitationCandidate): number {
  const { kind, entry } = candidate;
  if (getCandidateVisual(candidate)) return Number.MAX_SAFE_INTEGER;
  if (kind === "entity") return entry.stats.referenceCount - LEAST_KNOWN;
  if (kind === "theme") return entry.discoveryScore;
  if (kind === "resource") {
    return ASIDE.test(entry.summary) ? 0 : (entry.bodyHtml ?? entry.summary).length;
  }
  if (isEnglishFunctionWord(entry.gloss ?? "")) return 0;
  const uses = (entry.usage ?? []).reduce((sum, { count }) => sum + count, 0);
  // A thing that a dictionary explains tells more than a common verb.
  return entry.easton ? uses : uses / 100;
}
