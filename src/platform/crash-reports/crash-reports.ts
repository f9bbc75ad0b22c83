import { createServiceSlot } from "../service";

interface CrashReport {
  readonly level: "error";
  readonly message: string;
  readonly tags: Readonly<Record<string, string>>;
  /** Reports of one fingerprint are counted as one fault. */
  readonly fingerprint: readonly string[];
  readonly contexts: Readonly<Record<string, Readonly<Record<string, unknown>>>>;
}

export interface CrashReporter {
  /** Sends exactly this: nothing of the run's trail, its person, its request or its screen. */
  captureAlone(report: CrashReport): void;
}

/** Installed only when an address for crash reports is configured. */
export const crashReporter = createServiceSlot<CrashReporter>("crash report");
