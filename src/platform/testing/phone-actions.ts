import type { PhoneActions, PickedFile, SharedFile } from "../system/phone-actions";

export interface TestPhoneActions extends PhoneActions {
  clipboard: string;
  /** What the next picker gives. */
  nextPick: PickedFile | null;
  readonly sharedTexts: string[];
  readonly sharedFiles: SharedFile[];
  readonly openedAddresses: string[];
}

/** Keeps what the app asked for. */
export function createTestPhoneActions(): TestPhoneActions {
  const actions: TestPhoneActions = {
    clipboard: "",
    nextPick: null,
    sharedTexts: [],
    sharedFiles: [],
    openedAddresses: [],
    async writeClipboard(text) {
      actions.clipboard = text;
    },
    readClipboard: async () => actions.clipboard,
    shareText: async (message) => void actions.sharedTexts.push(message),
    canShareFiles: () => true,
    shareFile: async (file) => void actions.sharedFiles.push(file),
    pickFile: async () => actions.nextPick,
    openAddress: async (address) => void actions.openedAddresses.push(address),
    keepData: async () => true,
  };
  return actions;
}
