import { createStore } from "zustand/vanilla";
import { readLibraryBackupFile, shareLibraryBackup } from "../../../backup/copies/backup-file";
import {
  restoreLibraryBackup,
  restoreLocalRecoveryCheckpoint,
} from "../../../backup/copies/restore";
import type { LibraryBackupArchive } from "../../../backup/model/archive-format";
import type { LibraryCounts } from "../../../backup/model/archive-tables";
import type { RecoveryCheckpoint } from "../../../backup/model/retention";
import { messageOf } from "../../../core/failure-message";
import { formatCount, joinMetaLine } from "../../../core/text";
import { showAlert } from "../../../platform/system/alerts";
import { reloadPageAt } from "../../../platform/system/page";
import { phoneActions } from "../../../platform/system/phone-actions";

/** The app is covered while it restores or recovers, and from "replaced" until it starts anew. */
export type BackupActivity = "idle" | "backup" | "open" | "restore" | "recover" | "replaced";

/** Outlives the rows, since the work does. */
export const backupActivity$ = createStore<BackupActivity>(() => "idle");

const FAILURES = {
  backup: ["Could not back up Selvandrine", "Selvandrine could not create the backup file."],
  open: ["Could not open backup", "Selvandrine could not read the selected file."],
  restore: ["Could not restore backup", "Your current library was not changed."],
  recover: ["Could not recover library", "The current library was not changed."],
} as const;

const CANCEL = { text: "Cancel", style: "cancel" } as const;
const UNSAVED =
  "\n\nThe newest words of an open note could not be saved, and are not in this file.";

export function explainCloudRecovery(): void {
  if (!isIdle()) return;
  showAlert({
    title: "iCloud Recovery unavailable",
    message:
      "Automatic iCloud recovery is not available on this device. You can still save a backup file.",
  });
}

export function backUpLibrary(): Promise<void> {
  return runAction("backup", async () => {
    const backup = await shareLibraryBackup();
    if (!backup) return;
    const { counts, createdAt } = backup.archive;
    const warning = backup.lacksNewestWords ? UNSAVED : "";
    const message = `${formatCounts(counts)}\n${formatBackupDate(createdAt)}${warning}`;
    showAlert({ title: "Backup prepared", message });
  });
}

/** Call it within the press. */
export function pickBackupToRestore(): Promise<void> {
  return runAction("open", async () => {
    // No filter: systems know no type for the file's ending, and would grey it out.
    const file = await phoneActions.get().pickFile([]);
    if (file) askToRestore(await readLibraryBackupFile(file.uri), file.size);
  });
}

export function askToRecover(copy: RecoveryCheckpoint): void {
  if (!isIdle()) return;
  const date = formatBackupDate(copy.createdAt);
  const recover = async () => {
    await restoreLocalRecoveryCheckpoint(copy);
    announceNewLibrary("Library recovered", `Recovered the copy from ${date}.`);
  };
  const onPress = () => void runAction("recover", recover);
  showAlert({
    title: "Recover this copy?",
    message: `${date}\n\nSelvandrine will save the current library before recovering this copy.`,
    buttons: [CANCEL, { text: "Recover library", style: "destructive", onPress }],
  });
}

export function formatBackupDate(time: string | number): string {
  return new Date(time).toLocaleString(undefined, {
    day: "numeric",
    month: "short",
    year: "numeric",
    hour: "2-digit",
    minute: "2-digit",
  });
}

function askToRestore(archive: LibraryBackupArchive, fileBytes: number): void {
  const counts = formatCounts(archive.counts);
  const restore = async () => {
    await restoreLibraryBackup(archive, fileBytes);
    announceNewLibrary("Library restored", counts);
  };
  const onPress = () => void runAction("restore", restore);
  showAlert({
    title: "Restore this library?",
    message: `${formatBackupDate(archive.createdAt)}\n${counts}\n\nSelvandrine will save your current library first.`,
    buttons: [CANCEL, { text: "Restore library", style: "destructive", onPress }],
  });
}

function announceNewLibrary(title: string, message: string): void {
  backupActivity$.setState("replaced");
  const onPress = () => reloadPageAt("/settings?section=data");
  showAlert({ title, message, buttons: [{ text: "OK", onPress }] });
}

async function runAction(action: keyof typeof FAILURES, work: () => Promise<void>): Promise<void> {
  if (!isIdle()) return;
  backupActivity$.setState(action);
  try {
    await work();
  } catch (error) {
    const [title, fallback] = FAILURES[action];
    showAlert({ title, message: messageOf(error, fallback) });
  }
  if (backupActivity$.getState() === action) backupActivity$.setState("idle");
}

function isIdle(): boolean {
  return backupActivity$.getState() === "idle";
}

function formatCounts({ notes, annotations, folders }: LibraryCounts): string {
  return joinMetaLine([
    formatCount(notes, "note"),
    formatCount(annotations, "annotation"),
    formatCount(folders, "folder"),
  ]);
}
