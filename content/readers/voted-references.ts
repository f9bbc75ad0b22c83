import { SourceError } from "../pipeline/problems";
import type { Sources } from "../pipeline/types";
import { unzipText } from "../pipeline/zip";

export interface VotedReference {
  /** OSIS verse */
  readonly from: string;
  /** OSIS range */
  readonly to: string;
  readonly votes: number;
}

const PATH = "voted-references/cross-references.zip";

/** What readers did not vote down, the best first. Empty without the source. */
export function readVotedReferences(sources: Sources): VotedReference[] {
  const archive = sources.readBytes(PATH);
  if (archive === null) return [];
  const references: VotedReference[] = [];
  for (const [index, line] of unzipText(archive, PATH).split("\n").entries()) {
    if (index === 0 || line === "") continue;
    const [from = "", to = "", count] = line.split("\t");
    const votes = Number.parseInt(count ?? "", 10);
    if (Number.isNaN(votes)) {
      const sentence = "A reference without its votes.";
      throw new SourceError({ file: PATH, line: index + 1, sentence });
    }
    if (votes >= 0) references.push({ from, to, votes });
  }
  return references.sort((a, b) => b.votes - a.votes);
}
