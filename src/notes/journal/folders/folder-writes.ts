import type { NoteFolder, SmartFolder } from "../../../contracts/folder";
import { showAlert } from "../../../platform/system/alerts";
import {
  createNoteFolder,
  deleteNoteFolder,
  moveNoteFolder,
  renameNoteFolder,
} from "../../../storage/folders/folders";
import { deleteSmartFolder } from "../../../storage/folders/smart-folders";
import { alertFailure } from "../../../ui/common/alert-failure";
import type { FolderDraft } from "./folder-editor";

export async function saveFolder(editing: NoteFolder | null, draft: FolderDraft): Promise<void> {
  if (!editing) return void (await createNoteFolder(draft));
  await renameNoteFolder(editing.id, draft.name);
  if (draft.parentId !== editing.parentId) await moveNoteFolder(editing.id, draft.parentId);
}

export function askToDeleteFolder({ id, name }: NoteFolder): void {
  askToDelete(name, "What is in it will be unfiled, not deleted.", () => {
    deleteNoteFolder(id).catch(alertFailure("Could not delete folder"));
  });
}

export function askToDeleteSmartFolder({ id, name }: SmartFolder): void {
  askToDelete(name, "This removes the smart folder only. Nothing it collected is deleted.", () => {
    deleteSmartFolder(id).catch(alertFailure("Could not delete smart folder"));
  });
}

function askToDelete(name: string, message: string, onPress: () => void): void {
  showAlert({
    title: `Delete “${name}”?`,
    message,
    buttons: [
      { text: "Cancel", style: "cancel" },
      { text: "Delete", style: "destructive", onPress },
    ],
  });
}
