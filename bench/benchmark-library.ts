import { openBuiltLibrary } from "../src/repositories/testing/built-library";

let library: Promise<void> | null = null;

/** Works on the real packs, without the line that every read logs. */
export async function withLibrary<T>(work: () => T | Promise<T>): Promise<T> {
  const { log } = console;
  console.log = () => {};
  try {
    library ??= openBuiltLibrary();
    await library;
    return await work();
  } finally {
    console.log = log;
  }
}
