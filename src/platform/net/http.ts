import { createServiceSlot } from "../service";

export interface HttpRequest {
  readonly method?: "GET" | "POST" | "HEAD";
  readonly headers?: Readonly<Record<string, string>>;
  readonly body?: string;
  /** Milliseconds until the request is given up; none when absent. */
  readonly timeout?: number;
  /** Asks past every cache on the way. */
  readonly fresh?: boolean;
  readonly signal?: AbortSignal;
}

interface HttpResponse {
  readonly ok: boolean;
  readonly status: number;
  /** The server's words for the status; empty when the protocol carries none. */
  readonly statusText: string;
  header(name: string): string | null;
  text(): Promise<string>;
  json(): Promise<unknown>;
}

/** Rejects only when no reply came; a reply of any status resolves. */
export type HttpClient = (url: string, request?: HttpRequest) => Promise<HttpResponse>;

export const httpClient = createServiceSlot<HttpClient>("network");

export function httpRequest(url: string, request?: HttpRequest): Promise<HttpResponse> {
  return httpClient.get()(url, request);
}
