// The database keeps milliseconds since the epoch; records carry the same instant as ISO text in UTC.

/** The last millisecond that a date can have, and the first one before zero. */
const MOST_TIME = 8_640_000_000_000_000;

export function nowTimestamp(): number {
  return Date.now();
}

export function timestampToIsoString(value: unknown): string | null {
  if (typeof value !== "number" || Number.isNaN(value)) return null;
  // A restored file may name a time beyond all dates, and nobody's words are hidden for it.
  return new Date(Math.max(-MOST_TIME, Math.min(MOST_TIME, value))).toISOString();
}

/**
 * What the time of other words is compared with, to tell which are newer. No date is later than the
 * last one, and a record that bears it can be changed all the same.
 */
export function timeToOutdo(storedTime: number): number {
  return Math.min(storedTime, MOST_TIME - 1);
}

/** The time of a column as its record has it. */
export function recordTimeSql(column: string): string {
  return `max(${-MOST_TIME}, min(${MOST_TIME}, ${column}))`;
}

export function isoStringToTimestamp(text: string | null | undefined): number | null {
  const time = text ? Date.parse(text) : Number.NaN;
  return Number.isNaN(time) ? null : time;
}
