export interface SharedPayload {
  readonly type: "text" | "url";
  readonly value: string;
}

export interface IncomingShare {
  read(): Promise<SharedPayload[]>;
  /** Until then it outlives a reload and a kill. */
  remove(): Promise<void>;
}

/** Where the service worker leaves the form that another app has sent. */
export const SHARE_CACHE = "incoming-shares";

/** The oldest first. */
export async function listIncomingShares(): Promise<IncomingShare[]> {
  const cache = await caches.open(SHARE_CACHE);
  return (await cache.keys()).map((key) => ({
    read: async () => payloadsOfForm(new URLSearchParams(await (await cache.match(key))?.text())),
    remove: async () => void (await cache.delete(key)),
  }));
}

/** Apps put a link into either field, and give a title that only repeats the page's. */
export function payloadsOfForm(form: URLSearchParams): SharedPayload[] {
  const field = (name: string) => form.get(name)?.trim() ?? "";
  const values = [...new Set([field("text"), field("url")])].filter(Boolean);
  return (values.length > 0 ? values : [field("title")]).map((value) => ({
    type: /^https?:\/\/\S+$/i.test(value) || (value && value === field("url")) ? "url" : "text",
    value,
  }));
}
