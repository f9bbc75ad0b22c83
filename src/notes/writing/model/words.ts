import * as z from "zod/mini";
import { PrayerPointSchema } from "../../../contracts/annotation";
import { reviseLocalAnnotation } from "../../../storage/annotations/annotation-revision";
import { updateLocalPrayer } from "../../../storage/prayers/prayers";
import { unsavedAnnotations } from "../../../storage/records/unsaved-copies";

const WordsSchema = z.union([
  z.object({ kind: z.literal("annotation"), text: z.string() }),
  z.object({
    kind: z.literal("prayer"),
    subject: z.nullable(z.string()),
    body: z.string(),
    points: z.readonly(z.array(PrayerPointSchema.type)),
  }),
]);
const CopySchema = z.object({ words: WordsSchema, time: z.number() });

/** What a person types on an annotation's or a prayer's screen. */
export type Words = z.infer<typeof WordsSchema>;

/** Onto the record as it is stored now. One that has been deleted takes nothing. */
export async function storeWords(id: string, words: Words): Promise<void> {
  if (words.kind === "prayer") await updateLocalPrayer(id, words);
  else await reviseLocalAnnotation(id, () => ({ text: words.text }));
  unsavedAnnotations.drop(id);
}

/** For words that could not be stored. They count as newer even after the clock was set back. */
export function keepCopy(id: string, words: Words, storedAt: string): void {
  unsavedAnnotations.keep(id, { words, time: Math.max(Date.now(), Date.parse(storedAt) + 1) });
}

export function readCopy(id: string): z.infer<typeof CopySchema> | null {
  return CopySchema.safeParse(unsavedAnnotations.read(id)).data ?? null;
}
