import { Check, Folder } from "lucide-react";
import type { ReactNode } from "react";
import type { NoteFolder } from "../../contracts/folder";
import { formatNumber } from "../../core/text";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { colors } from "../../ui/theme/theme";
import { ChipStrip } from "./chip-strip";

interface NotesFolderRailProps {
  readonly folders: readonly NoteFolder[];
  readonly counts?: ReadonlyMap<string, number> | undefined;
  readonly selectedFolderId?: string | null | undefined;
  readonly leading?: ReactNode;
  readonly onSelectFolder: (folder: NoteFolder) => void;
  readonly gutter: number;
  readonly testID: string;
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  chip: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    maxWidth: 190,
    padding: "7px 11px",
    borderRadius: 10,
    border: `1px solid ${colors.borderStrong}`,
    backgroundColor: colors.surface,
  },
  chosen: { borderColor: colors.accent },
  pressed: { backgroundColor: colors.surfaceMuted },
  name: {
    flexShrink: 1,
    fontFamily: fonts.sans,
    fontSize: 13,
    fontWeight: 600,
    color: colors.text,
  },
  count: { marginLeft: 3, fontFamily: fonts.sans, fontSize: 12, color: colors.textMuted },
}));

export function NotesFolderRail(props: NotesFolderRailProps): ReactNode {
  const { folders, counts, testID } = props;
  if (folders.length === 0) return null;
  return (
    <ChipStrip gutter={props.gutter} testID={testID}>
      {props.leading}
      {folders.map((folder) => {
        const count = counts?.get(folder.id);
        const selected = folder.id === props.selectedFolderId;
        return (
          <Pressable
            key={folder.id}
            testID={`${testID}-chip-${folder.id}`}
            accessibilityLabel={
              count === undefined ? folder.name : `${folder.name}, ${formatNumber(count)}`
            }
            selected={selected}
            onPress={() => props.onSelectFolder(folder)}
            style={({ pressed }) => [
              styles.chip,
              selected && styles.chosen,
              pressed && styles.pressed,
            ]}
          >
            <Icon glyph={selected ? Check : Folder} size={13} color={colors.accent} />
            <Text numberOfLines={1} style={styles.name}>
              {folder.name}
            </Text>
            {count !== undefined && <Text style={styles.count}>{formatNumber(count)}</Text>}
          </Pressable>
        );
      })}
    </ChipStrip>
  );
}
