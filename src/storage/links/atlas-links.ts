import { osisToBookName } from "../../core/books";
import { encodeUriText } from "../../core/uri";
import { getBibleChapterHref } from "./app-links";

// The Atlas keeps what it shows in its address, so any screen can open it there.

export function buildAtlasPlaceHref(placeId: string): string {
  return `/world?placeId=${encodeUriText(placeId)}`;
}

export function buildAtlasPersonHref(personId: string): string {
  return `/world?personId=${encodeUriText(personId)}`;
}

export function buildAtlasRouteHref(routeId: string): string {
  return `/world?routeId=${encodeUriText(routeId)}`;
}

export function buildAtlasChapterHref(bookOsis: string, chapter: number): string {
  return `/world?book=${encodeUriText(bookOsis)}&chapter=${chapter}`;
}

export function buildAtlasBrowseHref(category: "place" | "person" | "event" = "place"): string {
  return `/world?category=${category}`;
}

export function buildScriptureChapterHref(bookOsis: string, chapter: number): string {
  return getBibleChapterHref(osisToBookName(bookOsis), chapter);
}

export function buildChapterMapHref(
  book: string,
  chapter: number,
  featureId?: string | null,
): string {
  const path = `/map/chapter/${encodeUriText(book)}/${chapter}`;
  return featureId ? `${path}?featureId=${encodeUriText(featureId)}` : path;
}
