import type { LucideIcon } from "lucide-react";
import { BookOpen, Globe, House, LibraryBig, SquarePen } from "lucide-react";

export type PrimaryTab = "home" | "bible" | "notes" | "search" | "world";

export interface PrimaryTabEntry {
  readonly tab: PrimaryTab;
  /** Name of its route among the tabs. */
  readonly route: string;
  readonly href: string;
  readonly label: string;
  readonly icon: LucideIcon;
}

export const PRIMARY_TABS: readonly PrimaryTabEntry[] = [
  { tab: "home", route: "index", href: "/", label: "Home", icon: House },
  { tab: "bible", route: "bible", href: "/bible", label: "Bible", icon: BookOpen },
  { tab: "notes", route: "notes", href: "/notes", label: "Journal", icon: SquarePen },
  { tab: "search", route: "search", href: "/search", label: "Discover", icon: LibraryBig },
  { tab: "world", route: "world", href: "/world", label: "Atlas", icon: Globe },
];

/** Null for a path outside the tabs. */
export function primaryTabOfPath(path: string): PrimaryTab | null {
  const [, folder = ""] = path.split("/");
  return PRIMARY_TABS.find(({ href }) => href === `/${folder}`)?.tab ?? null;
}
