import { formatNotesDate } from "../../core/dates";

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;
const DAY_MS = 24 * HOUR_MS;
const AGES = [
  { below: HOUR_MS, unit: MINUTE_MS, letter: "m" },
  { below: DAY_MS, unit: HOUR_MS, letter: "h" },
  { below: 7 * DAY_MS, unit: DAY_MS, letter: "d" },
];
const DESK_DATE = { weekday: "long", month: "long", day: "numeric" } as const;

export function getGreeting(date: Date): string {
  if (date.getHours() < 12) return "Good morning";
  return date.getHours() < 17 ? "Good afternoon" : "Good evening";
}

/** "Thursday · December 17". */
export function formatDeskDate(date: Date): string {
  return date.toLocaleDateString("en-US", DESK_DATE).replace(",", " ·");
}

/** "1m", "2h", "3d", and from a week on the date; empty for what is no time. */
export function formatActivityTime(time: string | number, nowMs: number): string {
  const elapsed = nowMs - new Date(time).getTime();
  const age = AGES.find(({ below }) => elapsed < below);
  if (!age) return formatNotesDate(time);
  return `${Math.max(1, Math.round(elapsed / age.unit))}${age.letter}`;
}
