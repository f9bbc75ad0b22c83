import { addressPath } from "../files/address";
import { openPoolDisk } from "../files/pool-disk";
import { openPrivateFolder } from "../files/private-folder";
import { createPoolStore } from "../files/store";
import { isUnfinished, removeLeftovers, removeOldDownloads } from "../files/unfinished";
import type { DownloadProgress } from "./download";
import { createDownloadService } from "./download-service";
import { TRANSFER_FOLDER, type TransferReply, type TransferRequest } from "./transfer-protocol";

// Receives large files. A thread stands still while the device takes in what was written, for seconds
// when it is busy, so this is not the thread that holds the databases.

const FREE_FILES = 4;
/** The study pack and the map pack can come at the same time. */
const UNFINISHED_DOWNLOADS = 2;

let home: ReturnType<typeof prepare> | null = null;

addEventListener("message", ({ data, ports: [port] }: MessageEvent<TransferRequest>) => {
  if (port) void transfer(data, (reply) => port.postMessage(reply));
});

async function prepare() {
  const disk = await openPoolDisk(await openPrivateFolder(TRANSFER_FOLDER), FREE_FILES);
  removeLeftovers(disk);
  removeOldDownloads(disk, UNFINISHED_DOWNLOADS);
  // Whole, but the app was closed before it was taken over.
  for (const path of disk.paths()) if (!isUnfinished(path)) disk.remove(path);
  const download = createDownloadService(createPoolStore(disk), (url, init) => fetch(url, init));
  return { disk, download };
}

async function transfer(
  request: TransferRequest,
  reply: (message: TransferReply) => void,
): Promise<void> {
  try {
    home ??= prepare().catch((error: unknown) => {
      // The next download tries again.
      home = null;
      throw error;
    });
    const { disk, download } = await home;
    const onProgress = (progress: DownloadProgress) => reply({ kind: "progress", progress });
    const result = await download({ ...request, onProgress });
    const path = addressPath(request.targetUri);
    reply({ kind: "done", result, file: disk.has(path) ? disk.giveAway(path) : null });
  } catch (error) {
    reply({ kind: "failed", message: error instanceof Error ? error.message : String(error) });
  }
}
