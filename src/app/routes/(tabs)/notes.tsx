import type { ReactNode } from "react";
import { NotesScreen } from "../../../notes/journal/screen/journal-screen";
import { useRootDockDeclaration } from "../../../ui/dock/use-dock-declaration";

export default function NotesRoute(): ReactNode {
  useRootDockDeclaration("/notes");
  return <NotesScreen />;
}
