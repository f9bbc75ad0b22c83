import { type ReactNode, useEffect, useState } from "react";
import { afterDelay } from "../../platform/system/schedule";
import { MessagePage } from "./message-page";

/** As long as the page of the start waits with the same words. */
const SLOW_MS = 20_000;

/** Stands in for a screen whose code is on the way: on a first visit it comes by the network. */
export function SlowPage(): ReactNode {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => afterDelay(SLOW_MS, () => setIsSlow(true)), []);
  return (
    isSlow && (
      <MessagePage title="The connection is slow" sentence="Selvandrine is still loading." />
    )
  );
}
