import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../shell/screen/unbuilt-screen";

export default function NotesRoute(): ReactNode {
  return <UnbuiltScreen title="Journal" sentence="The journal is not built yet." tab="notes" />;
}
