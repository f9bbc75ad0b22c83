import { Maximize2 } from "lucide-react";
import { type ReactNode, useRef, useState } from "react";
import type { Annotation } from "../../contracts/annotation";
import { readableReference } from "../../core/books";
import { formatEditedDateLabel } from "../../core/dates";
import { router } from "../../platform/router/router";
import type { ModalSheetHandle } from "../../platform/sheet/types";
import { Icon } from "../../platform/view/icon";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { getAnnotationHref, getNoteHref } from "../../storage/links/app-links";
import { Spinner } from "../../ui/common/spinner";
import { SelvaSheetMastheadAction } from "../../ui/sheets/chrome-button";
import { SelvaSheetHost, type SelvaSheetRoute } from "../../ui/sheets/sheet-host";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { colors } from "../../ui/theme/theme";
import { buildHistoryEntries, formatHistorySubtitle, type HistoryEntry } from "../model/history";
import { JournalEntryCard } from "./entry-card";
import { ContextHistoryPreview } from "./preview";
import type { ContextualHistory } from "./use-contextual-history";

interface ContextHistorySheetProps {
  readonly history: Pick<
    ContextualHistory,
    "annotations" | "notes" | "loading" | "historyVisible" | "closeHistory"
  >;
  readonly anchorLabel: string | null;
}

const SNAP_POINTS = ["58%", "92%"] as const;
const MASTHEAD = { headerVariant: "masthead", titleFont: "reading" } as const;

/** What a person has written about the source in front of them, over whatever sheet shows that. */
export function ContextHistorySheet(props: ContextHistorySheetProps): ReactNode {
  const { history, anchorLabel } = props;
  const { historyVisible, closeHistory } = history;
  const sheet = useRef<ModalSheetHandle>(null);
  const [selected, setSelected] = useState<Annotation | null>(null);
  const entries = buildHistoryEntries(history.annotations, history.notes);

  const leaveFor = (href: string) => {
    closeHistory();
    router.push(href);
  };
  const openEntry = (entry: HistoryEntry) =>
    entry.kind === "note"
      ? leaveFor(getNoteHref(entry.note.noteId))
      : setSelected(entry.annotation);

  const list: SelvaSheetRoute = {
    key: `context-history:list:${anchorLabel ?? "context"}`,
    testID: "context-history-list",
    contentContainerStyle: styles.content,
    header: {
      ...MASTHEAD,
      title: "Journal",
      subtitle: formatHistorySubtitle(anchorLabel, entries.length),
      closeTestID: "context-history-close",
      trailingAccessory: (
        <SelvaSheetMastheadAction
          testID="context-history-expand"
          accessibilityLabel="Expand history"
          onPress={() => sheet.current?.snapToIndex(1)}
        >
          <Icon glyph={Maximize2} size={15} color={colors.textMuted} />
        </SelvaSheetMastheadAction>
      ),
    },
    children: <HistoryList entries={entries} loading={history.loading} onOpen={openEntry} />,
  };
  const preview: SelvaSheetRoute | null = selected && {
    key: `context-history:annotation:${selected.id}:${selected.updatedAt}`,
    testID: "context-history-preview",
    contentContainerStyle: styles.content,
    header: {
      ...MASTHEAD,
      title: "Annotation",
      subtitle: readableReference(selected.verseReference),
      closeTestID: "context-history-preview-close",
      backTestID: "context-history-preview-back",
    },
    children: (
      <ContextHistoryPreview
        annotation={selected}
        onOpenAnnotation={({ id }) => leaveFor(getAnnotationHref(id))}
      />
    ),
  };
  return (
    <SelvaSheetHost
      visible={historyVisible}
      routes={preview ? [list, preview] : [list]}
      defaultSnapPoints={SNAP_POINTS}
      index={0}
      modalRef={sheet}
      stackBehavior="push"
      keyboardBlurBehavior="none"
      onBack={() => setSelected(null)}
      onDismiss={() => {
        setSelected(null);
        closeHistory();
      }}
    />
  );
}

interface HistoryListProps {
  readonly entries: readonly HistoryEntry[];
  readonly loading: boolean;
  readonly onOpen: (entry: HistoryEntry) => void;
}

function HistoryList({ entries, loading, onOpen }: HistoryListProps): ReactNode {
  if (loading) {
    return (
      <View style={styles.notice}>
        <Spinner />
        <Text style={styles.loading}>Loading history…</Text>
      </View>
    );
  }
  if (entries.length === 0) {
    return (
      <View style={styles.notice}>
        <Text style={styles.noticeTitle}>No journal entries here yet.</Text>
        <Text>Close History and add the first thought below.</Text>
      </View>
    );
  }
  return (
    <View style={styles.entries}>
      {entries.map((entry) => (
        <JournalEntryCard
          {...nameEntry(entry)}
          key={entry.key}
          text={entry.text}
          dateLabel={formatEditedDateLabel(entry.updatedAt)}
          onPress={() => onOpen(entry)}
        />
      ))}
    </View>
  );
}

function nameEntry(entry: HistoryEntry) {
  return entry.kind === "note"
    ? {
        testID: `context-history-note-${entry.note.noteId}`,
        accessibilityLabel: `Open note ${entry.note.noteTitle}`,
      }
    : {
        testID: `context-history-row-${entry.annotation.id}`,
        accessibilityLabel: `Open entry from ${readableReference(entry.annotation.verseReference)}`,
      };
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  content: { paddingLeft: 22, paddingRight: 22, paddingTop: 4 },
  entries: { gap: 12 },
  notice: {
    minHeight: 180,
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    fontFamily: fonts.sans,
    fontSize: 13,
    textAlign: "center",
    color: colors.textMuted,
  },
  noticeTitle: { fontSize: 15, fontWeight: 700, color: colors.text },
  loading: { fontSize: 12, fontWeight: 600 },
}));
