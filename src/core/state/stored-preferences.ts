import { keyValueStore } from "../../platform/kv/kv";
import {
  DEFAULT_UNDERLINE_DENSITY,
  isUnderlineDensity,
  type UnderlineDensity,
} from "../lexicon/underline-density";

const TRANSLATION_KEY = "selvandrine:preferred-translation-id";
const UNDERLINE_DENSITY_KEY = "selvandrine:word-underline-density";
const RETIRED_KEYS = ["selvandrine:fums-device-id", "selvandrine:online-translation-consent"];

const DEFAULT_TRANSLATION_ID = "BSB";
const OFFERED_TRANSLATION_IDS: ReadonlySet<string> = new Set(["BSB", "NKJV", "NLT", "NIV"]);

removeRetiredKeys();

export function getStoredPreferredTranslationIdSync(): string {
  return normalizeTranslationId(readText(TRANSLATION_KEY));
}

/** A failed write reaches the caller, who must not show a choice that was not kept. */
export function setStoredPreferredTranslationIdSync(id: string): void {
  keyValueStore.get().set(TRANSLATION_KEY, normalizeTranslationId(id));
}

export function getStoredWordUnderlineDensitySync(): UnderlineDensity {
  return normalizeUnderlineDensity(readText(UNDERLINE_DENSITY_KEY));
}

/** A failed write reaches the caller, as with the translation. */
export function setStoredWordUnderlineDensitySync(density: string): void {
  keyValueStore.get().set(UNDERLINE_DENSITY_KEY, normalizeUnderlineDensity(density));
}

export function normalizeUnderlineDensity(density: string | null): UnderlineDensity {
  return isUnderlineDensity(density) ? density : DEFAULT_UNDERLINE_DENSITY;
}

function normalizeTranslationId(id: string | null): string {
  const code = (id ?? "").trim().toUpperCase();
  return OFFERED_TRANSLATION_IDS.has(code) ? code : DEFAULT_TRANSLATION_ID;
}

function readText(key: string): string | null {
  try {
    return keyValueStore.get().getString(key);
  } catch {
    return null;
  }
}

function removeRetiredKeys(): void {
  try {
    for (const key of RETIRED_KEYS) keyValueStore.get().remove(key);
  } catch {
    // Leftovers of earlier versions do no harm; the next start tries again.
  }
}
