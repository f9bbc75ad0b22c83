/** "matt-24-place-mount-of-olives": a place's feature on the map of one chapter. */
export function buildChapterFeatureId(
  bookOsis: string,
  chapter: number,
  placeTitle: string,
): string {
  return `${bookOsis.toLowerCase()}-${chapter}-place-${slugOf(placeTitle)}`;
}

export function slugOf(title: string): string {
  return title
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, "-")
    .replace(/^-|-$/g, "");
}
