import { collapseWhitespace } from "../../src/core/text";
import { lineAt, SourceError } from "../pipeline/problems";
import type { Sources } from "../pipeline/types";

const PATH = "dodson/dodson.xml";

/** A short gloss of each Greek word by its number. Empty without the source. */
export function readDodson(sources: Sources): ReadonlyMap<string, string> {
  const text = sources.read(PATH)?.text ?? "";
  const glosses = new Map<string, string>();
  for (const entry of text.matchAll(/<entry n="[^"]*?(\d+)"(.*?)(?=<entry |$)/gsu)) {
    const [, gloss] = /"brief">(.*?)<\/def>/su.exec(entry[2] ?? "") ?? [];
    if (gloss === undefined) {
      const sentence = "An entry without its gloss.";
      throw new SourceError({ file: PATH, line: lineAt(text, entry.index), sentence });
    }
    const id = `G${Number(entry[1])}`;
    if (!glosses.has(id)) glosses.set(id, toInfinitive(collapseWhitespace(gloss)));
  }
  return glosses;
}

/** A Greek verb is listed in its first person, an English one is not: "I love" is "to love". */
export function toInfinitive(gloss: string): string {
  if (!/^I \p{Ll}/u.test(gloss)) return gloss;
  return gloss
    .replace(/\bI (?=\p{Ll})/gu, "to ")
    .replace(/\bam\b/gu, "be")
    .replace(/\bmyself\b/gu, "oneself")
    .replace(/\bmy\b/gu, "one’s");
}
