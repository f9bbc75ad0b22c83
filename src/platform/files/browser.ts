import type { FileCall } from "../sqlite/protocol";
import type { WorkerLink } from "../sqlite/worker-link";
import type { FileSystem } from "./types";

/** The worker holds the files; this only passes the calls on. */
export function createBrowserFileSystem(link: () => WorkerLink): FileSystem {
  const call =
    <Name extends FileCall>(name: Name) =>
    (...values: Parameters<FileSystem[Name]>) =>
      link().ask({ kind: "file", call: name, values }) as ReturnType<FileSystem[Name]>;
  return {
    info: call("info"),
    list: call("list"),
    makeDirectory: call("makeDirectory"),
    readText: call("readText"),
    writeText: call("writeText"),
    readBytes: call("readBytes"),
    writeBytes: call("writeBytes"),
    copy: call("copy"),
    move: call("move"),
    remove: call("remove"),
    databaseSizeSync: (uri) => {
      const size = link().askSync({ kind: "size", uri });
      return typeof size === "number" ? size : null;
    },
  };
}
