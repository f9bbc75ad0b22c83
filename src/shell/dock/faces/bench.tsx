import type { ReactNode } from "react";
import type { Style } from "../../../platform/view/types";
import { View } from "../../../platform/view/view";
import type { DockBenchItem } from "../../../ui/dock/types";
import { benchCells } from "../model/bench-cells";
import { MORPH_DOCK_BENCH_CLUSTER_GAP, MORPH_DOCK_BENCH_EDGE_PADDING } from "../model/metrics";
import { BenchControl } from "./bench-control";
import { dockStyles } from "./controls";

interface DockBenchProps {
  readonly items: readonly DockBenchItem[];
  readonly onOpenField: () => void;
}

const BENCH: Style = {
  containerType: "inline-size",
  justifyContent: "space-between",
  paddingLeft: MORPH_DOCK_BENCH_EDGE_PADDING,
  paddingRight: MORPH_DOCK_BENCH_EDGE_PADDING,
};
const ROW: Style = { flexDirection: "row", alignItems: "center" };
const CELLS = {
  single: { style: ROW },
  stepper: {
    testID: "reader-dock-stepper",
    style: { ...ROW, flexShrink: 1, margin: `0 ${MORPH_DOCK_BENCH_CLUSTER_GAP}` },
  },
  cluster: {
    testID: "reader-dock-tool-cluster",
    style: { ...ROW, gap: MORPH_DOCK_BENCH_CLUSTER_GAP },
  },
} as const;

/** The tools of the screen in front. */
export function DockBench({ items, onOpenField }: DockBenchProps): ReactNode {
  return (
    <View testID="reader-dock-bench" style={[dockStyles.bar, BENCH]}>
      {benchCells(items).map((cell) => (
        <View key={cell.key} {...CELLS[cell.group]}>
          {cell.items.map((item) => (
            <BenchControl key={item.key} item={item} onOpenField={onOpenField} />
          ))}
        </View>
      ))}
    </View>
  );
}
