import type { ReactNode } from "react";
import { SelvandrineWorldScreen } from "../../../atlas/screen/world-screen";
import type { DockDeclaration } from "../../../ui/dock/types";
import { useDockDeclaration } from "../../../ui/dock/use-dock-declaration";

const DOCK: DockDeclaration = { owner: "/world", defaultFace: "field", overMap: true };

export default function WorldRoute(): ReactNode {
  useDockDeclaration(DOCK);
  return <SelvandrineWorldScreen />;
}
