import type { TraceDetails } from "./navigation-telemetry";
import { exportTelemetryLines, recordTelemetryLogLine } from "./telemetry-log";

export class TabSwitchMetricRecorder {
  constructor(private readonly emit: (metric: TraceDetails) => void) {}

  record(metric: TraceDetails): void {
    this.emit(metric);
  }
}

let lines: string[] = [];

export const tabSwitchMetrics = new TabSwitchMetricRecorder((metric) => {
  const line = `[tab-switch-metric] ${JSON.stringify(metric)}`;
  lines.push(line);
  recordTelemetryLogLine(line);
});

export function getTabSwitchMetricBufferSnapshot(): string[] {
  return [...lines];
}

export function clearTabSwitchMetricBuffer(): void {
  lines = [];
}

export function exportTabSwitchMetricBuffer(name = "tab-switch-metrics"): Promise<string> {
  return exportTelemetryLines([...lines], name);
}
