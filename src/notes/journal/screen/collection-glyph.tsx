import { Folder, FolderSearch, Inbox } from "lucide-react";
import type { ReactNode } from "react";
import { Icon } from "../../../platform/view/icon";
import type { ThemeColors } from "../../../ui/theme/colors";
import { ConditionKeyIcon } from "../condition-views";
import type { NotesCollection } from "../model/collections";

/** The whole journal and the archive have none. */
export function getCollectionKindGlyph(
  collection: NotesCollection,
  colors: ThemeColors,
  size: number,
): ReactNode {
  switch (collection.kind) {
    case "folder":
      return <Icon glyph={Folder} size={size} color={colors.accentDeep} />;
    case "smart":
      return <Icon glyph={FolderSearch} size={size} color={colors.successText} />;
    case "unfiled":
      return <Icon glyph={Inbox} size={size} color={colors.textMuted} />;
    case "axis":
      return (
        <ConditionKeyIcon conditionKey={collection.axis} size={size} color={colors.textMuted} />
      );
    default:
      return null;
  }
}
