import type { ReactNode } from "react";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { FieldHeader } from "../primitives/field";
import { LibraryBackupSettingsSection } from "./backup";
import { DataSourcesSettingsSection } from "./data-sources";
import { NotesExportSettingsSection } from "./notes-export";
import { NotesImportSettingsSection } from "./notes-import";
import { OfflineContentSettingsSection } from "./offline-content";

const GROUPS: Style = { gap: 28, paddingTop: 28 };

export function DataTab(): ReactNode {
  return (
    <View style={GROUPS}>
      <Group label="Backup and recovery">
        <LibraryBackupSettingsSection />
      </Group>
      <Group label="Notes">
        <NotesImportSettingsSection />
        <NotesExportSettingsSection />
      </Group>
      <Group label="Offline content">
        <OfflineContentSettingsSection />
      </Group>
      <Group label="About">
        <DataSourcesSettingsSection />
      </Group>
    </View>
  );
}

function Group({ label, children }: { readonly label: string; readonly children: ReactNode }) {
  return (
    <View accessibilityLabel={label}>
      <FieldHeader label={label} />
      {children}
    </View>
  );
}
