/** Not "emphasis": the records of an overlay bring one of their own. */
export const MAP_EMPHASIS_PROPERTY = "prominence";

/** While something is selected, all that does not belong to it steps back. */
export type MapEmphasis = "neutral" | "selected" | "companion" | "receded";

export function resolveMapEmphasisForId(
  selectedId: string | null,
  id: string | null,
  { companionOfSelected = false } = {},
): MapEmphasis {
  if (selectedId === null) return "neutral";
  if (id === selectedId) return "selected";
  return companionOfSelected ? "companion" : "receded";
}

/** The two properties by which the layers tell the selected from the rest. */
export function describeSelection(selectedId: string | null, id: string) {
  return {
    selected: +(id === selectedId),
    [MAP_EMPHASIS_PROPERTY]: resolveMapEmphasisForId(selectedId, id),
  };
}
