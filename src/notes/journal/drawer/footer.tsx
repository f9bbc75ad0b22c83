import { FolderSearch, Plus, Settings2 } from "lucide-react";
import type { ReactNode } from "react";
import { Icon } from "../../../platform/view/icon";
import { Text } from "../../../platform/view/text";
import { View } from "../../../platform/view/view";
import { createThemedStyles } from "../../../ui/theme/live-styles";
import { colors } from "../../../ui/theme/theme";
import { RowButton } from "../controls";
import type { IndexPage } from "./index-page";
import { DrawerRow } from "./rows";

const styles = createThemedStyles(({ colors, fonts }) => ({
  footer: { gap: 6, padding: "6px 10px 14px", borderTop: `1px solid ${colors.border}` },
  actions: { flexDirection: "row", gap: 8, paddingLeft: 10, paddingRight: 10 },
  action: {
    flex: 1,
    height: 40,
    justifyContent: "center",
    borderRadius: 10,
    border: `1px solid ${colors.borderStrong}`,
  },
  label: { fontFamily: fonts.sans, fontSize: 13, fontWeight: 600 },
}));

export function DrawerFooter({ page }: { readonly page: IndexPage }): ReactNode {
  const { accentInk, successInk, textMuted } = colors;
  return (
    <View style={styles.footer}>
      <DrawerRow
        testID="notes-drawer-organise"
        label="Organise"
        accessibilityLabel="Organise folders and smart folders"
        icon={<Icon glyph={Settings2} size={16} color={textMuted} />}
        chevron
        onPress={() => page.leaveForSheets().openOrganise()}
      />
      <View style={styles.actions}>
        <RowButton
          testID="notes-drawer-new-folder"
          accessibilityLabel="New folder"
          style={styles.action}
          onPress={() => page.leaveForSheets().createFolder()}
        >
          <Icon glyph={Plus} size={15} color={accentInk} />
          <Text style={[styles.label, { color: accentInk }]}>Folder</Text>
        </RowButton>
        <RowButton
          testID="notes-drawer-new-smart-folder"
          accessibilityLabel="New smart folder"
          style={styles.action}
          onPress={() => page.leaveForSheets().createSmartFolder()}
        >
          <Icon glyph={FolderSearch} size={15} color={successInk} />
          <Text style={[styles.label, { color: successInk }]}>Smart folder</Text>
        </RowButton>
      </View>
    </View>
  );
}
