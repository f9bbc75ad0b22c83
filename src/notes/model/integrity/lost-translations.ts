import type { NoteBlocks } from "../text/blocks";
import { flattenNoteBlocks, type NoteProjection } from "../text/flatten";
import { normalizeBlocksForPersistence } from "./canonical";

const WORD_UNIT = /[\p{L}\p{N}]/u;

/** How many chosen translations the candidate lacks although the text still shows their references. */
export function countLostResolvedReferenceState(
  baselineBlocks: NoteBlocks,
  candidate: NoteBlocks,
  text: string,
  projection: NoteProjection,
): number {
  const baseline = normalizeBlocksForPersistence(baselineBlocks);
  const kept = countChoices(candidate);
  let lost = 0;
  for (const [label, chosen] of countChoices(baseline)) {
    const left = kept.get(label) ?? 0;
    if (left >= chosen) continue;
    const owed = isBeingEdited(baseline, projection, label) ? chosen - 1 : chosen;
    lost += Math.max(0, Math.min(owed, countWholeLabels(text, label)) - left);
  }
  return lost;
}

/** For each reference, the number of blocks that chose a translation for it. */
function countChoices(blocks: NoteBlocks): Map<string, number> {
  const counts = new Map<string, number>();
  for (const { referenceTranslations } of blocks) {
    if (!referenceTranslations) continue;
    for (const label of Object.keys(referenceTranslations)) {
      counts.set(label, (counts.get(label) ?? 0) + 1);
    }
  }
  return counts;
}

function isBeingEdited(blocks: NoteBlocks, projection: NoteProjection, label: string): boolean {
  const { references } = flattenNoteBlocks(blocks, projection);
  const edited = references.find(({ preserveRawDisplay }) => preserveRawDisplay);
  if (edited?.reference !== label) return false;
  const block = blocks.find(({ id }) => id === edited.blockId);
  return block?.referenceTranslations?.[label] !== undefined;
}

/** "John 3:1" is not found in "John 3:16". */
function countWholeLabels(text: string, label: string): number {
  let count = 0;
  for (let at = text.indexOf(label); at >= 0; at = text.indexOf(label, at + label.length)) {
    const neighbours = [text.charAt(at - 1), text.charAt(at + label.length)];
    if (!neighbours.some((unit) => WORD_UNIT.test(unit))) count += 1;
  }
  return count;
}
