/** With the key "folder", this value matches items that are in no folder. */
export const NOTE_CONDITION_NO_FOLDER_VALUE = "None";
