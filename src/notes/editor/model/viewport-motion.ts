import type { ViewportOwner } from "./interaction";

export type NoteEditorViewportMotionKind = "caretFollow" | "geometryReclearance" | "topMatterReveal";

export interface NoteEditorViewportMotion {
  readonly kind: NoteEditorViewportMotionKind;
  readonly targetY: number;
}

/** What a person asked for outranks keeping the caret in view. */
export function getNoteEditorViewportMotionPriority(kind: NoteEditorViewportMotionKind): number {
  return kind === "topMatterReveal" ? 3 : 2;
}

/** Of two equals the later one wins. */
export function coalesceNoteEditorViewportMotion(
  pending: NoteEditorViewportMotion | null,
  incoming: NoteEditorViewportMotion,
): NoteEditorViewportMotion {
  const rank = getNoteEditorViewportMotionPriority;
  return pending && rank(pending.kind) > rank(incoming.kind) ? pending : incoming;
}

export function shouldDispatchNoteEditorViewportMotion(input: {
  readonly viewportOwner: ViewportOwner;
  readonly currentScrollY: number;
  readonly targetY: number;
}): boolean {
  return input.viewportOwner !== "reader" && Math.abs(input.targetY - input.currentScrollY) >= 1;
}
