import { type ReactNode, useCallback } from "react";
import type { ThemeEntry } from "../contracts/theme";
import { messageOf } from "../core/failure-message";
import type { TextLinks } from "../longform/use-text-links";
import { readThemeBundle } from "../repositories/themes/theme-bundle";
import { ThemeBody } from "../themes/body";
import { DetailLoadingState, DetailMessageState } from "../ui/common/detail-states";
import { useRead } from "../ui/common/use-read";

interface ThemeDrillInProps {
  readonly themeEntry: ThemeEntry;
  readonly onOpenTheme: (theme: ThemeEntry) => void;
  readonly text: TextLinks;
}

const LIMITS = { relatedLimit: 8, passageLimit: 10 };

export function ChapterOverviewThemeDrillInContent(props: ThemeDrillInProps): ReactNode {
  const { themeEntry, text, onOpenTheme } = props;
  const { id } = themeEntry;
  const bundle = useRead(useCallback(() => readThemeBundle(id, LIMITS), [id]));
  if (bundle.kind === "loading") return <DetailLoadingState />;
  if (bundle.kind === "failed") {
    const body = messageOf(bundle.error, "Something went wrong loading this theme.");
    return <DetailMessageState title="Could not open this theme." body={body} />;
  }
  if (!bundle.value) {
    return (
      <DetailMessageState
        title="Theme unavailable."
        body="This theme could not be loaded from the installed content pack."
      />
    );
  }
  return (
    <ThemeBody
      bundle={bundle.value}
      links={text.links}
      onOpenTheme={onOpenTheme}
      onOpenPassageReference={(reference) => text.openPassage({ reference })}
    />
  );
}
