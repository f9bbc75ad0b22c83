import { messageOf } from "../../core/failure-message";
import {
  findArrivedShare,
  type IncomingShare,
  listIncomingShares,
} from "../../platform/offline/incoming-shares";
import { isOwnWindow } from "../../platform/system/own-window";
import { createLocalNote } from "../../storage/notes/note-writes";
import { buildSharedTextNoteDraft } from "./model/shared-text";

export type ShareOutcome =
  | { readonly kind: "nothing" }
  | { readonly kind: "saved"; readonly noteId: string }
  | { readonly kind: "failed"; readonly title: string; readonly message: string };

/** What a person has to see first: any site may have sent it. */
export interface ShareOffer {
  readonly text: string;
  readonly save: () => Promise<ShareOutcome>;
  readonly drop: () => Promise<void>;
}

const NOT_SAVED = "Could not save shared text";

let saving: Promise<ShareOutcome> | null = null;

/** Null when there is nothing to ask: the share sheet opens the app's own window, and no site can. */
export async function findShareOffer(id: string | null): Promise<ShareOffer | null> {
  const share = id === null ? null : await findArrivedShare(id);
  if (!share) return null;
  const offer = isOwnWindow() ? null : await offerShare(share);
  // Without text there is nothing to ask about: the same answer as in the app's own window.
  if (!offer) await share.accept();
  return offer;
}

/** One that an earlier run left without an answer. Nobody knows any more which window it came to. */
export async function findLeftShare(): Promise<ShareOffer | null> {
  for (const share of await listIncomingShares("all")) {
    const offer = await offerShare(share);
    if (offer) return offer;
    await share.remove();
  }
  return null;
}

async function offerShare(share: IncomingShare): Promise<ShareOffer | null> {
  const text = (await share.read()).map(({ value }) => value).join("\n\n");
  if (!text) return null;
  return {
    text,
    async save() {
      await share.accept();
      return saveIncomingShares();
    },
    drop: share.remove,
  };
}

/** Makes a note of each share that was accepted, and answers for the newest. It never rejects. */
export function saveIncomingShares(): Promise<ShareOutcome> {
  saving ??= saveAll().finally(() => {
    saving = null;
  });
  return saving;
}

async function saveAll(): Promise<ShareOutcome> {
  let outcome: ShareOutcome = { kind: "nothing" };
  try {
    for (const share of await listIncomingShares("accepted")) outcome = await save(share);
    return outcome;
  } catch (error) {
    const message = messageOf(error, "Selvandrine could not create the note.");
    return { kind: "failed", title: "Could not read shared text", message };
  }
}

async function save(share: IncomingShare): Promise<ShareOutcome> {
  const payloads = await share.read().catch(async (error: unknown) => {
    await share.remove();
    throw error;
  });
  const draft = buildSharedTextNoteDraft(payloads);
  if (!draft) {
    await share.remove();
    const message = "Nothing came. Selvandrine can currently receive shared text and links.";
    return { kind: "failed", title: NOT_SAVED, message };
  }
  try {
    const note = await createLocalNote(draft);
    await share.remove();
    return { kind: "saved", noteId: note.id };
  } catch (error) {
    // The share stays, and is tried again with the next.
    const message = messageOf(error, "Selvandrine could not create the note.");
    return { kind: "failed", title: NOT_SAVED, message };
  }
}
