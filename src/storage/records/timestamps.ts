// The database keeps milliseconds since the epoch; records carry the same instant as ISO text in UTC.

export function nowTimestamp(): number {
  return Date.now();
}

export function timestampToIsoString(value: unknown): string | null {
  if (typeof value !== "number") return null;
  const time = new Date(value);
  return Number.isNaN(time.getTime()) ? null : time.toISOString();
}

export function isoStringToTimestamp(text: string | null | undefined): number | null {
  const time = text ? Date.parse(text) : Number.NaN;
  return Number.isNaN(time) ? null : time;
}
