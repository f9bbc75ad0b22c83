import type { ReactNode } from "react";
import { Drawing } from "../../platform/view/svg";
import { paper } from "../theme/theme";

export function DashedRule(): ReactNode {
  return (
    <Drawing width="100%" height={1}>
      <line
        x1={0}
        y1={0.5}
        x2="100%"
        y2={0.5}
        stroke={paper.colors.sheetEdge}
        strokeWidth={1}
        strokeDasharray="4 3"
      />
    </Drawing>
  );
}
