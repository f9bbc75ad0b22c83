import { Check, Folder, Inbox } from "lucide-react";
import { type ReactNode, useState } from "react";
import { formatCount, formatNumber } from "../../core/text";
import { Icon } from "../../platform/view/icon";
import { ModalDialog } from "../../platform/view/modal-dialog";
import { Pressable } from "../../platform/view/pressable";
import { ScrollView } from "../../platform/view/scroll-view";
import { Text } from "../../platform/view/text";
import type { PressableProps } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { colors } from "../../ui/theme/theme";
import { importStyles as styles } from "./import-styles";
import type { PendingPreview } from "./import-watch";
import {
  DEFAULT_NOTES_IMPORT_FILING,
  type ImportFolder,
  type NotesImportFiling,
  type NotesImportPlan,
} from "./model/plan";
import { describeImportPlan } from "./model/report-text";

interface NotesImportPreviewProps extends PendingPreview {
  readonly onCancel: () => void;
  readonly onConfirm: (filing: NotesImportFiling) => void;
}

interface FolderRowProps extends Pick<PressableProps, "testID" | "selected" | "onPress"> {
  readonly name: string;
  readonly isNew?: boolean | undefined;
  readonly count?: number | undefined;
}

export function NotesImportPreview(props: NotesImportPreviewProps): ReactNode {
  const { plan, folders, onCancel, onConfirm } = props;
  const [choice, setChoice] = useState<{ folder: ImportFolder; isPicking: boolean } | null>(null);
  const [firstFolder] = folders;
  const title = `Import ${formatCount(plan.totalNotes, "note")}`;
  const summary = choice
    ? `Everything will go into ${choice.folder.name}.`
    : describeImportPlan(plan);
  const confirm = () =>
    onConfirm(choice ? { mode: "fixed", folderId: choice.folder.id } : DEFAULT_NOTES_IMPORT_FILING);

  return (
    <ModalDialog
      testID="notes-import-preview"
      title={title}
      message={summary}
      style={styles.card}
      onDismiss={onCancel}
    >
      <Text heading={2} style={styles.heading}>
        {title}
      </Text>
      <Text testID="notes-import-preview-summary" style={styles.muted}>
        {summary}
      </Text>
      <ScrollView style={styles.list}>
        {!choice && <PlanRows plan={plan} />}
        {choice && !choice.isPicking && (
          <FolderRow name={choice.folder.name} count={plan.totalNotes} />
        )}
        {choice?.isPicking &&
          folders.map((folder) => (
            <FolderRow
              key={folder.id}
              testID={`notes-import-preview-choose-${folder.id}`}
              name={folder.name}
              selected={folder === choice.folder}
              onPress={() => setChoice({ folder, isPicking: false })}
            />
          ))}
      </ScrollView>
      {firstFolder && (
        <Pressable
          testID="notes-import-preview-toggle-filing"
          style={styles.toggle}
          onPress={() => setChoice(choice ? null : { folder: firstFolder, isPicking: true })}
        >
          <Text style={styles.toggleLabel}>
            {choice ? "Keep the original folders" : "Put everything in one folder instead"}
          </Text>
        </Pressable>
      )}
      <View style={styles.line}>
        <Pressable testID="notes-import-preview-cancel" style={styles.button} onPress={onCancel}>
          <Text style={styles.buttonLabel}>Cancel</Text>
        </Pressable>
        <Pressable
          testID="notes-import-preview-confirm"
          style={[styles.button, styles.primary]}
          onPress={confirm}
        >
          <Text style={styles.buttonLabel}>Import</Text>
        </Pressable>
      </View>
    </ModalDialog>
  );
}

function PlanRows({ plan }: { readonly plan: NotesImportPlan }): ReactNode {
  return (
    <>
      {plan.folders.map(({ name, noteCount, existingFolderId }) => (
        <FolderRow
          key={name}
          testID={`notes-import-preview-folder-${name}`}
          name={name}
          isNew={!existingFolderId}
          count={noteCount}
        />
      ))}
      {plan.unfiledCount > 0 && (
        <View testID="notes-import-preview-unfiled" style={[styles.line, styles.row]}>
          <Icon glyph={Inbox} size={17} color={colors.textMuted} />
          <Text style={[styles.name, styles.muted]}>Unfiled</Text>
          <Text style={styles.muted}>{formatNumber(plan.unfiledCount)}</Text>
        </View>
      )}
    </>
  );
}

function FolderRow({ name, isNew, count, ...pressable }: FolderRowProps): ReactNode {
  return (
    <Pressable {...pressable} style={[styles.line, styles.row]}>
      <Icon glyph={Folder} size={17} />
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {isNew && <Text style={styles.badge}>New</Text>}
      {count !== undefined && <Text style={styles.muted}>{formatNumber(count)}</Text>}
      {pressable.selected && <Icon glyph={Check} size={17} />}
    </Pressable>
  );
}
