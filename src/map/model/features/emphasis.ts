/** Not "emphasis": the records of an overlay bring one of their own. */
export const MAP_EMPHASIS_PROPERTY = "prominence";

export function resolveMapEmphasisForId(selectedId: string | null, id: string): "full" | "receded" {
  return selectedId === null || id === selectedId ? "full" : "receded";
}
