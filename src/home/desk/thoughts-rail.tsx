import type { ReactNode } from "react";
import { formatNumber } from "../../core/text";
import { router } from "../../platform/router/router";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { expandWorkspaceShelf } from "../../shell/workspace/model/expander";
import { usePinnedNote } from "../../shell/workspace/use-pinned-note";
import { createLateModule, useLateModule } from "../../ui/common/late-module";
import { NotesLedgerRow } from "../../ui/paper/notes-ledger-row";
import { fontFamilyMap, mobileTheme } from "../../ui/theme/theme";
import { type DeskThoughts, type HomeDeskThought, resolveHomeThoughtRows } from "../model/thoughts";
import { deskStyles as styles } from "./styles";

// Most people have written something, and so never need it.
const emptyModule = createLateModule(() => import("./no-thoughts"));

interface ThoughtsRailProps {
  readonly thoughts: DeskThoughts;
  readonly onCreateNote: () => void;
}

export function ThoughtsRail({ thoughts, onCreateNote }: ThoughtsRailProps): ReactNode {
  const { note, resolved } = usePinnedNote();
  const { latest, total, isDamaged } = thoughts;
  const { rows, pinnedKey } = resolveHomeThoughtRows(latest, resolved ? note : null, Date.now());
  const late = useLateModule(emptyModule, rows.length === 0);
  if (rows.length === 0) {
    if (!late) return <View style={styles.seedSpace} />;
    return <late.NoThoughts isDamaged={isDamaged} onCreateNote={onCreateNote} />;
  }
  return (
    <>
      <View style={styles.thoughtStack}>
        {rows.map((item) => (
          <ThoughtRow key={item.key} item={item} pinned={item.key === pinnedKey} />
        ))}
      </View>
      {latest.length > 0 && total > 0 && (
        <View testID="home-thoughts-footer" style={styles.thoughtsFooter}>
          <Pressable
            hitSlop={12}
            onPress={() => router.push("/notes")}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <Text style={styles.bandAction}>{`See all ${formatNumber(total)}`}</Text>
          </Pressable>
        </View>
      )}
    </>
  );
}

interface ThoughtRowProps {
  readonly item: HomeDeskThought;
  readonly pinned: boolean;
}

function ThoughtRow({ item, pinned }: ThoughtRowProps): ReactNode {
  const { kind, title, preview, dateLabel, href } = item;
  const isNote = kind === "note";
  const noun = pinned ? "pinned note" : isNote ? "note" : "mark";
  return (
    <NotesLedgerRow
      testID="home-thought"
      theme={mobileTheme}
      fontFamilyMap={fontFamilyMap}
      accessibilityLabel={`Open ${noun} ${title}`}
      accessibilityHint={preview || undefined}
      kind={kind}
      pinned={pinned}
      age={dateLabel}
      title={isNote ? title : null}
      reference={isNote ? null : title}
      body={preview || null}
      onPress={() => {
        if (!pinned || !expandWorkspaceShelf()) router.push(href);
      }}
    />
  );
}
