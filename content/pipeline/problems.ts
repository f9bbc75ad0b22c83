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

/** The 1-based line on which an offset of a text lies. */
export function lineAt(text: string, offset: number): number {
  return text.slice(0, offset).split("\n").length;
}
