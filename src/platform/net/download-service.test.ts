import { gzipSync } from "node:zlib";
import { expect, test } from "vitest";
import { removeOldDownloads } from "../files/unfinished";
import { installTestPlatform } from "../testing/install";
import { downloadService } from "./download";
import type { Fetch } from "./fetch-client";
import { httpRequest } from "./http";

const PACK = new Uint8Array(10_000_000).map((_, index) => index % 251);
const target = "file:///databases/study.db";
const request = { url: "https://packs.test/study.db", targetUri: target };

interface Server {
  tag: string;
  /** The connection breaks after so many bytes. */
  breakAfter: number;
  readonly ranges: (string | null)[];
}

function serve(server: Server, content: Uint8Array = PACK): Fetch {
  return async (_url, init) => {
    const headers = new Headers(init.headers);
    const range = headers.get("range");
    server.ranges.push(range);
    const continues = range !== null && headers.get("if-range") === server.tag;
    const start = continues ? Number(/\d+/.exec(range)?.[0]) : 0;
    const end = Math.min(content.length, start + server.breakAfter);
    let position = start;
    const body = new ReadableStream<Uint8Array>({
      pull(controller) {
        if (position === content.length) return controller.close();
        if (position === end) return controller.error(new TypeError("network error"));
        const next = Math.min(end, position + 500_000);
        controller.enqueue(content.slice(position, next));
        position = next;
      },
    });
    return new Response(body, {
      status: continues ? 206 : 200,
      headers: {
        etag: server.tag,
        "content-length": String(content.length - start),
        ...(continues ? { "content-range": `bytes ${start}-${content.length - 1}/*` } : {}),
      },
    });
  };
}

test("goes on where a broken attempt ended, even after a power cut", async () => {
  const server: Server = { tag: '"1"', breakAfter: 6_000_000, ranges: [] };
  const phone = await installTestPlatform({ fetch: serve(server) });
  await expect(downloadService.get()(request)).rejects.toThrow("network error");
  expect(phone.files.databaseSizeSync(target)).toBeNull();

  const { disk, files } = await phone.restart({ powerCut: true });
  const seen: number[] = [];
  const result = await downloadService.get()({
    ...request,
    onProgress: ({ receivedBytes, totalBytes }) => {
      expect(totalBytes).toBe(PACK.length);
      seen.push(receivedBytes);
    },
  });
  expect(result).toEqual({ status: 206, sizeBytes: PACK.length });
  expect(server.ranges).toEqual([null, "bytes=4500000-"]);
  expect(seen.at(-1)).toBe(PACK.length);
  expect(Buffer.compare(await files.readBytes(target), PACK)).toBe(0);
  expect(disk.paths()).toEqual(["/databases/study.db"]);
});

test("begins anew when the server's file has changed", async () => {
  const server: Server = { tag: '"1"', breakAfter: 6_000_000, ranges: [] };
  const { files } = await installTestPlatform({ fetch: serve(server) });
  await expect(downloadService.get()(request)).rejects.toThrow();
  Object.assign(server, { tag: '"2"', breakAfter: PACK.length });
  expect(await downloadService.get()(request)).toEqual({ status: 200, sizeBytes: PACK.length });
  expect(Buffer.compare(await files.readBytes(target), PACK)).toBe(0);
});

test("unpacks what travels as gzip, also when the host has done so, and never keeps half of it", async () => {
  const packed = gzipSync(PACK);
  const bodies = [packed.subarray(0, packed.length / 2), packed, PACK, packed];
  const { files, disk } = await installTestPlatform({
    fetch: async () =>
      new Response(bodies.shift(), { headers: { etag: '"1"', "content-encoding": "gzip" } }),
  });
  const compressed = { ...request, compressed: true };
  await expect(downloadService.get()(compressed)).rejects.toThrow("The download broke off");
  while (bodies.length > 0) {
    const sentBytes = bodies[0]?.length;
    const seen: number[] = [];
    const result = await downloadService.get()({
      ...compressed,
      onProgress: ({ receivedBytes }) => seen.push(receivedBytes),
    });
    expect(seen.at(-1)).toBe(sentBytes);
    expect(result).toEqual({ status: 200, sizeBytes: PACK.length });
    expect(Buffer.compare(await files.readBytes(target), PACK)).toBe(0);
  }
  expect(disk.paths()).toEqual(["/databases/study.db"]);
});

test("a packed file goes on where it broke off, and is unpacked once it is whole", async () => {
  const server: Server = { tag: '"1"', breakAfter: 6_000_000, ranges: [] };
  const phone = await installTestPlatform({ fetch: serve(server, gzipSync(PACK, { level: 0 })) });
  const compressed = { ...request, compressed: true };
  await expect(downloadService.get()(compressed)).rejects.toThrow("network error");

  const { disk, files } = await phone.restart({ powerCut: true });
  expect(await downloadService.get()(compressed)).toEqual({ status: 206, sizeBytes: PACK.length });
  expect(server.ranges).toEqual([null, "bytes=4500000-"]);
  expect(Buffer.compare(await files.readBytes(target), PACK)).toBe(0);
  expect(disk.paths()).toEqual(["/databases/study.db"]);
});

test("of many broken downloads the phone keeps the latest", async () => {
  const server: Server = { tag: '"1"', breakAfter: 6_000_000, ranges: [] };
  const { disk } = await installTestPlatform({ fetch: serve(server) });
  for (const name of ["1", "2", "3"]) {
    const targetUri = `file:///databases/${name}`;
    await expect(downloadService.get()({ ...request, targetUri })).rejects.toThrow();
  }
  removeOldDownloads(disk, 2);
  const names = disk.paths().map((path) => path.replace(/~.*/, ""));
  expect([...new Set(names)]).toEqual(["/databases/2", "/databases/3"]);
});

test("a refusal leaves the earlier file alone", async () => {
  const { files } = await installTestPlatform({
    fetch: async () => new Response("gone", { status: 404 }),
  });
  await files.writeText(target, "earlier");
  expect(await downloadService.get()(request)).toEqual({ status: 404, sizeBytes: 0 });
  expect(await files.readText(target)).toBe("earlier");
});

test("a request gives up after its time and passes on an abort", async () => {
  await installTestPlatform({
    fetch: (_url, { signal }) =>
      new Promise((_, reject) => {
        signal?.addEventListener("abort", () => reject(signal.reason));
      }),
  });
  await expect(httpRequest("https://a.test", { timeout: 20 })).rejects.toThrow("within 0.02 s");
  const controller = new AbortController();
  const answer = httpRequest("https://a.test", { signal: controller.signal });
  controller.abort(new Error("left the screen"));
  await expect(answer).rejects.toThrow("left the screen");
});
