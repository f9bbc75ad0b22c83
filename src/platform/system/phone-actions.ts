import { createServiceSlot } from "../service";

export interface PickedFile {
  readonly name: string;
  readonly size: number;
  readonly mimeType: string;
  /** A copy in the cache folder, for `platform/files`. */
  readonly uri: string;
}

export interface SharedFile {
  readonly uri: string;
  readonly mimeType: string;
  readonly dialogTitle?: string;
}

/** What the phone does for a person outside the app's own screens. */
export interface PhoneActions {
  writeClipboard(text: string): Promise<void>;
  readClipboard(): Promise<string>;
  /** Resolves when the sheet is closed, whatever was chosen. */
  shareText(message: string, title?: string): Promise<void>;
  canShareFiles(): boolean;
  /** Where the system has no sheet for files, the file is saved among the downloads. */
  shareFile(file: SharedFile): Promise<void>;
  /** Null when the person turned back. */
  pickFile(mimeTypes: readonly string[]): Promise<PickedFile | null>;
  /** Only through `openLink`, which refuses what may do harm. */
  openAddress(address: string): Promise<void>;
  /** Asks that the browser never clears the app's data by itself; a refusal is no error. */
  keepData(): Promise<boolean>;
}

export const phoneActions = createServiceSlot<PhoneActions>("phone");
