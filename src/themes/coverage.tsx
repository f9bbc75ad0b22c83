import { type ReactNode, useEffect, useState } from "react";
import type { ThemeBookCoverage } from "../contracts/theme";
import type { ThemePassageRef } from "../contracts/theme-refs";
import { abbreviateBook, osisToBookName, readableReference } from "../core/books";
import { formatCount } from "../core/text";
import { Text } from "../platform/view/text";
import { View } from "../platform/view/view";
import type { ThemeBundle } from "../repositories/themes/theme-bundle";
import { getThemePassagesByBook } from "../repositories/themes/theme-study";
import { alertFailure } from "../ui/common/alert-failure";
import { DetailChips } from "../ui/common/detail-chips";
import { type KeptReads, useKeptRead, valueOfRead } from "../ui/common/use-read";
import { usePageState } from "../ui/sheets/page-state";
import { formatCompactPassageReference, formatPassageReference } from "./model/passage-forms";
import { themeStyles as styles } from "./styles";

interface BookCoverageProps {
  readonly bundle: ThemeBundle;
  readonly books: readonly ThemeBookCoverage[];
  readonly onOpenPassageReference: (reference: string) => void;
}

const openBooks = new WeakMap<object, string | null>();

/** A pill for each book; the open one lists its passages. */
export function BookCoverage({ books, ...props }: BookCoverageProps): ReactNode {
  const [openBookOsis, setOpenBookOsis] = usePageState(openBooks, null);
  const [kept] = useState((): KeptPassages => new Map());
  const openBook = books.find(({ bookOsis }) => bookOsis === openBookOsis);
  return (
    <>
      <DetailChips
        chips={books.map(({ bookOsis, count }) => ({
          key: bookOsis,
          label: abbreviateBook(bookOsis),
          count,
          testID: `theme-book-${bookOsis}`,
          accessibilityHint: `${osisToBookName(bookOsis)}, ${formatCount(count, "passage")}`,
          expanded: bookOsis === openBookOsis,
          onPress: () => setOpenBookOsis(bookOsis === openBookOsis ? null : bookOsis),
        }))}
      />
      {openBook && <BookReferences {...props} key={openBookOsis} book={openBook} kept={kept} />}
    </>
  );
}

type KeptPassages = KeptReads<readonly ThemePassageRef[]>;

interface BookReferencesProps extends Omit<BookCoverageProps, "books"> {
  readonly book: ThemeBookCoverage;
  readonly kept: KeptPassages;
}

function BookReferences(props: BookReferencesProps): ReactNode {
  const { bundle, book, kept } = props;
  const { bookOsis } = book;
  const known = bundle.passages.filter((passage) => passage.bookOsis === bookOsis);
  const read = useKeptRead(kept, bookOsis, () =>
    known.length < book.count ? getThemePassagesByBook(bundle.entry.id, bookOsis) : known,
  );
  useEffect(() => {
    if (read.kind === "failed") alertFailure("Could not load references")(read.error);
  }, [read]);

  const passages = read.kind === "loading" ? [] : (valueOfRead(read) ?? known);
  return (
    <View testID="theme-book-references" style={styles.references}>
      <Text style={styles.referencesLabel}>{`${abbreviateBook(bookOsis)} references`}</Text>
      {passages.length === 0 ? (
        <Text style={styles.note}>
          {read.kind === "loading" ? "Loading references…" : "No references available yet."}
        </Text>
      ) : (
        <DetailChips
          chips={passages.map((passage) => ({
            key: String(passage.orderIndex),
            label: formatCompactPassageReference(bookOsis, passage),
            accessibilityLabel: readableReference(formatPassageReference(passage)),
            onPress: () => props.onOpenPassageReference(formatPassageReference(passage)),
          }))}
        />
      )}
    </View>
  );
}
