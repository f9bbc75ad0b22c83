import { messageOf } from "../../core/failure-message";
import { router } from "../../platform/router/router";
import { showAlert } from "../../platform/system/alerts";
import { flushOpenNotes } from "../../storage/notes/open-notes";
import { createLocalRecoveryCheckpoint } from "../copies/checkpoints";
import { runOneAtATime } from "../one-at-a-time";
import { drainPendingAppleNoteImports, type NotesImportProgress } from "./drain";
import { DEFAULT_NOTES_IMPORT_FILING, type NotesImportFiling } from "./model/plan";
import {
  buildAppleNotesImportMessage,
  buildNotesImportTitle,
  countChangedNotes,
  type NotesImportReport,
} from "./model/report-text";

/**
 * Imports what waits and says how it went. With a filing the person has asked for it in the preview:
 * then a recovery copy comes first, and a failure is theirs to know.
 */
export async function runNotesImport(
  filing: NotesImportFiling | null,
  onProgress: (progress: NotesImportProgress) => void,
): Promise<void> {
  try {
    const report = await runOneAtATime(async () => {
      await flushOpenNotes();
      if (filing) await createLocalRecoveryCheckpoint("pre-import");
      return drainPendingAppleNoteImports(onProgress, filing ?? DEFAULT_NOTES_IMPORT_FILING);
    });
    if (report.processed > 0) showReport(report);
  } catch (error) {
    console.warn("[apple-notes-import] Could not drain pending imports:", error);
    const message = messageOf(error, "Selvandrine could not import the notes.");
    if (filing) showAlert({ title: "Could not import notes", message });
  }
}

function showReport(report: NotesImportReport): void {
  const toJournal = [
    { text: "Done", style: "cancel" },
    { text: "View Journal", onPress: () => router.navigate("/notes") },
  ] as const;
  showAlert({
    title: buildNotesImportTitle(report),
    message: buildAppleNotesImportMessage(report),
    buttons: countChangedNotes(report) > 0 ? toJournal : [],
  });
}
