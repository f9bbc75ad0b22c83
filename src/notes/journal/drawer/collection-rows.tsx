import { Archive, Folder, FolderSearch, Inbox } from "lucide-react";
import { Fragment, type ReactNode, useMemo, useState } from "react";
import { useStore } from "zustand";
import type { NoteFolder } from "../../../contracts/folder";
import { Icon } from "../../../platform/view/icon";
import { ARCHIVE_FOLDER_NAME } from "../../../storage/folders/archive";
import { colors } from "../../../ui/theme/theme";
import { ConditionSummary } from "../condition-views";
import { countSmartFolder } from "../model/conditions";
import {
  countItemsByFolderTree,
  filterFolderTree,
  filterUnfiledItems,
  mapFolderNames,
} from "../model/folder-tree";
import { expandedFolderIds$, toggleListEntry } from "../model/preferences";
import type { IndexPage } from "./index-page";
import { DrawerHint, DrawerRow, DrawerSection } from "./rows";

interface PageProps {
  readonly page: IndexPage;
}

const SMART_FOLDERS_AT_FIRST = 5;

export function TopRows({
  page,
  archivedCount,
}: PageProps & { readonly archivedCount: number }): ReactNode {
  return (
    <>
      <DrawerRow
        {...page.rowFor({ kind: "all" })}
        testID="notes-drawer-all"
        label="All"
        icon={null}
        count={page.items.length}
      />
      <DrawerRow
        {...page.rowFor({ kind: "unfiled" })}
        testID="notes-drawer-unfiled"
        label="Unfiled"
        icon={<Icon glyph={Inbox} size={16} color={colors.textMuted} />}
        count={filterUnfiledItems(page.items, page.folders).length}
      />
      {archivedCount > 0 && (
        <DrawerRow
          {...page.rowFor({ kind: "archive" })}
          testID="notes-drawer-archive"
          label={ARCHIVE_FOLDER_NAME}
          icon={<Icon glyph={Archive} size={16} color={colors.textMuted} />}
          count={archivedCount}
        />
      )}
    </>
  );
}

export function FoldersSection({ page }: PageProps): ReactNode {
  const { items, folders } = page;
  const expandedIds = useStore(expandedFolderIds$);
  const counts = useMemo(() => countItemsByFolderTree(items, folders), [items, folders]);
  const { roots } = filterFolderTree(folders, "");
  const rowOf = (folder: NoteFolder) => ({
    ...page.rowFor({ kind: "folder", id: folder.id }),
    testID: `notes-drawer-folder-${folder.id}`,
    label: folder.name,
    count: counts.get(folder.id) ?? 0,
    onLongPress: () => page.leaveForSheets().openFolderActions(folder),
  });
  return (
    <DrawerSection
      section="folders"
      label="Folders"
      count={items.length - filterUnfiledItems(items, folders).length}
    >
      {roots.length === 0 && <DrawerHint>No folders yet.</DrawerHint>}
      {roots.map(({ folder, children }) => {
        const expanded = expandedIds.includes(folder.id);
        const onToggle = () => toggleListEntry(expandedFolderIds$, folder.id);
        return (
          <Fragment key={folder.id}>
            <DrawerRow
              {...rowOf(folder)}
              icon={<Icon glyph={Folder} size={16} color={colors.accent} />}
              disclosure={children.length > 0 ? { expanded, onToggle } : null}
            />
            {expanded &&
              children.map((child) => (
                <DrawerRow
                  key={child.id}
                  {...rowOf(child)}
                  nested
                  icon={<Icon glyph={Folder} size={14} color={colors.textSubtle} />}
                />
              ))}
          </Fragment>
        );
      })}
    </DrawerSection>
  );
}

export function SmartFoldersSection({ page }: PageProps): ReactNode {
  const { items, folders, smartFolders } = page;
  const [showsAll, setShowsAll] = useState(false);
  const shown = useMemo(() => {
    const names = mapFolderNames(folders);
    return smartFolders
      .slice(0, showsAll ? undefined : SMART_FOLDERS_AT_FIRST)
      .map((folder) => ({ folder, count: countSmartFolder(folder, items, names) }));
  }, [items, folders, smartFolders, showsAll]);
  const total = smartFolders.length;
  return (
    <DrawerSection
      section="smart"
      label="Smart folders"
      count={total}
      countTestID="notes-drawer-smart-folder-count"
    >
      {total === 0 && <DrawerHint>No smart folders yet. They fill themselves.</DrawerHint>}
      {shown.map(({ folder, count }) => (
        <DrawerRow
          key={folder.id}
          {...page.rowFor({ kind: "smart", id: folder.id })}
          testID={`notes-drawer-smart-${folder.id}`}
          label={folder.name}
          count={count}
          icon={<Icon glyph={FolderSearch} size={16} color={colors.successText} />}
          subline={
            <ConditionSummary
              conditions={folder.conditions}
              matchMode={folder.matchMode}
              color={colors.textMuted}
              size={11}
              iconSize={11}
              maxVisible={2}
            />
          }
          onLongPress={() => page.leaveForSheets().openSmartFolderActions(folder)}
        />
      ))}
      {shown.length < total && (
        <DrawerRow
          testID="notes-drawer-smart-show-all"
          label={`Show all ${total}`}
          accessibilityLabel={`Show all ${total} smart folders`}
          icon={null}
          chevron
          onPress={() => setShowsAll(true)}
        />
      )}
    </DrawerSection>
  );
}
