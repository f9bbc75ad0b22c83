import type { ReactNode } from "react";
import { Drawing } from "../../platform/view/svg";
import type { Style } from "../../platform/view/types";
import { useAppTheme } from "../../ui/theme/appearance";
import { buildElbowPath, type FamilyLayout } from "./model/graph";

interface EntityFamilyEdgesProps {
  readonly layout: FamilyLayout;
  readonly strokeWidth: number;
  /** Where the middle part of a line lies, given the exact middle. */
  readonly placeMiddle?: ((middle: number) => number) | undefined;
}

const BENEATH: Style = { position: "absolute", top: 0, left: 0 };

/** The lines from a person to each relative. They lie at the top left of the box of the nodes. */
export function EntityFamilyEdges({
  layout,
  strokeWidth,
  placeMiddle,
}: EntityFamilyEdgesProps): ReactNode {
  const { dark, colors } = useAppTheme();
  const { width, height, nodes } = layout;
  const center = nodes.find(({ role }) => role === "center");
  if (!center) return null;
  const paths = nodes
    .filter(({ id }) => id !== center.id)
    .map((node) => buildElbowPath(center, node, placeMiddle));
  return (
    <Drawing width={width} height={height} viewBox={`0 0 ${width} ${height}`} style={BENEATH}>
      <path
        d={paths.join(" ")}
        fill="none"
        // In the dark a border is too faint for a line that stands alone.
        stroke={dark ? colors.textSubtle : colors.borderStrong}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Drawing>
  );
}
