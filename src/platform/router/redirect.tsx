import { useEffect } from "react";
import { formatHref, type Href } from "./address";
import { router } from "./router";

/** Sends the person on; the screen that drew it is no stop on the way back. */
export function Redirect({ href }: { readonly href: Href }): null {
  const address = formatHref(href);
  useEffect(() => router.replace(address), [address]);
  return null;
}
