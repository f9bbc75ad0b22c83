const DESK_DATE = { weekday: "long", month: "long", day: "numeric" } as const;

export function getGreeting(date: Date): string {
  if (date.getHours() < 12) return "Good morning";
  return date.getHours() < 17 ? "Good afternoon" : "Good evening";
}

/** "Thursday · December 17". */
export function formatDeskDate(date: Date): string {
  return date.toLocaleDateString("en-US", DESK_DATE).replace(",", " ·");
}
