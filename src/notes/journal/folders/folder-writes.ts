import type { NoteFolder, SmartFolder } from "../../../contracts/folder";
import {
  createNoteFolder,
  deleteNoteFolder,
  moveNoteFolder,
  renameNoteFolder,
} from "../../../storage/folders/folders";
import { deleteSmartFolder } from "../../../storage/folders/smart-folders";
import { alertFailure } from "../../../ui/common/alert-failure";
import { confirmDelete } from "../model/commands";
import type { FolderDraft } from "./folder-editor";

export async function saveFolder(editing: NoteFolder | null, draft: FolderDraft): Promise<void> {
  if (!editing) return void (await createNoteFolder(draft));
  await renameNoteFolder(editing.id, draft.name);
  if (draft.parentId !== editing.parentId) await moveNoteFolder(editing.id, draft.parentId);
}

export function askToDeleteFolder({ id, name }: NoteFolder): void {
  confirmDelete(`Delete “${name}”?`, "What is in it will be unfiled, not deleted.", () =>
    deleteNoteFolder(id).catch(alertFailure("Could not delete folder")),
  );
}

export function askToDeleteSmartFolder({ id, name }: SmartFolder): void {
  const message = "This removes the smart folder only. Nothing it collected is deleted.";
  confirmDelete(`Delete “${name}”?`, message, () =>
    deleteSmartFolder(id).catch(alertFailure("Could not delete smart folder")),
  );
}
