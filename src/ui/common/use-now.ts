import { useCallback, useState } from "react";
import { useScreenFocusEffect } from "../../platform/router/hooks";
import { onAppStateChange } from "../../platform/system/life-cycle";

const MINUTE_MS = 60_000;

/** The present to the minute, for ages and day headings on a screen that stays open for days. */
export function useNow(): number {
  const [now, setNow] = useState(readMinute);
  useScreenFocusEffect(
    useCallback(() => {
      const tick = () => setNow(readMinute());
      tick();
      const timer = setInterval(tick, MINUTE_MS);
      // A sleeping phone runs no timer.
      const stopListening = onAppStateChange(tick);
      return () => {
        clearInterval(timer);
        stopListening();
      };
    }, []),
  );
  return now;
}

function readMinute(): number {
  return Math.floor(Date.now() / MINUTE_MS) * MINUTE_MS;
}
