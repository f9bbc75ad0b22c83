import { buildScriptureAnchorExportText } from "../../core/references/anchor-text";
import type { ReadingAnchor } from "../../core/references/reading-anchor";
import { phoneActions } from "../../platform/system/phone-actions";

type Passage = Pick<ReadingAnchor, "reference" | "excerpt">;

/** Rejects when the clipboard refuses. The message is the confirmation to show. */
export async function copyScriptureAnchorToClipboard(
  anchor: Passage,
): Promise<{ readonly text: string; readonly message: string }> {
  const text = buildScriptureAnchorExportText(anchor);
  await phoneActions.get().writeClipboard(text);
  return { text, message: `Copied ${anchor.reference}` };
}
