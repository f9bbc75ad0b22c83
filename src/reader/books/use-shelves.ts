import { useMemo, useState } from "react";
import { resolveBibleLibrarySearch } from "./model/search";
import { buildShelves, type CanonSection } from "./model/shelves";

/** The search text and the open book of a list of books, with what the two leave on its shelves. */
export function useShelves(
  sections: readonly CanonSection[],
  initialBook: string | null,
  highlightedChapter: number | null,
) {
  const [query, setQuery] = useState("");
  // A book stays open only for the place from which it was opened.
  const [opened, setOpened] = useState<{ book: string; from: string | null } | null>(null);
  const expandedBook = opened?.from === initialBook ? opened.book : null;
  const shelves = useMemo(() => {
    const search = resolveBibleLibrarySearch(query);
    return buildShelves(sections, { search, expandedBook, initialBook, highlightedChapter });
  }, [sections, query, expandedBook, initialBook, highlightedChapter]);
  return {
    query,
    setQuery,
    isSearching: query.trim() !== "",
    shelves,
    toggleBook: (book: string) =>
      setOpened(book === expandedBook ? null : { book, from: initialBook }),
  };
}
