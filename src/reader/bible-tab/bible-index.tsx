import { type ReactNode, useEffect, useState } from "react";
import type { ChapterLocation } from "../../core/books";
import { FIRST_READING } from "../../core/state/reading-workspace";
import { Redirect } from "../../platform/router/redirect";
import { View } from "../../platform/view/view";
import { getBibleChapterHref } from "../../storage/links/app-links";
import { getReadingHistory } from "../../storage/reading-history/reading-history";
import { useAppTheme } from "../../ui/theme/appearance";

/** Leads on to the chapter that was read last. */
export function BibleIndexRoute(): ReactNode {
  const { background } = useAppTheme().colors;
  const [target, setTarget] = useState<ChapterLocation | null>(null);
  useEffect(() => {
    let isGone = false;
    void getReadingHistory().then(({ current }) => {
      if (!isGone) setTarget(current ?? FIRST_READING);
    });
    return () => {
      isGone = true;
    };
  }, []);
  return (
    <View style={{ flex: 1, backgroundColor: background }}>
      {target && <Redirect href={getBibleChapterHref(target.book, target.chapter)} />}
    </View>
  );
}
