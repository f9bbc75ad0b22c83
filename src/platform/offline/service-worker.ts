// Keeps the whole app, its fonts included, on the device. The library itself lives in the databases
// and other addresses go to the network untouched. A new release waits until every window of the old
// one is closed or the app starts itself anew, so a running app never misses a file.

import type { SHARE_CACHE } from "./incoming-shares";

interface WaitableEvent extends Event {
  waitUntil(work: Promise<unknown>): void;
}
interface RequestEvent extends Event {
  readonly request: Request;
  respondWith(response: Promise<Response>): void;
}
interface WorkerScope {
  readonly location: Location;
  readonly clients: { claim(): Promise<void> };
  skipWaiting(): Promise<void>;
  addEventListener(type: "install" | "activate", listener: (event: WaitableEvent) => void): void;
  addEventListener(type: "message", listener: (event: MessageEvent) => void): void;
  addEventListener(type: "fetch", listener: (event: RequestEvent) => void): void;
}

const scope = self as unknown as WorkerScope;

// Filled in by the build: every file of the release and a digest over them.
const RELEASE: { readonly version: string; readonly files: readonly string[] } =
  __OFFLINE_RELEASE__ as never;
/** The files of the relief sets, which the app puts into a cache of their own (`tile-cache.ts`). */
const RELIEF = /^\/terrain\/[^/]+\//;
const CACHE_PREFIX = "app-";
const cacheName = CACHE_PREFIX + RELEASE.version;
const files = new Set(RELEASE.files);
// Said again, since this script can import no value.
const SHARES: typeof SHARE_CACHE = "incoming-shares";
const SHARE_ROUTE = "/handle-share";

scope.addEventListener("install", (event) => event.waitUntil(storeRelease()));
scope.addEventListener("activate", (event) => event.waitUntil(replaceOldRelease()));
scope.addEventListener("message", (event) => {
  if (event.data === "stop-waiting") void scope.skipWaiting();
});
scope.addEventListener("fetch", (event) => {
  const { request } = event;
  const { origin, pathname } = new URL(request.url);
  if (origin !== scope.location.origin) return;
  if (request.method === "POST" && pathname === SHARE_ROUTE) event.respondWith(keepShare(request));
  if (request.method !== "GET") return;
  if (request.mode === "navigate") event.respondWith(answer(pageOf(pathname), request));
  else if (files.has(pathname)) event.respondWith(answer(pathname, request));
  else if (RELIEF.test(pathname)) event.respondWith(answerRelief(pathname, request));
});

/** A plain page such as "/sources" comes before the app. */
function pageOf(path: string): string {
  const page = path.endsWith(".html") ? path : `${path}.html`;
  return files.has(page) ? page : "/index.html";
}

/** The route makes the note: a worker cannot reach the library. */
async function keepShare(request: Request): Promise<Response> {
  const { origin } = scope.location;
  // The system's share sheet has no referrer. A form on another site has, unless it hides it.
  const fromSite = /^https?:/.test(request.referrer) && new URL(request.referrer).origin !== origin;
  if (!fromSite) {
    const cache = await caches.open(SHARES);
    await cache.put(`${SHARE_ROUTE}/${crypto.randomUUID()}`, new Response(await request.text()));
  }
  return Response.redirect(origin + SHARE_ROUTE, 303);
}

async function storeRelease(): Promise<void> {
  const cache = await caches.open(cacheName);
  await Promise.all(
    RELEASE.files.map(async (path) => {
      // Files under /assets/ carry a digest in their names: an earlier release's copy is as good.
      const known = path.startsWith("/assets/") ? await caches.match(path) : undefined;
      const response = known ?? (await fetch(path, { cache: "no-cache" }));
      if (!response.ok) throw new Error(`${path} answered ${response.status}`);
      await cache.put(path, response);
    }),
  );
}

async function replaceOldRelease(): Promise<void> {
  const names = await caches.keys();
  const old = names.filter((name) => name.startsWith(CACHE_PREFIX) && name !== cacheName);
  await Promise.all(old.map((name) => caches.delete(name)));
  await scope.clients.claim();
}

async function answer(path: string, request: Request): Promise<Response> {
  const cache = await caches.open(cacheName);
  const stored = await cache.match(path);
  return isolated(stored ?? (await fetch(request)));
}

async function answerRelief(path: string, request: Request): Promise<Response> {
  return (await caches.match(path, { cacheName: "terrain", ignoreVary: true })) ?? fetch(request);
}

/** Shared memory needs these headers; a host that cannot send them is helped out here. */
function isolated(response: Response): Response {
  if (response.type === "opaqueredirect") return response;
  // Hosts may send "/index.html" on to "/", and browsers open no page from an answer that was sent on.
  if (response.headers.get("Cross-Origin-Embedder-Policy") && !response.redirected) return response;
  const headers = new Headers(response.headers);
  headers.set("Cross-Origin-Opener-Policy", "same-origin");
  headers.set("Cross-Origin-Embedder-Policy", "require-corp");
  headers.set("Cross-Origin-Resource-Policy", "same-origin");
  return new Response(response.body, {
    status: response.status,
    statusText: response.statusText,
    headers,
  });
}

declare const __OFFLINE_RELEASE__: unknown;
