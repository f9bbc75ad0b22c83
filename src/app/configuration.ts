import type { AppConfiguration, CorePackConfiguration } from "../platform/config";
import { pageOrigin } from "../platform/system/page";

/** Set by the build: the library that was made with it, or null. */
declare const __CORE_PACK__: CorePackConfiguration | null;
declare const __RELIEF_SETS__: readonly string[] | undefined;
declare const __APP_VERSION__: string | undefined;

export function readAppConfiguration(): AppConfiguration {
  // The build replaces the whole expression, so it cannot be taken apart.
  const env = import.meta.env;
  return {
    origin: pageOrigin(),
    apiBaseUrl: env.VITE_API_BASE_URL || null,
    contentPackBaseUrl: env.VITE_CONTENT_PACK_BASE_URL || null,
    crashReportAddress: env.VITE_CRASH_REPORT_ADDRESS || null,
    environment: env.VITE_ENVIRONMENT || null,
    development: env.DEV,
    appVersion: typeof __APP_VERSION__ === "undefined" ? "unknown" : __APP_VERSION__,
    corePack: typeof __CORE_PACK__ === "undefined" ? null : __CORE_PACK__,
    reliefSets: typeof __RELIEF_SETS__ === "undefined" ? [] : __RELIEF_SETS__,
    extra: env,
  };
}
