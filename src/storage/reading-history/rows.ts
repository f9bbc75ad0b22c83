import { desc } from "drizzle-orm";
import type { UserDatabase } from "../databases/registry";
import { readingHistory } from "../databases/user-schema";

type ReadingHistoryRow = typeof readingHistory.$inferSelect;

/** The latest first. */
export function readHistoryRows(db: UserDatabase): ReadingHistoryRow[] {
  return db.select().from(readingHistory).orderBy(desc(readingHistory.timestamp)).all();
}
