import { groupBy } from "../../core/group";
import { stripHtmlTags } from "../../core/rich-document/html-text";
import { isEnglishFunctionWord } from "../../core/search-text/english-words";
import { getCandidateVisual, type InvitationCandidate } from "./invitation-record";

const OF_EACH_KIND = 4;
/** What is worth so many times less than the best of its kind goes. */
const OF_THE_BEST = 5;
/** Uses of a name that tell nothing yet. */
const LEAST_KNOWN = 4;
/** "See 3:16." or "springs: The word refers to …": nothing without its verse. */
const ASIDE = /^(?:See |\p{Ll})/u;

/**
 * Most names stand in the Bible once or twice, and most articles are a sentence. The richest of each
 * kind stay, and whatever has a picture.
 */
export function keepRichest(
  candidates: readonly InvitationCandidate[],
): readonly InvitationCandidate[] {
  const kinds = groupBy(candidates, kindOf).values();
  const richest = new Set(Array.from(kinds, listRichest).flat());
  const kept = candidates.filter((one) => richest.has(one) || getCandidateVisual(one));
  return kept.length > 0 ? kept : candidates;
}

function listRichest(some: readonly InvitationCandidate[]): InvitationCandidate[] {
  const ranked = some
    .map((one) => ({ one, worth: measureWorth(one) }))
    .toSorted((a, b) => b.worth - a.worth);
  const least = (ranked[0]?.worth ?? 0) / OF_THE_BEST;
  return ranked
    .filter(({ worth }) => worth > 0 && worth >= least)
    .slice(0, OF_EACH_KIND)
    .map(({ one }) => one);
}

/** Remarks on verses are one kind, or they would be half of all. */
function kindOf({ kind, entry }: InvitationCandidate): string {
  if (kind === "entity") return entry.family;
  if (kind !== "resource") return kind;
  return entry.resourceKind === "commentary" ? "study_note" : entry.resourceKind;
}

/** How much a reader finds there, beside others of the same kind. */
function measureWorth({ kind, entry }: InvitationCandidate): number {
  if (kind === "entity") return entry.stats.referenceCount - LEAST_KNOWN;
  if (kind === "theme") return entry.discoveryScore;
  if (kind === "resource") {
    return ASIDE.test(entry.summary) ? 0 : stripHtmlTags(entry.bodyHtml ?? entry.summary).length;
  }
  const { gloss = "", easton, usage = [] } = entry;
  if (isEnglishFunctionWord(gloss)) return 0;
  const uses = usage.reduce((sum, { count }) => sum + count, 0);
  // A thing that the dictionary explains tells more than a common verb, or a name in its Hebrew.
  return easton && /^\p{Ll}/u.test(gloss) ? uses : uses / 100;
}
