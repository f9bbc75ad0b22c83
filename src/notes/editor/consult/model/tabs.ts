import type { DockConsultTab } from "../../../../ui/dock/types";

export const CONSULT_TAB_ORDER: readonly DockConsultTab[] = [
  "outline",
  "references",
  "passage",
  "material",
];

export function getConsultTabSlideDirection(
  from: DockConsultTab | null,
  to: DockConsultTab | null,
): "none" | "left" | "right" {
  if (!from || !to || from === to) return "none";
  return CONSULT_TAB_ORDER.indexOf(to) > CONSULT_TAB_ORDER.indexOf(from) ? "right" : "left";
}
