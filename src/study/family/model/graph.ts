import type { EntityRelationshipRef } from "../../../contracts/entity";
import type { Rect } from "../../../platform/view/types";

// What the compact graph and the full tree have in common.

export type FamilyRole = "center" | "parent" | "partner" | "sibling" | "child";

export interface FamilyNode extends Rect {
  readonly id: string;
  readonly role: FamilyRole;
}

/** Every other node is joined to the one whose role is "center". */
export interface FamilyLayout<Node extends FamilyNode = FamilyNode> {
  readonly width: number;
  readonly height: number;
  readonly nodes: readonly Node[];
}

const RELATIONS: ReadonlyMap<string, string> = new Map([
  ["center", "Focus"],
  ["father", "Father"],
  ["mother", "Mother"],
  ["parent", "Parent"],
  ["partner", "Partner"],
  ["sibling", "Sibling"],
  ["child", "Child"],
]);

export function getEntityRelationshipLabel(type: string): string {
  return RELATIONS.get(type) ?? type;
}

/** "Mother" where the sources say so, else what the person's place in the graph says. */
export function getRelationLabel(
  edges: readonly EntityRelationshipRef[],
  entityId: string,
  role: FamilyRole,
): string {
  const edge =
    role === "center"
      ? undefined
      : edges.find(({ relatedEntityId }) => relatedEntityId === entityId);
  return getEntityRelationshipLabel(edge?.relationshipType ?? role);
}

/** SVG path data of a line with two right angles; `place` may round where its middle part lies. */
export function buildElbowPath(from: Rect, to: Rect, place = (middle: number) => middle): string {
  const [fromX, toX] = [from.x + from.width / 2, to.x + to.width / 2];
  const [fromY, toY] = [from.y + from.height / 2, to.y + to.height / 2];
  const isAbove = to.y + to.height <= from.y;
  if (isAbove || to.y >= from.y + from.height) {
    const [start, end] = isAbove ? [from.y, to.y + to.height] : [from.y + from.height, to.y];
    const middle = place((start + end) / 2);
    return `M ${fromX} ${start} L ${fromX} ${middle} L ${toX} ${middle} L ${toX} ${end}`;
  }
  const [start, end] = to.x < from.x ? [from.x, to.x + to.width] : [from.x + from.width, to.x];
  const middle = place((start + end) / 2);
  return `M ${start} ${fromY} L ${middle} ${fromY} L ${middle} ${toY} L ${end} ${toY}`;
}
