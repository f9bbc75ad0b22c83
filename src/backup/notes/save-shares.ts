import { messageOf } from "../../core/failure-message";
import { type IncomingShare, listIncomingShares } from "../../platform/offline/incoming-shares";
import { createLocalNote } from "../../storage/notes/note-writes";
import { buildSharedTextNoteDraft } from "./model/shared-text";

type ShareOutcome =
  | { readonly kind: "nothing" }
  | { readonly kind: "saved"; readonly noteId: string }
  | { readonly kind: "failed"; readonly title: string; readonly message: string };

const NOT_SAVED = "Could not save shared text";

let saving: Promise<ShareOutcome> | null = null;

/** Makes a note of each share that waits, and answers for the newest. It never rejects. */
export function saveIncomingShares(): Promise<ShareOutcome> {
  saving ??= saveAll().finally(() => {
    saving = null;
  });
  return saving;
}

async function saveAll(): Promise<ShareOutcome> {
  let outcome: ShareOutcome = { kind: "nothing" };
  try {
    for (const share of await listIncomingShares()) outcome = await save(share);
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
    const message = "Selvandrine can currently receive shared text and links.";
    return { kind: "failed", title: NOT_SAVED, message };
  }
  try {
    const note = await createLocalNote(draft);
    if (!note) throw new Error("The shared note could not be created.");
    await share.remove();
    return { kind: "saved", noteId: note.id };
  } catch (error) {
    // The share stays, and is tried again with the next.
    const message = messageOf(error, "Selvandrine could not create the note.");
    return { kind: "failed", title: NOT_SAVED, message };
  }
}
