import type { ReactNode } from "react";
import { useStore } from "zustand";
import { Text } from "../../platform/view/text";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { atlasProbe$ } from "../model/objects/probe";
import { type AtlasProbeGates, describeAtlasProbe } from "../model/objects/probe-lines";

const PANEL: Style = {
  position: "absolute",
  left: 8,
  top: 116,
  maxWidth: "min(424px, 100% - 16px)",
  padding: 6,
  borderRadius: 6,
  backgroundColor: "rgba(20, 16, 11, 0.72)",
  color: "#F3EADA",
  fontSize: 9,
  fontVariantNumeric: "tabular-nums",
};

export function AtlasMapProbeView({ gates }: { readonly gates: AtlasProbeGates }): ReactNode {
  const lines = describeAtlasProbe(gates, useStore(atlasProbe$));
  return (
    <View pointerEvents="none" style={PANEL}>
      <Text>{lines.join("\n")}</Text>
    </View>
  );
}
