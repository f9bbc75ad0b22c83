/** A hidden folder beside the others, made when the first thing is archived. */
export const ARCHIVE_FOLDER_ID = "folder_archive";
export const ARCHIVE_FOLDER_NAME = "Archive";

export function isArchivedItem(item: { readonly folderId: string | null }): boolean {
  return item.folderId === ARCHIVE_FOLDER_ID;
}
