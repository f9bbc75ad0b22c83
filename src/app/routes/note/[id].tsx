import type { ReactNode } from "react";
import { NoteEditor } from "../../../notes/editor/engine/screens";
import { firstParam, useLocalSearchParams } from "../../../platform/router/hooks";

export default function NoteRoute(): ReactNode {
  return <NoteEditor noteId={firstParam(useLocalSearchParams(), "id") ?? ""} />;
}
