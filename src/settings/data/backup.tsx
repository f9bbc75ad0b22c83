import { ArchiveRestore, CloudCog, DatabaseBackup } from "lucide-react";
import type { ReactNode } from "react";
import { useStore } from "zustand";
import { listLocalRecoveryCheckpoints } from "../../backup/copies/checkpoints";
import { Icon } from "../../platform/view/icon";
import { ModalDialog } from "../../platform/view/modal-dialog";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { Spinner } from "../../ui/common/spinner";
import { useRead, valueOfRead } from "../../ui/common/use-read";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { SettingsActionRow } from "../primitives/action-row";
import { SettingsCaption } from "../primitives/field";
import {
  askToRecover,
  type BackupActivity,
  backUpLibrary,
  backupActivity$,
  explainCloudRecovery,
  formatBackupDate,
  pickBackupToRestore,
} from "./model/backup-actions";

const COVER_TITLES: Partial<Record<BackupActivity, string>> = {
  restore: "Restoring library…",
  recover: "Recovering library…",
  replaced: "Opening your library…",
};

export function LibraryBackupSettingsSection(): ReactNode {
  const activity = useStore(backupActivity$);
  // Again after every action: one that failed may have put a bad copy aside.
  const copies = useRead(listLocalRecoveryCheckpoints, Number(activity === "idle"));
  const latest = valueOfRead(copies)?.[0];
  const isOpening = activity === "open" || activity === "restore";
  const coverTitle = COVER_TITLES[activity];
  return (
    <View>
      <SettingsActionRow
        testID="settings-icloud-recovery"
        icon={<Icon glyph={CloudCog} size={17} />}
        title="iCloud Recovery"
        meta="Unavailable"
        detail="No Selvandrine account required"
        divider
        onPress={explainCloudRecovery}
      />
      <SettingsActionRow
        testID="settings-back-up-selvandrine"
        icon={<Icon glyph={DatabaseBackup} size={17} />}
        title={activity === "backup" ? "Preparing backup…" : "Back up Selvandrine"}
        meta="File"
        detail="Save your complete library to Files"
        busy={activity === "backup"}
        divider
        onPress={() => void backUpLibrary()}
      />
      <SettingsActionRow
        testID="settings-restore-selvandrine"
        icon={<Icon glyph={ArchiveRestore} size={17} />}
        title={isOpening ? "Opening backup…" : "Restore backup"}
        meta="File"
        detail="Replace this library from a backup file"
        busy={isOpening}
        divider
        onPress={() => void pickBackupToRestore()}
      />
      <SettingsActionRow
        testID="settings-recover-recent-library"
        icon={<Icon glyph={ArchiveRestore} size={17} />}
        title={activity === "recover" ? "Recovering library…" : "Recover recent copy"}
        meta={latest ? "On device" : "None yet"}
        detail={
          latest
            ? `Latest copy · ${formatBackupDate(latest.createdAt)}`
            : "A recovery copy appears after your library changes"
        }
        busy={activity === "recover"}
        onPress={() => latest && askToRecover(latest)}
      />
      <SettingsCaption>
        Copies on this device go when the browser's data is cleared. Keep a backup file elsewhere.
      </SettingsCaption>
      {coverTitle && <LibraryCover title={coverTitle} />}
    </View>
  );
}

/** Nothing can be reached or written while the library is replaced, and it cannot be dismissed. */
function LibraryCover({ title }: { readonly title: string }): ReactNode {
  return (
    <ModalDialog
      testID="library-cover"
      title={title}
      message={null}
      style={styles.cover}
      onDismiss={() => {}}
    >
      <Spinner size="large" />
      <Text style={styles.title}>{title}</Text>
    </ModalDialog>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  cover: {
    width: "100%",
    height: "100%",
    maxWidth: "none",
    maxHeight: "none",
    alignItems: "center",
    justifyContent: "center",
    gap: 16,
    outline: "none",
    border: "none",
    backgroundColor: colors.background,
  },
  title: { fontFamily: fonts.sans, fontSize: 16, lineHeight: 24, color: colors.textMuted },
}));
