import { type ReactNode, useState } from "react";
import { NoteEditor } from "../../../notes/editor/choice/screens";
import { getDeskHref } from "../../../notes/editor/shared/model/route-params";
import { notesDeskHoldsNoteBesideList } from "../../../notes/journal/model/desk-widths";
import { firstParam, useLocalSearchParams } from "../../../platform/router/hooks";
import { Redirect } from "../../../platform/router/redirect";
import { useWindowSize } from "../../../platform/system/window-size";

export default function NoteRoute(): ReactNode {
  const params = useLocalSearchParams();
  const noteId = firstParam(params, "id") ?? "";
  const hasDesk = notesDeskHoldsNoteBesideList(useWindowSize().width);
  // A phone that is turned keeps the note as it is: on the desk it would begin anew.
  const [opensOnDesk] = useState(hasDesk);
  if (opensOnDesk && noteId) {
    return <Redirect href={getDeskHref(noteId, (name) => firstParam(params, name))} />;
  }
  return <NoteEditor noteId={noteId} />;
}
