import { randomUuid } from "../../platform/system/random-id";

/** The kind only says at the call what the id is for. */
export function createLocalId(_kind: string): string {
  return randomUuid();
}
