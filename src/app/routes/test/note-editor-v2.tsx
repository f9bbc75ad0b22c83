import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../shell/screen/unbuilt-screen";

export default function NoteEditorRoute(): ReactNode {
  return <UnbuiltScreen title="Note editor" sentence="This test page is not built yet." />;
}
