import type { FileSystem } from "../files/types";
import type { CopyProgress, SqlParams, SqlStatement } from "./types";

/** The first message. */
export interface WorkerSetup {
  readonly memory: SharedArrayBuffer;
  /** Name of a lock that the worker holds as long as it lives. */
  readonly lifeLock: string;
}

/** The file operations that the worker does by name. */
export type FileCall = Exclude<keyof FileSystem, "databaseSizeSync">;

export type WorkerTask =
  | { readonly kind: "open"; readonly connection: number; readonly path: string }
  | { readonly kind: "close"; readonly connection: number }
  | {
      readonly kind: "query" | "run";
      readonly connection: number;
      readonly sql: string;
      readonly params: SqlParams;
    }
  | { readonly kind: "exec"; readonly connection: number; readonly sql: string }
  | { readonly kind: "in-transaction"; readonly connection: number }
  | {
      readonly kind: "batch";
      readonly connection: number;
      readonly statements: readonly SqlStatement[];
    }
  | { readonly kind: "backup" | "restore"; readonly connection: number; readonly path: string }
  | { readonly kind: "size"; readonly uri: string }
  | { readonly kind: "file"; readonly call: FileCall; readonly values: readonly unknown[] }
  /** A file that the worker for downloads has received. */
  | { readonly kind: "take-in"; readonly file: string }
  /** Finishes what is under way, closes every database and gives the files back. */
  | { readonly kind: "shut-down" };

export interface WorkerRequest {
  readonly id: number;
  /** The page stands still until the answer is in the shared memory. */
  readonly waiting: boolean;
  readonly task: WorkerTask;
}

export type WorkerReply =
  | { readonly kind: "ready" }
  | { readonly kind: "failed-to-start"; readonly errorName: string; readonly message: string }
  /** SQLite itself broke down; nothing more will come of this worker. */
  | { readonly kind: "died"; readonly message: string }
  | { readonly kind: "progress"; readonly id: number; readonly progress: CopyProgress }
  | { readonly kind: "answer"; readonly id: number; readonly value: unknown }
  | { readonly kind: "error"; readonly id: number; readonly message: string };
