import type { WorkerLink } from "../sqlite/worker-link";
import type { DownloadRequest, DownloadService } from "./download";
import { createHttpClient } from "./fetch-client";
import type { TransferReply, TransferRequest } from "./transfer-protocol";

export const browserHttpClient = createHttpClient((url, init) => fetch(url, init));

interface BrowserDownloads {
  readonly download: DownloadService;
  /** For a window that hands its files over; what was received stays for the next attempt. */
  stop(): void;
}

/** Received by a worker of its own, then taken in by the one that holds the app's files. */
export function createBrowserDownloads(link: () => WorkerLink): BrowserDownloads {
  let worker: Worker | null = null;
  let isStopped = false;
  const startWorker = () => {
    const started = new Worker(new URL("./transfer-worker.ts", import.meta.url), {
      type: "module",
    });
    started.addEventListener("error", () => {
      if (worker === started) worker = null;
    });
    return started;
  };
  return {
    async download({ onProgress, ...request }) {
      if (isStopped) throw new Error("Downloads go on in another window.");
      worker ??= startWorker();
      // A relative address would mean another place inside the worker.
      const url = new URL(request.url, location.href).href;
      const { result, file } = await transfer(worker, { ...request, url }, onProgress);
      if (file !== null) await link().ask({ kind: "take-in", file });
      return result;
    },
    stop() {
      isStopped = true;
      worker?.terminate();
      worker = null;
    },
  };
}

function transfer(
  worker: Worker,
  request: TransferRequest,
  onProgress: DownloadRequest["onProgress"],
): Promise<Extract<TransferReply, { kind: "done" }>> {
  const { port1, port2 } = new MessageChannel();
  return new Promise((resolve, reject) => {
    port1.onmessage = ({ data }: MessageEvent<TransferReply>) => {
      if (data.kind === "progress") return onProgress?.(data.progress);
      port1.close();
      if (data.kind === "done") resolve(data);
      else reject(new Error(data.message));
    };
    worker.addEventListener("error", () => reject(new Error("The download did not start.")), {
      once: true,
    });
    worker.postMessage(request, [port2]);
  });
}
