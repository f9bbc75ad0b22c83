import { expect, it, vi } from "vitest";
import { asyncKeyValueStore } from "../../platform/kv/kv";
import { installTestPlatform } from "../../platform/testing/install";
import { getPinnedNoteId } from "../../shell/workspace/model/pinned-note";
import { listAllNotes } from "../../storage/notes/note-reads";
import { runReaderNotePinTransaction } from "./pin-action";

it("pins with the text, and tells of a failure whether the text was written", async () => {
  await installTestPlatform();
  await runReaderNotePinTransaction("create-and-pin", "new", "\nGrace\nand truth");
  const noteId = (await getPinnedNoteId()) ?? "";
  expect(await runReaderNotePinTransaction("save-and-pin", "gone", "Lost")).toEqual({
    status: "failed",
    message: "That note could not be found.",
    wrote: false,
  });
  vi.spyOn(asyncKeyValueStore.get(), "setItem").mockRejectedValue(new Error("Full"));
  expect(await runReaderNotePinTransaction("save-and-dock", noteId, "More")).toMatchObject({
    status: "failed",
    wrote: true,
  });
  expect(await listAllNotes()).toMatchObject([
    { id: noteId, title: "Grace", blocks: [{ content: "Grace and truth" }, { content: "More" }] },
  ]);
});
