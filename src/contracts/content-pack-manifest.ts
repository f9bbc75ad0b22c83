import * as z from "zod/mini";
import { SelvandrineDataSourceSchema } from "./data-source";
import {
  absoluteUrl,
  count,
  list,
  mapOf,
  nonEmptyText,
  optional,
  positiveWhole,
  record,
} from "./fields";
import { type Infer, lazySchema, once } from "./schema";

export const tableRowCounts = once(() => mapOf(count(), nonEmptyText()));

export const ContentPackLicensingSchema = lazySchema(() =>
  record({
    /** The page that lists the sources and their licences. */
    licensePageUrl: absoluteUrl(),
    sourceIds: list(nonEmptyText()),
    shareAlikeSourceIds: list(nonEmptyText()),
  }),
);
export type ContentPackLicensing = Infer<typeof ContentPackLicensingSchema>;

export const RemoteContentPackFileSchema = lazySchema(() =>
  record({
    filename: nonEmptyText(),
    sizeBytes: count(),
    sha256: nonEmptyText(),
    downloadUrl: absoluteUrl(),
  }),
);
export type RemoteContentPackFile = Infer<typeof RemoteContentPackFileSchema>;

export const RemoteContentPackLatestSchema = lazySchema(() =>
  record({
    id: nonEmptyText(),
    kind: nonEmptyText(),
    /** Equals the `pack_version` inside the pack, as `schemaVersion` equals its `schema_version`. */
    version: nonEmptyText(),
    schemaVersion: positiveWhole(),
    compression: z.enum(["gzip", "none"]),
    downloadUrl: absoluteUrl(),
    sha256: nonEmptyText(),
    sizeBytes: count(),
    compressedSizeBytes: count(),
    rawContentVersion: optional(nonEmptyText()),
    referenceContentVersion: optional(nonEmptyText()),
    refreshRunId: optional(nonEmptyText()),
    runtimeBundledPackId: optional(nonEmptyText()),
    tables: optional(list(nonEmptyText())),
    tableRowCounts: optional(tableRowCounts()),
    sources: optional(list(SelvandrineDataSourceSchema.type)),
    licensing: optional(ContentPackLicensingSchema.type),
    files: record({
      db: RemoteContentPackFileSchema.type,
      gzip: optional(z.nullable(RemoteContentPackFileSchema.type)),
    }),
  }),
);
export type RemoteContentPackLatest = Infer<typeof RemoteContentPackLatestSchema>;

/** The content server's description of the newest pack of one kind. */
export const RemoteContentPackManifestSchema = lazySchema(() =>
  record({ latest: RemoteContentPackLatestSchema.type }),
);
export type RemoteContentPackManifest = Infer<typeof RemoteContentPackManifestSchema>;
