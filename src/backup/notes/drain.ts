import { messageOf } from "../../core/failure-message";
import { fileSystem } from "../../platform/files/files";
import { createSlices } from "../../platform/system/slices";
import { importNotes } from "./importer";
import { createPackageDrafter } from "./model/draft";
import { type AppleNoteImportEnvelope, parsePendingAppleNoteImport } from "./model/envelopes";
import type { NotesImportFiling } from "./model/plan";
import { createEmptyReport, type NotesImportReport } from "./model/report-text";
import { listQueuedNotes, listStagedPackages, putFileAside } from "./queue";
import { readJsonFile, readStagedPackage } from "./staging";

export interface NotesImportProgress {
  readonly processed: number;
  readonly total: number;
  readonly title: string | null;
}

interface WaitingFile {
  readonly uri: string;
  readonly notes: readonly AppleNoteImportEnvelope[];
  readonly isPackage: boolean;
}

const NOTES_PER_TRANSACTION = 25;

/** Imports all that waits. Its caller sees to it that no other drain, copy or restore runs. */
export async function drainPendingAppleNoteImports(
  onProgress: (progress: NotesImportProgress) => void,
  filing: NotesImportFiling,
): Promise<NotesImportReport> {
  const report = createEmptyReport();
  const fail = (error: unknown) => {
    report.failed += 1;
    report.errors.push(messageOf(error, "The note could not be imported."));
  };
  const files = await readWaitingFiles(fail);
  report.processed = report.failed;
  const total = files.reduce((sum, { notes }) => sum + notes.length, report.processed);
  if (total === 0) return report;

  const slices = createSlices();
  onProgress({ processed: report.processed, total, title: null });
  await slices.next();
  for (const { uri, notes, isPackage } of files) {
    const failedBefore = report.failed;
    const draftOf = createPackageDrafter();
    for (let first = 0; first < notes.length; first += NOTES_PER_TRANSACTION) {
      const some = notes.slice(first, first + NOTES_PER_TRANSACTION);
      const incoming = some.map((note) => ({ draft: draftOf(note), folderName: note.folderName }));
      for (const outcome of await importNotes(incoming, filing)) {
        if (outcome.kind === "failed") fail(outcome.error);
        else {
          report[outcome.kind] += 1;
          report.referenceCount += outcome.written?.referenceCount ?? 0;
          if (outcome.createdFolder) report.createdFolderNames.push(outcome.createdFolder.name);
        }
      }
      report.processed += some.length;
      onProgress({ processed: report.processed, total, title: some.at(-1)?.title ?? null });
      if (slices.isOver()) await slices.next();
    }
    // A queued note that was read well and failed stays for the next drain.
    if (report.failed === failedBefore) await fileSystem.get().remove(uri);
    else if (isPackage) await putFileAside(uri);
  }
  const { errors, createdFolderNames, ...counts } = report;
  console.info("[apple-notes-import] drain complete", {
    ...counts,
    createdFolders: createdFolderNames.length,
    errors,
  });
  return report;
}

/** Packages first. What cannot be read is put aside. */
async function readWaitingFiles(onFailure: (error: unknown) => void): Promise<WaitingFile[]> {
  const packages = await listStagedPackages();
  const files: WaitingFile[] = [];
  for (const uri of [...packages, ...(await listQueuedNotes())]) {
    const isPackage = packages.includes(uri);
    try {
      const notes = isPackage
        ? await readStagedPackage(uri)
        : [parsePendingAppleNoteImport(await readJsonFile(uri))];
      files.push({ uri, notes, isPackage });
    } catch (error) {
      onFailure(error);
      await putFileAside(uri);
    }
  }
  return files;
}
