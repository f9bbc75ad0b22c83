import { createPreference } from "../../../../core/state/create-preference";

const LIGHT_NOTE_PAPER_VARIANTS = ["plain", "grain", "linen", "dots"] as const;
const DARK_NOTE_PAPER_VARIANTS = ["plain", "wash", "linen", "dots"] as const;

export type NotePaperMode = "light" | "dark";
export type NotePaperLightVariant = (typeof LIGHT_NOTE_PAPER_VARIANTS)[number];
export type NotePaperDarkVariant = (typeof DARK_NOTE_PAPER_VARIANTS)[number];
export type NotePaperVariant = NotePaperLightVariant | NotePaperDarkVariant;

export interface NotePaperAppearance {
  readonly lightVariant: NotePaperLightVariant;
  readonly darkVariant: NotePaperDarkVariant;
}

export const DEFAULT_NOTE_PAPER_APPEARANCE: NotePaperAppearance = {
  lightVariant: "dots",
  darkVariant: "dots",
};

export const notePaperAppearance$ = createPreference({
  key: "selvandrine:note-paper-appearance",
  parse: parseAppearance,
  fallback: DEFAULT_NOTE_PAPER_APPEARANCE,
  subject: "note paper appearance synchronously",
});

export function resolveNotePaperVariant(
  mode: NotePaperMode,
  appearance: NotePaperAppearance,
): NotePaperVariant {
  return mode === "dark" ? appearance.darkVariant : appearance.lightVariant;
}

export function setLiveLightNotePaperVariant(lightVariant: NotePaperLightVariant): void {
  const current = notePaperAppearance$.getState();
  if (current.lightVariant !== lightVariant) notePaperAppearance$.set({ ...current, lightVariant });
}

export function setLiveDarkNotePaperVariant(darkVariant: NotePaperDarkVariant): void {
  const current = notePaperAppearance$.getState();
  if (current.darkVariant !== darkVariant) notePaperAppearance$.set({ ...current, darkVariant });
}

function parseAppearance(text: string): NotePaperAppearance | null {
  const stored = new Map(Object.entries(JSON.parse(text) ?? {}));
  const lightVariant = LIGHT_NOTE_PAPER_VARIANTS.find(
    (name) => name === stored.get("lightVariant"),
  );
  const darkVariant = DARK_NOTE_PAPER_VARIANTS.find((name) => name === stored.get("darkVariant"));
  return lightVariant && darkVariant ? { lightVariant, darkVariant } : null;
}
