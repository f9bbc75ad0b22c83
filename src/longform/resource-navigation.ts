import {
  type InlineResourceReference,
  type ResolvedInlineResourceReference,
  resolveInlineResourceReference,
} from "../repositories/catalogue/inline-references";

/** Finds the article or theme that a link stands for, if any does: it names none by the library's id. */
export function followInlineResource(
  reference: InlineResourceReference,
  open: (target: ResolvedInlineResourceReference) => void,
): void {
  resolveInlineResourceReference(reference).then(
    (target) => target && open(target),
    (error: unknown) => console.warn("[rich-text-reference] could not follow a link", error),
  );
}
