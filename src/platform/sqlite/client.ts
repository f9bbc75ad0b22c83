import { databasePath, pathAddress } from "../files/address";
import type { FileSystem } from "../files/types";
import { temporaryPath } from "../files/unfinished";
import { type ConnectionLink, createDatabase } from "./database";
import { DEFAULT_DATABASE_DIRECTORY } from "./sqlite";
import type { Database, RunResult, SqliteEngine } from "./types";
import type { WorkerLink } from "./worker-link";

interface OpenConnection {
  readonly path: string;
  /** Settings live in the connection: a new worker needs them again. */
  readonly settings: string[];
}

interface SqliteClient extends SqliteEngine {
  /** Opens everything that is open in a new worker, under the same numbers. */
  reopen(ask: WorkerLink["ask"]): Promise<void>;
}

/** Those that SQLite keeps with the connection rather than in the file. */
const SETTING =
  /^\s*pragma\s+(locking_mode|journal_mode|journal_size_limit|synchronous|foreign_keys|cache_size|temp_store|query_only)\s*=/i;

export function createSqliteClient(link: () => WorkerLink, files: FileSystem): SqliteClient {
  const connections = new Map<number, OpenConnection>();
  const numbers = new WeakMap<Database, number>();
  let lastNumber = 0;

  const numberOf = (database: Database): number => {
    const number = numbers.get(database);
    if (number === undefined || !connections.has(number)) {
      throw new Error(`The database ${database.databaseName} is closed.`);
    }
    return number;
  };

  const linkTo = (connection: number, settings: string[]): ConnectionLink => {
    const remember = (sql: string) => {
      if (SETTING.test(sql)) settings.push(sql);
    };
    return {
      querySync(sql, params) {
        remember(sql);
        return asBytes(link().askSync({ kind: "query", connection, sql, params }));
      },
      runSync(sql, params) {
        remember(sql);
        return link().askSync({ kind: "run", connection, sql, params }) as RunResult;
      },
      execSync(sql) {
        for (const statement of sql.split(";")) remember(statement);
        link().askSync({ kind: "exec", connection, sql });
      },
      query: async (sql, params) =>
        asBytes(await link().ask({ kind: "query", connection, sql, params })),
      run: async (sql, params) =>
        (await link().ask({ kind: "run", connection, sql, params })) as RunResult,
      async exec(sql) {
        await link().ask({ kind: "exec", connection, sql });
      },
      async batch(statements) {
        await link().ask({ kind: "batch", connection, statements });
      },
      inTransactionSync: () => link().askSync({ kind: "in-transaction", connection }) === true,
      close() {
        connections.delete(connection);
        link().askSync({ kind: "close", connection });
      },
    };
  };

  return {
    openSync(databaseName, directory = DEFAULT_DATABASE_DIRECTORY) {
      const path = databasePath(databaseName, directory);
      lastNumber += 1;
      const connection = lastNumber;
      link().askSync({ kind: "open", connection, path });
      const settings: string[] = [];
      connections.set(connection, { path, settings });
      const database = createDatabase(databaseName, directory, linkTo(connection, settings));
      numbers.set(database, connection);
      return database;
    },
    async backup(source, { databaseName, directory }, onProgress) {
      const target = databasePath(databaseName, directory);
      // The worker has room for one copy. It is needed again, so the copy that stays is a second one.
      const path = temporaryPath(crypto.randomUUID());
      await link().ask({ kind: "backup", connection: numberOf(source), path }, onProgress);
      try {
        await files.copy(pathAddress(path), pathAddress(target));
      } finally {
        await files.remove(pathAddress(path));
      }
    },
    makeRoom: (bytes) => link().makeRoom(bytes),
    async restore(target, { databaseName, directory }) {
      const path = databasePath(databaseName, directory);
      await link().ask({ kind: "restore", connection: numberOf(target), path });
    },
    async reopen(ask) {
      for (const [connection, { path, settings }] of connections) {
        await ask({ kind: "open", connection, path });
        for (const sql of settings) await ask({ kind: "exec", connection, sql });
      }
    },
  };
}

function asBytes(value: unknown): Uint8Array {
  if (value instanceof Uint8Array) return value;
  throw new Error("The database gave no rows.");
}
