import type { Problem } from "./types";

/** Damage that the build can't go on without. */
export class SourceError extends Error {
  constructor(readonly problem: Problem) {
    super(describeProblem(problem));
    this.name = "SourceError";
  }
}

export function describeProblem({ file, line, sentence }: Problem): string {
  return line === null ? `${file}: ${sentence}` : `${file}:${line}: ${sentence}`;
}
