import type { DownloadProgress, DownloadRequest, DownloadResult } from "./download";

/** Of the browser's private folders, the one that downloads are received in. */
export const TRANSFER_FOLDER = "selvandrine-transfers";

/** Comes with a port of its own for the replies. */
export type TransferRequest = Omit<DownloadRequest, "onProgress">;

export type TransferReply =
  | { readonly kind: "progress"; readonly progress: DownloadProgress }
  /** `file` is its name in the folder; null when the server refused. */
  | { readonly kind: "done"; readonly result: DownloadResult; readonly file: string | null }
  | { readonly kind: "failed"; readonly message: string };
