import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../shell/screen/unbuilt-screen";

export default function NoteRoute(): ReactNode {
  return <UnbuiltScreen title="Note" sentence="The note editor is not built yet." />;
}
