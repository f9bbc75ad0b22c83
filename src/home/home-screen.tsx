import { ArrowRight } from "lucide-react";
import { type ReactNode, useCallback, useState } from "react";
import { formatChapterRef } from "../core/books";
import { FIRST_READING } from "../core/state/reading-workspace";
import { useScreenFocusEffect } from "../platform/router/hooks";
import { router } from "../platform/router/router";
import { Icon } from "../platform/view/icon";
import { Pressable } from "../platform/view/pressable";
import { Text } from "../platform/view/text";
import { View } from "../platform/view/view";
import { MobileScreenShell } from "../shell/screen/screen-shell";
import { getBibleChapterHref } from "../storage/links/app-links";
import {
  getCachedReadingHistory,
  getReadingHistory,
} from "../storage/reading-history/reading-history";
import { useAppTheme } from "../ui/theme/appearance";
import { createThemedStyles } from "../ui/theme/live-styles";

const styles = createThemedStyles(({ colors, fonts }) => ({
  page: {
    width: "100%",
    maxWidth: 560,
    flexGrow: 1,
    alignSelf: "center",
    justifyContent: "center",
    gap: 12,
  },
  title: {
    fontFamily: fonts.displayStrong,
    fontSize: 46,
    lineHeight: 54,
    color: colors.text,
    marginBottom: 20,
  },
  card: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 16,
    minHeight: 104,
    padding: "20px 24px",
    borderRadius: 20,
    backgroundColor: colors.surface,
    border: `1px solid ${colors.border}`,
    color: colors.accent,
  },
  pressed: { backgroundColor: colors.surfaceMuted },
  invitation: { fontFamily: fonts.sans, fontSize: 14, lineHeight: 20, color: colors.textMuted },
  chapter: { fontFamily: fonts.displayStrong, fontSize: 32, lineHeight: 40, color: colors.text },
  books: { alignSelf: "flex-start", minHeight: 48, justifyContent: "center" },
  booksText: {
    fontFamily: fonts.sans,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: 500,
    color: colors.accentDeep,
  },
}));

/** Leads back to the page where one stopped reading. */
export function HomeScreen(): ReactNode {
  useAppTheme();
  const [history, setHistory] = useState(getCachedReadingHistory);
  useScreenFocusEffect(
    useCallback(() => {
      void getReadingHistory().then(setHistory);
    }, []),
  );
  const place = history.current ?? FIRST_READING;
  return (
    <MobileScreenShell activeTab="home" contentContainerStyle={FULL}>
      <View testID="home" style={styles.page}>
        <Text heading={1} style={styles.title}>
          Selvandrine
        </Text>
        <Pressable
          testID="continue-reading"
          style={({ pressed }) => [styles.card, pressed && styles.pressed]}
          onPress={() => router.navigate(getBibleChapterHref(place.book, place.chapter))}
        >
          <View>
            <Text style={styles.invitation}>
              {history.current ? "Continue reading" : "Begin reading"}
            </Text>
            <Text style={styles.chapter}>{formatChapterRef(place)}</Text>
          </View>
          <Icon glyph={ArrowRight} />
        </Pressable>
        <Pressable style={styles.books} onPress={() => router.navigate("/bible/library")}>
          <Text style={styles.booksText}>Choose another book</Text>
        </Pressable>
      </View>
    </MobileScreenShell>
  );
}

const FULL = { flexGrow: 1 } as const;
