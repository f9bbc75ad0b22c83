import { formatCount, joinMetaLine } from "../../core/text";
import { ARCHIVE_FOLDER_ID } from "../../storage/folders/archive";
import type { ArchiveLibrary, ArchiveRow } from "./archive-tables";

/** What a person finds in a library: neither what they deleted nor the hidden archive folder. */
export interface LibraryContents {
  readonly notes: number;
  readonly annotations: number;
  readonly folders: number;
}

export function countContents(library: ArchiveLibrary): LibraryContents {
  const countLiving = (rows: readonly ArchiveRow[]) =>
    rows.filter(({ id, deleted_at }) => deleted_at === null && id !== ARCHIVE_FOLDER_ID).length;
  return {
    notes: countLiving(library.notes),
    annotations: countLiving(library.annotations),
    folders: countLiving(library.folders),
  };
}

export function formatContents({ notes, annotations, folders }: LibraryContents): string {
  return joinMetaLine([
    formatCount(notes, "note"),
    formatCount(annotations, "annotation"),
    formatCount(folders, "folder"),
  ]);
}
