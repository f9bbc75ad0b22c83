import { PenLine } from "lucide-react";
import type { ReactNode } from "react";
import { router } from "../../platform/router/router";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { expandWorkspaceShelf } from "../../shell/workspace/model/expander";
import { usePinnedNote } from "../../shell/workspace/use-pinned-note";
import { NotesLedgerRow } from "../../ui/paper/notes-ledger-row";
import { deskInk } from "../../ui/theme/desk-ink";
import { fontFamilyMap, mobileTheme } from "../../ui/theme/theme";
import { type DeskThoughts, type HomeDeskThought, resolveHomeThoughtRows } from "../model/thoughts";
import { deskStyles as styles } from "./styles";

interface ThoughtsRailProps {
  readonly thoughts: DeskThoughts;
  readonly onCreateNote: () => void;
}

export function ThoughtsRail({ thoughts, onCreateNote }: ThoughtsRailProps): ReactNode {
  const { note, resolved } = usePinnedNote();
  const { latest, total } = thoughts;
  const { rows, pinnedKey } = resolveHomeThoughtRows(latest, resolved ? note : null, Date.now());
  if (rows.length === 0) {
    return (
      <Pressable
        testID="home-thoughts-empty"
        onPress={onCreateNote}
        style={({ pressed }) => [styles.seed, pressed && styles.pressed]}
      >
        <Icon glyph={PenLine} size={15} color={deskInk.sage} />
        <Text style={styles.seedLabel}>Your first thought is waiting</Text>
      </Pressable>
    );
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
            <Text style={styles.bandAction}>{`See all ${total}`}</Text>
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
