import { collapseWhitespace } from "../../core/text";

interface NarrativeFlowPart {
  readonly key: "before" | "now" | "next";
  readonly label: string;
  readonly text: string;
  readonly accent: boolean;
}

const NOW = { key: "now", label: "Now", accent: true } as const;

const STEPS = [
  [{ key: "before", label: "Before", accent: false }, /before:(.*?)(?: (?:now|next):|$)/i],
  [NOW, /now:(.*?)(?: next:|$)/i],
  [{ key: "next", label: "Next", accent: false }, /next:(.*)/i],
] as const;

/** Takes "Before: … Now: … Next: …" apart. An arc without these labels is all about now. */
export function getNarrativeFlowParts(narrativeArc = ""): NarrativeFlowPart[] {
  const arc = collapseWhitespace(narrativeArc);
  if (!arc) return [];
  const parts = STEPS.flatMap(([step, pattern]) => {
    const text = pattern.exec(arc)?.[1]?.trim();
    return text ? [{ ...step, text }] : [];
  });
  return parts.length > 0 ? parts : [{ ...NOW, text: arc }];
}
