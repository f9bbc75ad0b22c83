import { asyncKeyValueStore } from "../../platform/kv/kv";

export type CaptureMode = "annotation" | "note";

const KEY = "selvandrine.capture-composer-mode.v1";

export async function getLastCaptureComposerMode(): Promise<CaptureMode> {
  return (await asyncKeyValueStore.get().getItem(KEY)) === "note" ? "note" : "annotation";
}

export async function setLastCaptureComposerMode(mode: CaptureMode): Promise<void> {
  await asyncKeyValueStore.get().setItem(KEY, mode);
}
