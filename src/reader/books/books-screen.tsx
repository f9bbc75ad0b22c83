import type { ReactNode } from "react";
import { MotionView } from "../../platform/motion/motion-view";
import { firstParam, useLocalSearchParams } from "../../platform/router/hooks";
import { router } from "../../platform/router/router";
import { ScrollView } from "../../platform/view/scroll-view";
import { shadowStyle } from "../../platform/view/shadow";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { useRegisterPrimaryTabNavigation } from "../../shell/tabs/primary-tab-provider";
import { getBibleChapterHref } from "../../storage/links/app-links";
import { TAB_TITLE } from "../../ui/common/tab-title";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { BookCard } from "./book-card";
import { TESTAMENT_SECTIONS } from "./model/shelves";
import { BookSearchField, NoBooksCard, SHELF_MOTION } from "./search-parts";
import { useShelves } from "./use-shelves";

/** Every book by its full name, each unfolding into its chapters. */
export function BibleLibraryScreen(): ReactNode {
  useRegisterPrimaryTabNavigation("bible");
  const params = useLocalSearchParams();
  const chapter = Number.parseInt(firstParam(params, "chapter") ?? "", 10) || null;
  const { query, setQuery, shelves, toggleBook, submit } = useShelves(
    TESTAMENT_SECTIONS,
    firstParam(params, "book"),
    chapter,
  );
  return (
    <ScrollView
      role="main"
      fadesTop
      testID="library"
      showsScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.screen}
      contentContainerStyle={styles.page}
    >
      <View style={styles.hero}>
        <Text style={[styles.capitals, styles.kicker]}>Library</Text>
        <Text heading={1} style={styles.title}>
          Books & chapters
        </Text>
        <Text style={styles.remark}>All 66 books are already available offline.</Text>
      </View>
      <View style={styles.search}>
        <BookSearchField
          query={query}
          placeholder="Type Gen 1 or James"
          onChangeQuery={setQuery}
          onSubmit={() =>
            submit((book, chapter) => router.push(getBibleChapterHref(book, chapter)))
          }
        />
        <Text style={styles.hint}>Filter by book, or type a book and chapter together.</Text>
      </View>
      {shelves.length === 0 && (
        <NoBooksCard advice="Try a book name, an abbreviation, or a chapter like Gen 1." />
      )}
      {shelves.map(({ title, books }) => (
        <MotionView key={title} layoutMotion={SHELF_MOTION} style={styles.section}>
          <Text heading={2} style={styles.capitals}>
            {title}
          </Text>
          {books.map((entry) => (
            <BookCard key={entry.book} entry={entry} onToggle={toggleBook} />
          ))}
        </MotionView>
      ))}
    </ScrollView>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => {
  const quiet = { fontFamily: fonts.sans, color: colors.textMuted };
  return {
    screen: { flex: 1 },
    page: { alignSelf: "center", gap: 24, width: "100%", maxWidth: 720, padding: "16px 20px 40px" },
    hero: { gap: 6 },
    capitals: {
      ...quiet,
      fontSize: 11,
      fontWeight: 700,
      letterSpacing: 1.3,
      textTransform: "uppercase",
    },
    kicker: { color: colors.accentInk },
    title: TAB_TITLE,
    remark: { ...quiet, fontSize: 14, lineHeight: 20 },
    search: {
      gap: 10,
      padding: "6px 16px 14px",
      borderRadius: 20,
      border: `1px solid ${colors.border}`,
      backgroundColor: colors.surfaceFloatingSolid,
      ...shadowStyle({ color: colors.shadow, opacity: 0.06, blur: 16, y: 6 }),
    },
    hint: { ...quiet, fontSize: 12.5, lineHeight: 17 },
    section: { gap: 12 },
  };
});
