import { type ReactNode, useMemo } from "react";
import { formatNumber } from "../../../core/text";
import { Text } from "../../../platform/view/text";
import { countUnreadable } from "../../../storage/journal/snapshot";
import { DamagedLibraryNotice } from "../../../ui/common/damaged-library";
import { createThemedStyles } from "../../../ui/theme/live-styles";
import { type NotesDrawerPresentation, useOpeningSwipe } from "../drawer/use-presentation";
import { NotesFolderRail } from "../folder-rail";
import { findFolder, findSmartFolder } from "../model/collections";
import { JOURNAL_GUTTER } from "../model/desk-widths";
import { countItemsByFolderTree, getChildFolders } from "../model/folder-tree";
import { filterSelected } from "../model/selection";
import { NotesBrowseChrome, SearchChrome } from "./chrome";
import { JournalEmptyState } from "./empty-states";
import { JournalList } from "./list";
import type { Menu } from "./menus";
import { ScopeRow } from "./scope-row";
import { NotesSelectionBar } from "./selection-bar";
import type { DeskState } from "./use-desk";
import type { Journal } from "./use-journal";
import type { Opening } from "./use-opening";

interface BrowseColumnProps {
  readonly journal: Journal;
  readonly opening: Opening;
  readonly desk: DeskState;
  readonly drawer: NotesDrawerPresentation;
  readonly sortMenu: Menu;
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  failure: { fontFamily: fonts.sans, fontSize: 13, lineHeight: 18, color: colors.dangerText },
  loading: { paddingTop: 24, fontFamily: fonts.sans, fontSize: 14, color: colors.textMuted },
}));

export function BrowseColumn({
  journal,
  opening,
  desk,
  drawer,
  sortMenu,
}: BrowseColumnProps): ReactNode {
  const { state, listing, snapshot } = journal;
  const selected = useMemo(
    () => filterSelected(listing.browsed, state.selection),
    [listing.browsed, state.selection],
  );
  const isSelecting = state.selection.size > 0;
  const swipe = useOpeningSwipe(drawer, desk.form === "phone" && !state.search && !isSelecting);
  const onEdit = findEditAction(journal);
  const failure = describeFailure(journal);

  return (
    <>
      {state.search && <SearchChrome />}
      {!state.search && isSelecting && <NotesSelectionBar journal={journal} selected={selected} />}
      {!state.search && !isSelecting && (
        <>
          <NotesBrowseChrome journal={journal} folderButton={desk.folderButton} onEdit={onEdit} />
          <ScopeRow journal={journal} sortMenu={sortMenu} />
          <SubfolderRail journal={journal} />
        </>
      )}
      {journal.isDamaged && <DamagedLibraryNotice />}
      {failure && !journal.isDamaged && (
        <Text role="alert" testID="notes-error" style={styles.failure}>
          {failure}
        </Text>
      )}
      {!snapshot && !failure && <Text style={styles.loading}>Loading…</Text>}
      {snapshot && (
        <JournalList
          journal={journal}
          viewRef={swipe}
          onOpen={opening.openItem}
          empty={
            <JournalEmptyState
              journal={journal}
              onCreate={journal.scope === "prayers" ? opening.createPrayer : opening.createNote}
              onEdit={onEdit}
            />
          }
        />
      )}
    </>
  );
}

function SubfolderRail({ journal }: { readonly journal: Journal }): ReactNode {
  const {
    state: { collection },
    context: { folders },
  } = journal;
  const children = collection.kind === "folder" ? getChildFolders(folders, collection.id) : [];
  if (children.length === 0) return null;
  return (
    <NotesFolderRail
      testID="notes-subfolder-rail"
      gutter={JOURNAL_GUTTER}
      folders={children}
      counts={countItemsByFolderTree(journal.listing.live, folders)}
      onSelectFolder={({ id }) => journal.chooseCollection({ kind: "folder", id })}
    />
  );
}

function findEditAction({ state, context, sheets }: Journal): (() => void) | null {
  const folder = findFolder(state.collection, context);
  if (folder) return () => sheets.editFolder(folder);
  const smart = findSmartFolder(state.collection, context);
  return smart && (() => sheets.editSmartFolder(smart));
}

function describeFailure({ state, loadFailure, snapshot, context }: Journal): string | null {
  const unreadable = (snapshot ? countUnreadable(snapshot) : 0) + context.unreadable;
  return (
    state.failure ??
    loadFailure ??
    (unreadable > 0 ? `${formatNumber(unreadable)} could not be read.` : null)
  );
}
