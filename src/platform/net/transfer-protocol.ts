import type { DownloadProgress, DownloadRequest, DownloadResult } from "./download";

/** Of the browser's private folders, the one that new files are written in. */
export const TRANSFER_FOLDER = "selvandrine-transfers";

/** Comes with a port of its own for the replies. */
export type TransferRequest =
  | { readonly kind: "download"; readonly request: Omit<DownloadRequest, "onProgress"> }
  | { readonly kind: "write"; readonly path: string };

export type TransferReply =
  | { readonly kind: "progress"; readonly progress: DownloadProgress }
  /** Is answered on the same port with the bytes from there on, or with null to give up. */
  | { readonly kind: "piece-wanted"; readonly at: number }
  /** `file` is its name in the folder; null when the server refused. */
  | { readonly kind: "done"; readonly result: DownloadResult; readonly file: string | null }
  | { readonly kind: "failed"; readonly message: string; readonly isConnection: boolean };
