import { createServiceSlot } from "./service";

export interface AppConfiguration {
  /** Origin that serves the app, without a slash at the end. */
  readonly origin: string;
  /** Content server of other translations; the app's own origin when null. */
  readonly apiBaseUrl: string | null;
  /** Server of content packs; the app's own origin + "/mobile" when null. */
  readonly contentPackBaseUrl: string | null;
  /** Crash reports are off while this is null. */
  readonly crashReportAddress: string | null;
  readonly environment: string | null;
  readonly development: boolean;
}

export const appConfiguration = createServiceSlot<AppConfiguration>("configuration");

export const RUNNING_PLATFORM = "web";
