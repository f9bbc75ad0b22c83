import { addressPath } from "../files/address";
import { readPiece, writeFile } from "../files/file-system";
import type { FileStore, StoredFile } from "../files/store";
import { downloadPaths } from "../files/unfinished";
import type { DownloadRequest, DownloadResult, DownloadService } from "./download";
import type { Fetch } from "./fetch-client";

/** Kept beside an unfinished file: what the next attempt may trust, and of which file it is a part. */
interface PartNote {
  readonly url: string;
  /** The server's mark of this very content, for `If-Range`. */
  readonly validator: string;
  readonly flushedBytes: number;
}

const FLUSH_EVERY_BYTES = 4 * 1024 * 1024;
const PROGRESS_EVERY_MILLISECONDS = 100;

export function createDownloadService(store: FileStore, fetch: Fetch): DownloadService {
  const running = new Set<string>();
  return async (request) => {
    const path = addressPath(request.targetUri);
    if (running.has(path)) throw new Error("This file is being downloaded already.");
    running.add(path);
    try {
      return await download(store, fetch, path, request);
    } finally {
      running.delete(path);
    }
  };
}

async function download(
  store: FileStore,
  fetch: Fetch,
  path: string,
  request: DownloadRequest,
): Promise<DownloadResult> {
  const { part: partPath, note: notePath } = downloadPaths(path);
  const note = request.fresh ? null : await readNote(store, notePath, request.url);
  const part = await store.open(partPath, true);
  if (!part) throw new Error("The file for the download could not be made.");

  let sizeBytes = 0;
  let status: number;
  const start = note && part.size() >= note.flushedBytes ? note.flushedBytes : 0;
  try {
    const response = await fetch(request.url, {
      ...(request.fresh ? { cache: "reload" } : {}),
      ...(note && start > 0
        ? { headers: { Range: `bytes=${start}-`, "If-Range": note.validator } }
        : {}),
    });
    status = response.status;
    if (response.ok) {
      const continues = status === 206 && startOfRange(response) === start;
      if (status === 206 && !continues) {
        throw new Error("The server sent another part of the file.");
      }
      sizeBytes = await receive(store, part, notePath, request, response, continues ? start : 0);
    }
  } finally {
    part.close();
  }
  // The server's file is now shorter than what we hold of it.
  if (status === 416 && start > 0) {
    await store.remove(notePath);
    return download(store, fetch, path, request);
  }
  // What an earlier attempt received stays for the next.
  if (status < 200 || status > 299) return { status, sizeBytes };
  try {
    const unpacked = request.compressed ? await unpack(store, partPath, path, request) : null;
    if (unpacked === null) await store.rename(partPath, path);
    return { status, sizeBytes: unpacked ?? sizeBytes };
  } finally {
    // Also when it could not be unpacked: going on from there would bring the same bytes.
    await store.remove(notePath);
    await store.remove(partPath);
  }
}

async function receive(
  store: FileStore,
  part: StoredFile,
  notePath: string,
  request: DownloadRequest,
  response: Response,
  start: number,
): Promise<number> {
  const isStoredAsSent = !response.headers.get("content-encoding");
  const length = response.headers.get("content-length");
  const totalBytes = isStoredAsSent && length !== null ? start + Number(length) : null;
  const validator = isStoredAsSent ? validatorOf(response) : null;
  let receivedBytes = start;
  let flushedBytes = start;
  let lastReport = Number.NEGATIVE_INFINITY;

  // Before the first byte: what an earlier attempt noted no longer describes this content.
  if (start === 0) await store.remove(notePath);
  part.truncate(start);
  const reader = response.body?.getReader();
  const read = () => reader?.read().catch(raiseBrokenDownload);
  for (let chunk = await read(); chunk && !chunk.done; chunk = await read()) {
    part.write(chunk.value, receivedBytes);
    receivedBytes += chunk.value.length;
    if (receivedBytes - flushedBytes >= FLUSH_EVERY_BYTES) {
      part.flush();
      flushedBytes = receivedBytes;
      if (validator) {
        await writeNote(store, notePath, { url: request.url, validator, flushedBytes });
      }
    }
    if (performance.now() - lastReport >= PROGRESS_EVERY_MILLISECONDS) {
      lastReport = performance.now();
      request.onProgress?.({ receivedBytes, totalBytes });
    }
  }
  if (totalBytes !== null && receivedBytes !== totalBytes) {
    throw new Error(`The download ended early: ${receivedBytes} of ${totalBytes} bytes.`);
  }
  part.flush();
  request.onProgress?.({ receivedBytes, totalBytes });
  return receivedBytes;
}

/** What breaks off or cannot be unpacked names only itself. */
function raiseBrokenDownload(error: unknown): never {
  const reason = error instanceof Error ? error.message : String(error);
  throw new Error(`The download broke off: ${reason}`);
}

const GZIP_BEGINNING = 0x1f;

/**
 * Returns the unpacked size, or null when the file is not packed: some hosts unpack it on the way,
 * whatever their headers say, and only its bytes tell.
 */
async function unpack(
  store: FileStore,
  packedPath: string,
  path: string,
  { onProgress }: DownloadRequest,
): Promise<number | null> {
  const packed = await store.open(packedPath, false);
  if (!packed) return null;
  try {
    if (readPiece(packed, 0)[0] !== GZIP_BEGINNING) return null;
    let position = 0;
    const whole = { receivedBytes: packed.size(), totalBytes: packed.size() };
    const source = new ReadableStream<BufferSource>({
      pull(controller) {
        const piece = readPiece(packed, position);
        position += piece.length;
        if (piece.length === 0) return controller.close();
        controller.enqueue(piece);
        // A sign of life for those who give up on a download that has stalled.
        onProgress?.(whole);
      },
    });
    const reader = source.pipeThrough(new DecompressionStream("gzip")).getReader();
    return await writeFile(store, path, async () => {
      const { value } = await reader.read().catch(raiseBrokenDownload);
      return value ?? new Uint8Array();
    });
  } finally {
    packed.close();
  }
}

/** Only a strong mark promises the same bytes. */
function validatorOf({ headers }: Response): string | null {
  const tag = headers.get("etag");
  return tag?.startsWith('"') ? tag : headers.get("last-modified");
}

function startOfRange({ headers }: Response): number | null {
  const match = /^bytes (\d+)-/.exec(headers.get("content-range") ?? "");
  return match ? Number(match[1]) : null;
}

async function readNote(store: FileStore, path: string, url: string): Promise<PartNote | null> {
  const file = await store.open(path, false);
  if (!file) return null;
  try {
    const bytes = new Uint8Array(file.size());
    file.read(bytes, 0);
    const note: PartNote = JSON.parse(new TextDecoder().decode(bytes));
    return note.url === url ? note : null;
  } catch {
    // Half a note, after a power cut: the download begins anew.
    return null;
  } finally {
    file.close();
  }
}

async function writeNote(store: FileStore, path: string, note: PartNote): Promise<void> {
  const file = await store.open(path, true);
  if (!file) return;
  const bytes = new TextEncoder().encode(JSON.stringify(note));
  file.truncate(0);
  file.write(bytes, 0);
  file.flush();
  file.close();
}
