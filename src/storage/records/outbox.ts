import { getTableColumns } from "drizzle-orm";
import type { SyncEntityType, SyncOperation } from "../../contracts/sync";
import type { Database, SqlStatement } from "../../platform/sqlite/types";
import { whenAppIsLeft } from "../../platform/system/life-cycle";
import { getUserSQLiteDatabase, type UserDatabase } from "../databases/registry";
import { getReadyUserSQLiteDatabase } from "../databases/user-preparation";
import { syncOutbox } from "../databases/user-schema";
import { isGiven, splitIntoChunks } from "./chunks";
import { ensureDeviceId } from "./device-id";
import { stringifyJson } from "./json-columns";
import { createLocalId } from "./local-id";
import { RECORD_JSON } from "./record-json";
import { syncUi$ } from "./sync-ui";
import { nowTimestamp, timestampToIsoString } from "./timestamps";

// Nothing sends the outbox yet. It keeps one row for every change, and in the newest row of each
// note or annotation the whole record: copies in older rows would fill the phone.

interface SyncChange {
  readonly entityId: string;
  readonly operation: SyncOperation;
  readonly payload?: unknown;
}

/** Rows written in a transaction that is still open. */
export interface QueuedMutations {
  readonly deviceId: string;
  readonly queuedAt: string | null;
  readonly rowCountChange: number;
  /** The new row of each entity. */
  readonly rowIds: ReadonlyMap<string, string>;
}

interface OutboxIndex {
  rowCount: number;
  /** Rows that the next change of their entity empties or replaces. */
  readonly openRows: Map<string, readonly string[]>;
}

// Searching the table for the rows of one entity takes longer than all the rest of a save, so that
// is done once. No column of it has an index, and its form is fixed.
let outboxIndex: OutboxIndex | null = null;
let preparation: Promise<void> | null = null;

/**
 * Await it before a transaction that queues changes: otherwise that one reads the outbox itself. All
 * wait for one promise, also when it is done, so that of two quick saves the later one stays. Nobody
 * waits once the app is left: the words would be lost with the page.
 */
export function prepareOutbox(): Promise<void> {
  preparation ??= Promise.race([readOutbox(), whenAppIsLeft()]);
  return preparation;
}

async function readOutbox(): Promise<void> {
  const connection = await getReadyUserSQLiteDatabase();
  try {
    const newest = await connection.first<{ row: number | null }>(SELECT_NEWEST_ROW);
    const openRows: OpenRow[] = [];
    for (let row = 1; row <= (newest?.row ?? 0); row += ROWS_PER_READ) {
      const range = [row, row + ROWS_PER_READ - 1];
      openRows.push(...(await connection.all<OpenRow>(SELECT_OPEN_ROWS_IN_RANGE, range)));
    }
    const count = await connection.first<{ total: number }>(COUNT_ROWS);
    // A change may have been queued meanwhile.
    outboxIndex ??= createOutboxIndex(openRows, count?.total ?? 0);
  } catch {
    // The transaction meets the same failure, but only after it has stored what was written.
    preparation = null;
  }
}

/** For whoever replaces the content of the user database. */
export function forgetOutboxIndex(): void {
  outboxIndex = null;
  preparation = null;
}

/** Belongs in the transaction of the change itself; `publishQueuedMutations` follows its commit. */
export function enqueueSyncMutation(
  db: UserDatabase,
  entityType: SyncEntityType,
  change: SyncChange,
): QueuedMutations {
  return enqueueSyncMutations(db, entityType, [change]);
}

export function enqueueSyncMutations(
  db: UserDatabase,
  entityType: SyncEntityType,
  changes: readonly SyncChange[],
): QueuedMutations {
  outboxIndex ??= readOutboxIndex(getUserSQLiteDatabase());
  const { openRows } = outboxIndex;
  const deviceId = ensureDeviceId(db);
  const queuedAt = nowTimestamp();
  const olderRowIds = changes.flatMap(
    ({ entityId }) => openRows.get(entityKey(entityType, entityId)) ?? [],
  );
  const rows = changes.map(({ entityId, operation, payload }) => ({
    id: createLocalId("outbox"),
    entityType,
    entityId,
    operation,
    payloadJson: payload === undefined ? null : stringifyJson(payload),
    createdAt: queuedAt,
    updatedAt: queuedAt,
  }));

  const removedCount = closeOlderRows(olderRowIds);
  for (const chunk of splitIntoChunks(rows)) db.insert(syncOutbox).values(chunk).run();
  return {
    deviceId,
    queuedAt: timestampToIsoString(queuedAt),
    rowCountChange: rows.length - removedCount,
    rowIds: new Map(rows.map(({ id, entityId }) => [entityKey(entityType, entityId), id])),
  };
}

export function publishQueuedMutations({ rowCountChange, rowIds }: QueuedMutations): void {
  if (!outboxIndex) return;
  outboxIndex.rowCount += rowCountChange;
  for (const [entity, rowId] of rowIds) outboxIndex.openRows.set(entity, [rowId]);
  syncUi$.setState({ pendingOutboxCount: outboxIndex.rowCount });
}

export async function hydrateSyncUiFromDatabase(): Promise<void> {
  const connection = await getReadyUserSQLiteDatabase();
  const count = await connection.first<{ total: number }>(COUNT_ROWS);
  syncUi$.setState({ pendingOutboxCount: count?.total ?? 0 });
  // Now, beside the first screen, so that the first save does not wait for it.
  void prepareOutbox();
}

/**
 * For very many records: SQLite writes the payloads itself, from those of the rows that the same batch
 * has given this edit time before them. Await `prepareOutbox` first, and run the batch in the same turn
 * by `runBatchWithMutations`.
 */
export function planSyncMutations(
  entityType: SyncEntityType,
  operation: SyncOperation,
  entityIds: readonly string[],
  editedAt: number,
): SqlStatement[] {
  outboxIndex ??= readOutboxIndex(getUserSQLiteDatabase());
  const { openRows } = outboxIndex;
  const insert = `
    WITH given AS (SELECT value ->> 0 AS entity, value ->> 1 AS row_id FROM json_each(?))
    INSERT INTO sync_outbox
      (id, entity_type, entity_id, operation, payload_json, created_at, updated_at)
    SELECT row_id, '${entityType}', entity, '${operation}', ${RECORD_JSON[entityType]}, ?, ?
    FROM given JOIN ${entityType}s ON id = entity WHERE +updated_at = ?`;
  // Ten thousand random ids would hold the page longer than all the rest.
  const changeId = createLocalId("outbox");
  return splitIntoChunks(entityIds).flatMap((ids, chunk) => {
    const olderRowIds: string[] = [];
    const rowIds = ids.map((id, index) => {
      const entity = entityKey(entityType, id);
      const rowId = `${changeId}:${chunk}:${index}`;
      olderRowIds.push(...(openRows.get(entity) ?? []));
      // Now, since another change may follow the commit before anybody here hears of it.
      openRows.set(entity, [rowId]);
      return [id, rowId];
    });
    const older = [stringifyJson(olderRowIds)];
    return [
      { sql: EMPTY_ROWS, params: older },
      { sql: REMOVE_FAILED_ROWS, params: older },
      { sql: insert, params: [stringifyJson(rowIds), editedAt, editedAt, editedAt] },
    ];
  });
}

/** Runs a batch that `planSyncMutations` has had a part in. */
export async function runBatchWithMutations(statements: readonly SqlStatement[]): Promise<void> {
  const connection = getUserSQLiteDatabase();
  try {
    await connection.batch(statements);
  } catch (error) {
    // It counts on rows that are not there.
    forgetOutboxIndex();
    throw error;
  }
  // All is stored, whatever becomes of the count.
  const count = await connection.first<{ total: number }>(COUNT_ROWS).catch(() => null);
  // Another save may have been counted meanwhile.
  const pendingOutboxCount = Math.max(count?.total ?? 0, outboxIndex?.rowCount ?? 0);
  if (outboxIndex) outboxIndex.rowCount = pendingOutboxCount;
  syncUi$.setState({ pendingOutboxCount });
}

/** Empties waiting rows and removes failed ones; returns how many were removed. */
function closeOlderRows(rowIds: readonly string[]): number {
  if (rowIds.length === 0) return 0;
  const connection = getUserSQLiteDatabase();
  const older = [stringifyJson(rowIds)];
  connection.runSync(EMPTY_ROWS, older);
  return connection.runSync(REMOVE_FAILED_ROWS, older).changes;
}

const COLUMNS = Object.values(getTableColumns(syncOutbox));
const EMPTIED_COLUMNS = COLUMNS.map((column) =>
  column === syncOutbox.payloadJson ? "NULL" : column.name,
);
// Written anew at the end of the table: SQLite never gives back the room of a row that only shrinks,
// and the file would grow by the whole library each time that all notes go and come back.
const EMPTY_ROWS = `REPLACE INTO sync_outbox (${COLUMNS.map(({ name }) => name)})
  SELECT ${EMPTIED_COLUMNS} FROM sync_outbox WHERE ${isGiven("id")}`;
/** After those: what has been emptied is read far sooner. */
const REMOVE_FAILED_ROWS = `DELETE FROM sync_outbox WHERE ${isGiven("id")} AND status = 'failed'`;
// Without a condition on `status` the count needs no row: only waiting and failed ones are kept.
const COUNT_ROWS = "SELECT count(*) AS total FROM sync_outbox";
const SELECT_OPEN_ROWS = `
  SELECT id, entity_type AS entityType, entity_id AS entityId FROM sync_outbox
  WHERE (payload_json IS NOT NULL OR status = 'failed')
`;
// After years of notes there are very many rows, and screens read between two of these.
const ROWS_PER_READ = 2000;
const SELECT_OPEN_ROWS_IN_RANGE = `${SELECT_OPEN_ROWS} AND rowid BETWEEN ? AND ?`;
const SELECT_NEWEST_ROW = "SELECT max(rowid) AS row FROM sync_outbox";

interface OpenRow {
  readonly id: string;
  readonly entityType: string;
  readonly entityId: string;
}

function readOutboxIndex(connection: Database): OutboxIndex {
  const count = connection.firstSync<{ total: number }>(COUNT_ROWS);
  return createOutboxIndex(connection.allSync<OpenRow>(SELECT_OPEN_ROWS), count?.total ?? 0);
}

function createOutboxIndex(rows: readonly OpenRow[], rowCount: number): OutboxIndex {
  const openRows = new Map<string, string[]>();
  for (const { id, entityType, entityId } of rows) {
    const entity = entityKey(entityType, entityId);
    const rowIds = openRows.get(entity);
    if (rowIds) rowIds.push(id);
    else openRows.set(entity, [id]);
  }
  return { rowCount, openRows };
}

function entityKey(entityType: string, entityId: string): string {
  return `${entityType}:${entityId}`;
}
