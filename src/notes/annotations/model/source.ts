import type { AnnotationSourceContext } from "../../../contracts/annotation";
import { filledFields } from "../../../core/fields";
import {
  getDictionaryEntryById,
  getPreferredDictionaryEntryForEntity,
} from "../../../repositories/contexts/dictionary-entries";
import { getScripturePassage } from "../../../repositories/scripture/scripture-passages";
import { getLexiconEntryById } from "../../../repositories/words/lexicon-contexts";
import {
  getDictionarySubjectHref,
  getEntityHref,
  getResourceHref,
  getThemeHref,
} from "../../../storage/links/study-links";
import type { DetailItem } from "../../../study/model/route";

/** Null for a source without a screen of its own. */
export function getAnnotationSourceHref(context: AnnotationSourceContext): string | null {
  const { kind, itemId, subjectId, sectionId } = context;
  if (subjectId) return getDictionarySubjectHref(subjectId);
  if (!itemId) return null;
  if (kind === "resource") return getResourceHref(itemId, sectionId);
  if (kind === "theme") return getThemeHref(itemId, sectionId);
  return kind === "entity" ? getEntityHref(itemId) : null;
}

/** What the study sheet can show of the source. */
export async function resolveAnnotationSourceContextItem(
  context: AnnotationSourceContext,
): Promise<DetailItem | null> {
  const { itemId, entityId, articleId } = context;
  switch (context.kind) {
    case "lexicon":
      return itemId ? getLexiconEntryById(itemId) : null;
    case "dictionary": {
      const entry = itemId ? await getDictionaryEntryById(itemId) : null;
      if (entry || !entityId) return entry;
      return getPreferredDictionaryEntryForEntity({ entityId, ...filledFields({ articleId }) });
    }
    case "crossRef": {
      const passage = await getScripturePassage(context.reference ?? context.title);
      return passage && { ref: passage.reference, text: passage.text };
    }
    default:
      return null;
  }
}
