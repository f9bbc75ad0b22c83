import { router } from "../platform/router/router";
import {
  type InlineResourceReference,
  resolveInlineResourceReference,
} from "../repositories/catalogue/inline-references";

/** For `onPressResourceReference`: opens the article or theme that a link stands for, if any does. */
export function openInlineResource(reference: InlineResourceReference): void {
  resolveInlineResourceReference(reference).then(
    (target) => target && router.push(target.href),
    (error: unknown) => console.warn("[rich-text-reference] could not follow a link", error),
  );
}
