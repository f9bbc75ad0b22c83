import { expect, it } from "vitest";
import { formatPrayerStanding } from "./dates";

it.each([
  ["2025-06-10T08:00", null, "today"],
  ["2025-06-01T08:00", null, "June"],
  ["2024-11-20T08:00", null, "November 2024"],
  ["2025-02-03T08:00", "2025-05-30T08:00", "February — May"],
  ["2024-12-28T08:00", "2025-01-04T08:00", "December 2024 — January"],
])("a prayer of %s, answered %s, stands as %s", (createdAt, answeredAt, standing) => {
  const now = new Date("2025-06-10T20:00");
  expect(formatPrayerStanding({ createdAt, answeredAt }, now)).toBe(standing);
});
