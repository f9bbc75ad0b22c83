import { createHash } from "node:crypto";
import type { RemoteContentPackManifest } from "../src/contracts/content-pack-manifest";
import type { CorePackConfiguration } from "../src/platform/config";
import type { PackFile, TableReport } from "./packs";
import { describeSources } from "./sources";

/** What the app is built with, so that it knows its library without a request. */
export function describeCorePack(pack: PackFile): CorePackConfiguration {
  const sha256 = digestOf(pack.bytes);
  return {
    url: `/assets/selvandrine-core-${sha256.slice(0, 12)}.db.gz`,
    packVersion: pack.packVersion,
    schemaVersion: pack.schemaVersion,
    sha256,
    sizeBytes: pack.bytes.length,
  };
}

/**
 * What the content server answers for the study pack. The file's address is relative to the
 * manifest's own, so that any host can serve both.
 */
export function describeStudyPack(
  pack: PackFile,
  tables: readonly TableReport[],
): RemoteContentPackManifest {
  const sha256 = digestOf(pack.bytes);
  const filename = `selvandrine-study-${sha256.slice(0, 12)}.db`;
  const file = { sha256, sizeBytes: pack.bytes.length, downloadUrl: `../../assets/${filename}` };
  const own = tables.filter((table) => table.pack === "study");
  return {
    latest: {
      id: "selvandrine-study",
      kind: "study",
      version: pack.packVersion,
      schemaVersion: pack.schemaVersion,
      compression: "none",
      ...file,
      compressedSizeBytes: file.sizeBytes,
      refreshRunId: pack.refreshRunId,
      tables: own.map(({ table }) => table),
      tableRowCounts: Object.fromEntries(own.map(({ table, rows }) => [table, rows])),
      sources: [...describeSources(own.flatMap(({ sourceIds }) => sourceIds))],
      files: { db: { filename, ...file }, gzip: null },
    },
  };
}

function digestOf(bytes: Uint8Array): string {
  return createHash("sha256").update(bytes).digest("hex");
}
