import type { BrowserContext, BrowserContextOptions, Page } from "playwright-core";

/** What a person does in one sitting, in a browser that has never seen the app. */
export interface Journey {
  readonly name: string;
  run(context: JourneyContext): Promise<void>;
}

export interface JourneyContext {
  readonly baseUrl: string;
  /** A fresh browser of a phone's size, with touch; closed when the journey ends. */
  newContext(options?: BrowserContextOptions): Promise<BrowserContext>;
  /** One page in a fresh browser. */
  newPage(options?: BrowserContextOptions): Promise<Page>;
  /** A browser that keeps its files in a folder, so that it can be killed and opened again. */
  launchPersistent(folder: string): Promise<BrowserContext>;
}

export function expect(condition: unknown, sentence: string): asserts condition {
  if (!condition) throw new Error(sentence);
}
