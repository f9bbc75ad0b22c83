import { Copy, FolderPlus, Pencil, Trash2 } from "lucide-react";
import type { ReactNode } from "react";
import type { NoteFolder, SmartFolder } from "../../../contracts/folder";
import { formatCount, formatNumber, joinMetaLine } from "../../../core/text";
import { Text } from "../../../platform/view/text";
import { SelvaSheetHost } from "../../../ui/sheets/sheet-host";
import { colors } from "../../../ui/theme/theme";
import { ConditionSummary } from "../condition-views";
import { ActionRow, type SheetFrame, sheetPage } from "./pieces";
import { styles } from "./styles";

interface ActionsProps<Folder> {
  readonly frame: SheetFrame;
  readonly folder: Folder;
  readonly itemCount: number;
  readonly onEdit: () => void;
  readonly onDelete: () => void;
}

const SNAP_POINTS = ["42%"] as const;

export function NotesFolderActions(
  props: ActionsProps<NoteFolder> & {
    readonly childCount: number;
    readonly onCreateSubfolder: () => void;
  },
): ReactNode {
  const { folder, childCount } = props;
  const inside = childCount > 0 ? formatCount(childCount, "folder") : null;
  const page = sheetPage(
    "notes-folder-actions",
    { title: folder.name },
    <>
      <Text style={styles.holds}>
        {joinMetaLine([`Holds ${formatNumber(props.itemCount)} right now`, inside])}
      </Text>
      <ActionRow
        testID="notes-folder-rename"
        glyph={Pencil}
        label="Rename"
        onPress={props.onEdit}
      />
      {folder.parentId === null && (
        <ActionRow
          testID="notes-folder-add-subfolder"
          glyph={FolderPlus}
          label="New folder inside"
          onPress={props.onCreateSubfolder}
        />
      )}
      <ActionRow
        isDanger
        testID="notes-folder-delete"
        glyph={Trash2}
        label="Delete folder"
        onPress={props.onDelete}
      />
      <Text style={[styles.small, { paddingTop: 12 }]}>
        {inside
          ? "Deleting a folder unfiles what is filed in it directly, and moves any folders inside it up one level with their contents. Nothing is deleted."
          : "Deleting a folder unfiles what is in it. Nothing is deleted."}
      </Text>
    </>,
  );
  return <SelvaSheetHost {...props.frame} routes={[page]} defaultSnapPoints={SNAP_POINTS} />;
}

export function NotesSmartFolderActions(
  props: ActionsProps<SmartFolder> & { readonly onDuplicate: () => void },
): ReactNode {
  const { name, conditions, matchMode } = props.folder;
  const page = sheetPage(
    "notes-smart-folder-actions",
    { title: name },
    <>
      <ConditionSummary
        conditions={conditions}
        matchMode={matchMode}
        color={colors.textMuted}
        size={12.5}
        iconSize={13}
        style={{ marginBottom: 6 }}
      />
      <Text style={styles.holds}>Holds {formatNumber(props.itemCount)} right now</Text>
      <ActionRow
        testID="notes-smart-folder-edit"
        glyph={Pencil}
        label="Edit conditions"
        onPress={props.onEdit}
      />
      <ActionRow
        testID="notes-smart-folder-duplicate"
        glyph={Copy}
        label="Duplicate"
        onPress={props.onDuplicate}
      />
      <ActionRow
        isDanger
        testID="notes-smart-folder-delete"
        glyph={Trash2}
        label="Delete smart folder"
        onPress={props.onDelete}
      />
      <Text style={[styles.small, { paddingTop: 12 }]}>
        Deleting a smart folder removes the search only. Everything it collected stays exactly where
        it is.
      </Text>
    </>,
  );
  return <SelvaSheetHost {...props.frame} routes={[page]} defaultSnapPoints={SNAP_POINTS} />;
}
