import { type ReactNode, type Ref, useLayoutEffect, useRef, useState } from "react";
import {
  BIBLE_BOOKS,
  type ChapterLocation,
  getChapterCount,
  isOldTestament,
} from "../../core/books";
import { router } from "../../platform/router/router";
import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { Pressable } from "../../platform/view/pressable";
import { ScrollView } from "../../platform/view/scroll-view";
import { Text } from "../../platform/view/text";
import type { ScrollHandle, ViewHandle } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { useRegisterPrimaryTabNavigation } from "../../shell/tabs/primary-tab-provider";
import { getBibleChapterHref } from "../../storage/links/app-links";
import { getCachedReadingHistory } from "../../storage/reading-history/reading-history";
import { useAppTheme } from "../../ui/theme/appearance";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { showInView } from "./show-in-view";

const CELL = 48;

const styles = createThemedStyles(({ colors, fonts }) => ({
  screen: { flex: 1, backgroundColor: colors.background },
  page: { width: "100%", maxWidth: 640, alignSelf: "center", padding: "24px 24px 40px" },
  testament: {
    fontFamily: fonts.displayStrong,
    fontSize: 30,
    lineHeight: 38,
    color: colors.text,
    marginTop: 16,
    marginBottom: 6,
  },
  book: {
    minHeight: CELL,
    justifyContent: "center",
    borderBottom: `${HAIRLINE_WIDTH}px solid ${colors.border}`,
  },
  bookName: { fontFamily: fonts.sans, fontSize: 17, lineHeight: 24, color: colors.textBody },
  bookOpen: { color: colors.accentDeep, fontWeight: 600 },
  chapters: {
    display: "grid",
    gridTemplateColumns: `repeat(auto-fill, minmax(${CELL}px, 1fr))`,
    gap: 6,
    paddingTop: 10,
    paddingBottom: 14,
  },
  chapter: {
    height: CELL,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 10,
    backgroundColor: colors.surfaceMuted,
  },
  chapterRead: { backgroundColor: colors.accentSurfaceMuted },
  chapterNumber: { fontFamily: fonts.sans, fontSize: 16, lineHeight: 22, color: colors.text },
}));

const TESTAMENTS = [
  { name: "Old Testament", books: BIBLE_BOOKS.filter(isOldTestament) },
  { name: "New Testament", books: BIBLE_BOOKS.filter((book) => !isOldTestament(book)) },
] as const;

/** Every book with its chapters. */
export function BibleLibraryScreen(): ReactNode {
  useAppTheme();
  useRegisterPrimaryTabNavigation("bible");
  const [reading] = useState(() => getCachedReadingHistory().current);
  const [openBook, setOpenBook] = useState<string | null>(reading?.book ?? null);
  const scroller = useRef<ScrollHandle>(null);
  const readingRow = useRef<ViewHandle>(null);
  useLayoutEffect(() => showInView(scroller.current, readingRow.current), []);
  return (
    <View style={styles.screen}>
      <ScrollView testID="library" role="main" style={{ flex: 1 }} scrollRef={scroller}>
        <View style={styles.page}>
          {TESTAMENTS.map(({ name, books }) => (
            <View key={name}>
              <Text heading={2} style={styles.testament}>
                {name}
              </Text>
              {books.map((book) => (
                <BookRow
                  key={book}
                  book={book}
                  isOpen={book === openBook}
                  reading={reading}
                  {...(book === reading?.book && { rowRef: readingRow })}
                  onToggle={() => setOpenBook(book === openBook ? null : book)}
                />
              ))}
            </View>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

interface BookRowProps {
  readonly book: string;
  readonly isOpen: boolean;
  readonly reading: ChapterLocation | null;
  readonly rowRef?: Ref<ViewHandle>;
  readonly onToggle: () => void;
}

function BookRow({ book, isOpen, reading, rowRef, onToggle }: BookRowProps): ReactNode {
  return (
    <View {...(rowRef && { viewRef: rowRef })}>
      <Pressable expanded={isOpen} style={styles.book} onPress={onToggle}>
        <Text style={[styles.bookName, isOpen && styles.bookOpen]}>{book}</Text>
      </Pressable>
      {isOpen && (
        <View style={styles.chapters}>
          {Array.from({ length: getChapterCount(book) }, (_, index) => index + 1).map((chapter) => (
            <Pressable
              key={chapter}
              accessibilityLabel={`${book} ${chapter}`}
              style={[
                styles.chapter,
                reading?.book === book && reading.chapter === chapter && styles.chapterRead,
              ]}
              onPress={() => router.dismissTo(getBibleChapterHref(book, chapter))}
            >
              <Text style={styles.chapterNumber}>{chapter}</Text>
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}
