import { type ReactNode, useCallback, useLayoutEffect, useRef } from "react";
import { type ChapterLocation, formatChapterRef } from "../../core/books";
import {
  firstParam,
  useLocalSearchParams,
  useRouter,
  useScreenFocusEffect,
} from "../../platform/router/hooks";
import { ScrollView } from "../../platform/view/scroll-view";
import { Text } from "../../platform/view/text";
import type { ScrollHandle, ViewHandle } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { useRegisterPrimaryTabNavigation } from "../../shell/tabs/primary-tab-provider";
import { updateReadingHistory } from "../../storage/reading-history/reading-history";
import { useRootDockDeclaration } from "../../ui/dock/use-dock-declaration";
import { useAppearance } from "../../ui/theme/appearance";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { ChapterBar } from "./chapter-bar";
import { ChapterFoot } from "./chapter-foot";
import { type ChapterPlace, readChapterPlace } from "./chapter-place";
import { ChapterText } from "./chapter-text";
import { ClosedLibrary } from "./closed-library";
import { MissingChapter } from "./missing-chapter";
import { showInView } from "./show-in-view";
import { useChapter } from "./use-chapter";

const styles = createThemedStyles(({ colors, fonts }) => ({
  screen: { flex: 1, backgroundColor: colors.background },
  scroll: { flex: 1 },
  page: {
    width: "100%",
    maxWidth: 640,
    alignSelf: "center",
    padding: "20px 24px 120px",
  },
  title: { textAlign: "center", color: colors.text, marginBottom: 12 },
  book: {
    fontFamily: fonts.sans,
    fontSize: 13,
    lineHeight: 20,
    fontWeight: 600,
    letterSpacing: 3,
    textTransform: "uppercase",
    color: colors.textMuted,
  },
  number: { fontFamily: fonts.display, fontSize: 76, lineHeight: 80, fontWeight: 500 },
}));

/** One chapter as a plain page. */
export function BibleChapterScreen(): ReactNode {
  const params = useLocalSearchParams();
  const { setParams } = useRouter();
  useRegisterPrimaryTabNavigation("bible");
  useRootDockDeclaration("/bible");
  useAppearance();
  const place = readChapterPlace((name) => firstParam(params, name));
  if (!place) return <MissingChapter reason="The Bible has no such chapter." />;

  const open = ({ book, chapter }: ChapterLocation) =>
    setParams({ book, chapter, verse: null, verses: null });
  return (
    <View style={styles.screen}>
      <ChapterBar {...place} onOpen={open} />
      {/* A new page for each chapter, so that it begins at its top. */}
      <ChapterPage key={formatChapterRef(place)} place={place} onOpen={open} />
    </View>
  );
}

interface ChapterPageProps {
  readonly place: ChapterPlace;
  readonly onOpen: (target: ChapterLocation) => void;
}

function ChapterPage({ place, onOpen }: ChapterPageProps): ReactNode {
  const { book, chapter, verses } = place;
  const content = useChapter(book, chapter);
  const scroller = useRef<ScrollHandle>(null);
  const marked = useRef<ViewHandle>(null);
  const isReady = content.kind === "ready";
  const firstVerse = verses?.first ?? null;

  useLayoutEffect(() => {
    if (isReady && firstVerse !== null) showInView(scroller.current, marked.current);
  }, [isReady, firstVerse]);

  useScreenFocusEffect(
    useCallback(() => {
      if (isReady) void updateReadingHistory(book, chapter);
    }, [isReady, book, chapter]),
  );

  if (content.kind === "preparing") return null;
  if (content.kind === "library-closed") return <ClosedLibrary reason={content.reason} />;
  if (content.kind !== "ready") return <MissingChapter reason={content.reason} />;
  return (
    <ScrollView testID="chapter" role="main" scrollRef={scroller} style={styles.scroll}>
      <View style={styles.page}>
        <Text heading={1} style={styles.title}>
          <Text style={styles.book}>{book}</Text>
          {"\n"}
          <Text style={styles.number}>{chapter}</Text>
        </Text>
        <ChapterText blocks={content.blocks} marked={verses} markedRef={marked} />
        <ChapterFoot book={book} chapter={chapter} onOpen={onOpen} />
      </View>
    </ScrollView>
  );
}
