import { createStore } from "zustand/vanilla";
import type { UnderlineDensity } from "../lexicon/underline-density";
import {
  getStoredPreferredTranslationIdSync,
  getStoredWordUnderlineDensitySync,
  normalizeUnderlineDensity,
  setStoredPreferredTranslationIdSync,
  setStoredWordUnderlineDensitySync,
} from "./stored-preferences";

type BootstrapStatus = "idle" | "bootstrapping" | "ready" | "error";

/** Times are milliseconds since the epoch. */
export interface BootstrapState {
  readonly status: BootstrapStatus;
  readonly phase: string;
  readonly ready: boolean;
  readonly hydratedAt: number | null;
  readonly error: string | null;
  readonly message: string | null;
  readonly detail: string | null;
  /** 0 to 100. */
  readonly progress: number | null;
  readonly bytesWritten: number | null;
  readonly bytesExpected: number | null;
  readonly phaseStartedAt: number | null;
  readonly updatedAt: number | null;
}

interface AppUiState {
  readonly bootstrap: BootstrapState;
  readonly preferences: {
    /** Lower case, unlike the stored preference. */
    readonly translationId: string;
    readonly wordUnderlineDensity: UnderlineDensity;
  };
  /** Raised after each install, so that views read the installed content again. */
  readonly contentPacks: { readonly studyRevision: number; readonly mapRevision: number };
}

/** A field that is left out keeps its value. */
export type BootstrapPhaseFields = Partial<
  Pick<BootstrapState, "message" | "detail" | "progress" | "bytesWritten" | "bytesExpected">
>;

// The stored preferences are read as this module loads: the preference store is installed by then.
export const appUi$ = createStore<AppUiState>()(() => ({
  bootstrap: {
    status: "idle",
    phase: "idle",
    ready: false,
    hydratedAt: null,
    error: null,
    message: null,
    detail: null,
    progress: null,
    bytesWritten: null,
    bytesExpected: null,
    phaseStartedAt: null,
    updatedAt: null,
  },
  preferences: {
    translationId: getStoredPreferredTranslationIdSync().toLowerCase(),
    wordUnderlineDensity: getStoredWordUnderlineDensitySync(),
  },
  contentPacks: { studyRevision: 0, mapRevision: 0 },
}));

export function setBootstrapPhase(phase: string, fields: BootstrapPhaseFields = {}): void {
  const now = Date.now();
  appUi$.setState(({ bootstrap }) => ({
    bootstrap: {
      ...bootstrap,
      ...fields,
      progress: "progress" in fields ? clampProgress(fields.progress) : bootstrap.progress,
      phase,
      phaseStartedAt: phase === bootstrap.phase ? bootstrap.phaseStartedAt : now,
      updatedAt: now,
    },
  }));
}

export function setBootstrapStatus(status: BootstrapStatus, error: string | null = null): void {
  const now = Date.now();
  appUi$.setState(({ bootstrap }) => ({
    bootstrap: {
      ...bootstrap,
      status,
      ready: status === "ready",
      error,
      updatedAt: now,
      ...fieldsOfStatus(status, error, now),
    },
  }));
}

/** Stores first: when that fails, the choice on screen stays the one that is kept. */
export function setPreferredTranslationId(id: string): void {
  const translationId = id.trim().toLowerCase() || "bsb";
  setStoredPreferredTranslationIdSync(translationId);
  appUi$.setState(({ preferences }) => ({ preferences: { ...preferences, translationId } }));
}

export function setWordUnderlineDensity(density: string): void {
  const wordUnderlineDensity = normalizeUnderlineDensity(density);
  setStoredWordUnderlineDensitySync(wordUnderlineDensity);
  appUi$.setState(({ preferences }) => ({ preferences: { ...preferences, wordUnderlineDensity } }));
}

export function bumpContentPackRevision(kind: string): void {
  const field = kind === "study" ? "studyRevision" : "mapRevision";
  appUi$.setState(({ contentPacks }) => ({
    contentPacks: { ...contentPacks, [field]: contentPacks[field] + 1 },
  }));
}

function fieldsOfStatus(
  status: BootstrapStatus,
  error: string | null,
  now: number,
): Partial<BootstrapState> {
  const quiet = { message: null, detail: null, bytesWritten: null, bytesExpected: null };
  switch (status) {
    case "ready":
      return { ...quiet, phase: "ready", progress: 100, phaseStartedAt: now, hydratedAt: now };
    case "error":
      return {
        phase: "error",
        message: "Unable to prepare your library",
        detail: error,
        phaseStartedAt: now,
      };
    case "idle":
      return { ...quiet, phase: "idle", progress: null, phaseStartedAt: null };
    case "bootstrapping":
      return {};
  }
}

function clampProgress(progress: number | null | undefined): number | null {
  if (progress === null || progress === undefined || !Number.isFinite(progress)) return null;
  return Math.min(100, Math.max(0, Math.round(progress)));
}
