import { useEffect } from "react";
import { flushAppDiagnosticIncidents } from "../../core/diagnostics/app-diagnostics";
import { onAppStateChange } from "../../platform/system/life-cycle";

/** Completes open incidents when the app is left, since it may never come back. */
export function AppDiagnosticsLifecycleMonitor(): null {
  useEffect(
    () =>
      onAppStateChange((state) => {
        if (state !== "active") flushAppDiagnosticIncidents();
      }),
    [],
  );
  return null;
}
