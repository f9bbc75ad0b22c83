import type { EntityEntry } from "../../../contracts/entity";
import type { EntityFamilyBundle } from "../../../repositories/catalogue/entity-families";

export type LaneSizes = Partial<Record<"parents" | "partners" | "siblings" | "children", number>>;

/** The family of "me", with "parents1", "parents2" and so on. The first parent is the mother. */
export function familyOf(sizes: LaneSizes): EntityFamilyBundle {
  const lane = (name: keyof LaneSizes) =>
    Array.from({ length: sizes[name] ?? 0 }, (_, index) => personOf(`${name}${index + 1}`));
  return {
    center: personOf("me"),
    parents: lane("parents"),
    partners: lane("partners"),
    siblings: lane("siblings"),
    children: lane("children"),
    edges: [
      {
        entityId: "me",
        relatedEntityId: "parents1",
        relationshipGroup: "family",
        relationshipType: "mother",
        source: "acai",
        orderIndex: 0,
      },
    ],
  };
}

export function personOf(id: string): EntityEntry {
  return {
    id,
    family: "person",
    title: `${id} (Luke 1:27)`,
    summary: "",
    subtypes: [],
    stats: { referenceCount: 0, keyReferenceCount: 0, linkedResourceCount: 0 },
    keyPassages: [],
    linkedResources: [],
  };
}
