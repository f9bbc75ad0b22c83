import type { ReactNode } from "react";
import { SelvandrineWorldScreen } from "../../../atlas/screen/world-screen";
import { useRootDockDeclaration } from "../../../ui/dock/use-dock-declaration";

export default function WorldRoute(): ReactNode {
  useRootDockDeclaration("/world");
  return <SelvandrineWorldScreen />;
}
