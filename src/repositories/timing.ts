/** A time between two readings of the clock, as the log lines write it: "12ms". */
export function formatSpan(from: number, to: number): string {
  return `${Math.round(to - from)}ms`;
}
