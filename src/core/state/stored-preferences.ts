import { keyValueStore } from "../../platform/kv/kv";
import {
  DEFAULT_UNDERLINE_DENSITY,
  isUnderlineDensity,
  type UnderlineDensity,
} from "../lexicon/underline-density";
import { createPreference } from "./create-preference";

const RETIRED_KEYS = ["selvandrine:fums-device-id", "selvandrine:online-translation-consent"];

const DEFAULT_TRANSLATION_ID = "BSB";
const OFFERED_TRANSLATION_IDS: ReadonlySet<string> = new Set(["BSB", "NKJV", "NLT", "NIV"]);

const translationId$ = createPreference({
  key: "selvandrine:preferred-translation-id",
  parse: normalizeTranslationId,
  fallback: DEFAULT_TRANSLATION_ID,
});
const underlineDensity$ = createPreference({
  key: "selvandrine:word-underline-density",
  parse: normalizeUnderlineDensity,
  fallback: DEFAULT_UNDERLINE_DENSITY,
});

removeRetiredKeys();

export function getStoredPreferredTranslationIdSync(): string {
  return translationId$.readStored();
}

/** A failed write reaches the caller, who must not show a choice that was not kept. */
export function setStoredPreferredTranslationIdSync(id: string): void {
  translationId$.set(normalizeTranslationId(id));
}

export function getStoredWordUnderlineDensitySync(): UnderlineDensity {
  return underlineDensity$.readStored();
}

/** A failed write reaches the caller, as with the translation. */
export function setStoredWordUnderlineDensitySync(density: string): void {
  underlineDensity$.set(normalizeUnderlineDensity(density));
}

export function normalizeUnderlineDensity(density: string | null): UnderlineDensity {
  return isUnderlineDensity(density) ? density : DEFAULT_UNDERLINE_DENSITY;
}

function normalizeTranslationId(id: string): string {
  const code = id.trim().toUpperCase();
  return OFFERED_TRANSLATION_IDS.has(code) ? code : DEFAULT_TRANSLATION_ID;
}

function removeRetiredKeys(): void {
  try {
    for (const key of RETIRED_KEYS) keyValueStore.get().remove(key);
  } catch {
    // Leftovers of earlier versions do no harm; the next start tries again.
  }
}
