import type { WorkerLink } from "../sqlite/worker-link";
import type { DownloadResult, DownloadService } from "./download";
import { createHttpClient } from "./fetch-client";

export const browserHttpClient = createHttpClient((url, init) => fetch(url, init));

/** Received by the worker, straight into the file. */
export function createBrowserDownloads(link: () => WorkerLink): DownloadService {
  return async ({ onProgress, ...request }) => {
    // A relative address would mean another place inside the worker.
    const url = new URL(request.url, location.href).href;
    const result = await link().ask(
      { kind: "download", request: { ...request, url } },
      (progress) => {
        if ("receivedBytes" in progress) onProgress?.(progress);
      },
    );
    return result as DownloadResult;
  };
}
