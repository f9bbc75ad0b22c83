import { openBuiltLibrary } from "../src/repositories/testing/built-library";

let library: Promise<void> | null = null;

/** Works on the real packs, without what the app says of them and of a missing network. */
export async function withLibrary<T>(work: () => T | Promise<T>): Promise<T> {
  const { log, warn } = console;
  console.log = console.warn = () => {};
  try {
    library ??= openBuiltLibrary();
    await library;
    return await work();
  } finally {
    Object.assign(console, { log, warn });
  }
}
