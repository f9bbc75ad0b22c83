/**
 * The title of an event, then its chief place, who was there with the most important first, and other
 * places that its story leads to. Whoever was only spoken of or foreseen is not listed. "near" stands
 * before the nearest place that is known. Ids go without "place:" and "person:", and are followed by
 * what tells namesakes apart on the screen: "Antioch.2 (Pisidia)".
 */
export type SceneTable = Readonly<
  Record<string, readonly [place: string, people: string, otherPlaces?: string]>
>;
