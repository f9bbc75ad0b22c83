import { replaceSelectionInBlocks } from "../../../model/text/rebuild";
import {
  type ReferenceTranslationLookup,
  withChosenTranslation,
} from "../../shared/frame/reference-translations";
import type { EditorBody } from "./body";
import type { EditorPreviews } from "./previews";
import type { EditorReferences } from "./references";

/** What the composer does to the reference whose card is being looked at. */
export function createPreviewedActions(owners: {
  readonly body: EditorBody;
  readonly previews: EditorPreviews;
  readonly references: EditorReferences;
  readonly translations: ReferenceTranslationLookup;
}) {
  const { body, previews, references, translations } = owners;

  function findMention() {
    const previewed = previews.getPreviewed();
    return body
      .getPlace()
      .flattened.references.find(
        ({ blockId, reference }) =>
          blockId === previewed?.blockId && reference === previewed.reference,
      );
  }

  return {
    handleEditPreviewedReference() {
      const mention = findMention();
      if (mention) references.beginEditing(mention);
    },

    /** With one of the spaces around it. */
    handleDeletePreviewedReference() {
      const mention = findMention();
      previews.lookAway();
      if (!mention) return;
      const { blocks, flattened } = body.getPlace();
      const { rawStart, rawEnd } = mention;
      const after = flattened.rawText[rawEnd] === " " ? 1 : 0;
      const before = !after && flattened.rawText[rawStart - 1] === " " ? 1 : 0;
      const selection = { start: rawStart - before, end: rawEnd + after };
      const rest = replaceSelectionInBlocks({ blocks, selection, insertedRawText: "" });
      const reason = "delete-previewed-reference";
      body.transact({ blocks: rest.blocks, selection: rest.rawSelection, reason });
    },

    handleClosePreviewedReference: previews.closePreviewed,

    handleSelectPreviewedReferenceTranslation(translation: string) {
      const previewed = previews.getPreviewed();
      if (!previewed) return;
      const { blockId, reference } = previewed;
      body.updateBlock(
        blockId,
        (block) => withChosenTranslation(block, reference, translation),
        "change-reference-translation",
      );
      translations.persistReferenceTranslation(blockId, reference, translation);
    },
  };
}
