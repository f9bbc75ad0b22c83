import { router } from "../platform/router/router";
import {
  type InlineResourceReference,
  type ResolvedInlineResourceReference,
  resolveInlineResourceReference,
} from "../repositories/catalogue/inline-references";

/** For `onPressResourceReference`: opens the article or theme that a link stands for, if any does. */
export function openInlineResource(reference: InlineResourceReference): void {
  followInlineResource(reference, ({ href }) => router.push(href));
}

/** For a screen that shows some of the articles itself. A link names none by the library's own id. */
export function followInlineResource(
  reference: InlineResourceReference,
  open: (target: ResolvedInlineResourceReference) => void,
): void {
  resolveInlineResourceReference(reference).then(
    (target) => target && open(target),
    (error: unknown) => console.warn("[rich-text-reference] could not follow a link", error),
  );
}
