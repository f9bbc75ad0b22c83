import { BookOpen, Globe, House, type LucideIcon, PenLine } from "lucide-react";
import { type ComponentType, createElement } from "react";
import type { ChapterLocation } from "../../core/books";
import { FIRST_READING, readingWorkspace$ } from "../../core/state/reading-workspace";
import { Icon, type IconProps } from "../../platform/view/icon";
import { getBibleChapterHref } from "../../storage/links/app-links";
import { getCachedReadingHistory } from "../../storage/reading-history/reading-history";
import { DiscoverIcon } from "../../ui/theme/discover-icon";

export type PrimaryTabKey = "home" | "bible" | "notes" | "search" | "world";

export interface DockDestination {
  readonly key: PrimaryTabKey;
  readonly label: string;
  readonly Icon: ComponentType<Omit<IconProps, "glyph">>;
}

export const PRIMARY_TABS: readonly DockDestination[] = [
  { key: "home", label: "Home", Icon: iconOf(House) },
  { key: "bible", label: "Bible", Icon: iconOf(BookOpen) },
  { key: "notes", label: "Journal", Icon: iconOf(PenLine) },
  { key: "search", label: "Discover", Icon: DiscoverIcon },
  { key: "world", label: "Atlas", Icon: iconOf(Globe) },
];

const TABS_BY_FOLDER = new Map<string, PrimaryTabKey>([
  ["", "home"],
  ["bible", "bible"],
  ["notes", "notes"],
  ["note", "notes"],
  ["annotation", "notes"],
  ["search", "search"],
  ["world", "world"],
]);

export function resolvePrimaryTabFromPathname(pathname: string): PrimaryTabKey | null {
  const [, folder = ""] = pathname.split("/");
  return TABS_BY_FOLDER.get(folder) ?? null;
}

/** Its name among the routes of the tab navigator. */
export function getPrimaryTabRouteName(tab: PrimaryTabKey): string {
  return tab === "home" ? "index" : tab;
}

export function buildPrimaryTabHref(tab: PrimaryTabKey): string {
  if (tab === "bible") return buildBibleHref();
  return tab === "home" ? "/" : `/${tab}`;
}

export function buildBibleHref(): string {
  const { book, chapter } = getPreferredBibleEntry();
  return getBibleChapterHref(book, chapter);
}

/** The chapter read last, in this run or before. */
export function getPreferredBibleEntry(): ChapterLocation {
  return readingWorkspace$.getState().current ?? getCachedReadingHistory().current ?? FIRST_READING;
}

function iconOf(glyph: LucideIcon): DockDestination["Icon"] {
  return (props) => createElement(Icon, { ...props, glyph });
}
