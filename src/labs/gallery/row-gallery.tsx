/*
 * Shows the rows that list notes and the rows that surround a note, filled with sample content.
 * LedgerGallery sets several kinds of ledger row above the bare glyphs for the same four kinds,
 * and ContextGallery stacks a tab rail, reference rows, a journal entry, sheet rows and chips.
 * Both spread galleryTheme into the components they show, so theme and font map come from one
 * place. State is local to the two sections: a selected flag in the first and the active tab in
 * the second.
 */
import { ChevronRight, Link } from "lucide-react";
import { type ReactNode, useState } from "react";
import { Icon } from "../../platform/view/icon";
import { View } from "../../platform/view/view";
import { NotesLedgerKindGlyph } from "../../ui/paper/ledger-glyphs";
import {
  NotesContextReferenceRow,
  type NotesContextTab,
  NotesContextTabRail,
  NotesJournalSectionLabel,
} from "../../ui/paper/notes-context";
import {
  NotesEditorSheetChip,
  NotesEditorSheetChips,
  NotesEditorSheetRow,
} from "../../ui/paper/notes-editor-sheet";
import { NotesJournalEntry } from "../../ui/paper/notes-journal-entry";
import { NotesLedgerRow } from "../../ui/paper/notes-ledger-row";
import { GallerySection, galleryTheme } from "./gallery-section";

/**
 * The rows differ in which optional props they pass, so that sparse and full layouts can be
 * compared: the first note has folder, references, counts, age and a pin, while the question has a
 * body and one reference. When a prop is added to the row, extend one sample and leave another
 * without it, to keep both cases in view.
 */
export function LedgerGallery(): ReactNode {
  // Belongs to the last row alone, the one that passes a selection object. It starts true, so the
  // chosen look is visible at once, and pressing the row flips it to { selected: false } and back.
  // The object stays present in both states, which keeps "not chosen" apart from "no selection
  // going on".
  const [isSelected, setIsSelected] = useState(true);
  return (
    <GallerySection title="Ledger">
      <View>
        <NotesLedgerRow
          {...galleryTheme}
          kind="note"
          title="The light that shines"
          body="John begins where Genesis begins, but goes further back: before there was anything to light, there was the light."
          folder="Gospels"
          references="John 1:5"
          counts="2 links"
          age="3 d"
          pinned
          onPress={() => {}}
        />
        <NotesLedgerRow
          {...galleryTheme}
          kind="annotation"
          reference="John 1:14"
          body="He pitched his tent among us."
          age="5 d"
          onPress={() => {}}
        />
        <NotesLedgerRow
          {...galleryTheme}
          kind="prayer"
          settled
          body="For Anna, and for the long road home."
          age="2 w"
          onPress={() => {}}
        />
        <NotesLedgerRow
          {...galleryTheme}
          kind="question"
          body="Why does the darkness not understand it?"
          references="John 1:5"
          onPress={() => {}}
        />
        <NotesLedgerRow
          {...galleryTheme}
          kind="note"
          title="To be moved"
          body="A row that is being chosen."
          selection={{ selected: isSelected }}
          bordered={false}
          onPress={() => setIsSelected(!isSelected)}
        />
      </View>
      <View style={{ flexDirection: "row", gap: 18, alignItems: "center" }}>
        <NotesLedgerKindGlyph kind="note" color={galleryTheme.theme.color.amberStrong} />
        <NotesLedgerKindGlyph kind="annotation" color={galleryTheme.theme.color.textSecondary} />
        <NotesLedgerKindGlyph kind="prayer" color={galleryTheme.theme.color.textSecondary} />
        <NotesLedgerKindGlyph kind="question" color={galleryTheme.theme.color.textSecondary} />
      </View>
    </GallerySection>
  );
}

/**
 * Types both the tab state and the list of tabs, so a value has to be spelled alike in the two.
 * The compiler does not ask for an entry per member: a name added here needs its own line in TABS
 * before it can appear in the rail.
 */
type Tab = "outline" | "links";
/**
 * The second count is zero on purpose of display: it lets the rail be seen with an empty tab
 * beside a filled one.
 */
const TABS: readonly NotesContextTab<Tab>[] = [
  { value: "outline", label: "Outline", count: 4 },
  { value: "links", label: "Links", count: 0 },
];

/**
 * The active tab feeds back into the rail and nowhere else. The rows below do not depend on it, so
 * switching from "outline" to "links" moves the mark in the rail and leaves the content as it is.
 */
export function ContextGallery(): ReactNode {
  const { textMuted, textSecondary } = galleryTheme.theme.color;
  const [tab, setTab] = useState<Tab>("outline");
  // One element serves both reference rows and the journal entry. React elements are immutable
  // descriptions, so the same one can be placed several times and yields a separate icon in each
  // spot.
  const chevron = <Icon glyph={ChevronRight} size={16} color={textMuted} />;
  return (
    <GallerySection title="Context rows">
      <NotesContextTabRail
        {...galleryTheme}
        tabs={TABS}
        active={tab}
        onChange={setTab}
        testID="gallery-tabs"
      />
      <View>
        <NotesJournalSectionLabel {...galleryTheme}>Connected notes</NotesJournalSectionLabel>
        <NotesContextReferenceRow
          {...galleryTheme}
          icon={<Icon glyph={Link} size={16} color={textSecondary} />}
          label="The light that shines"
          kind="Note"
          preview="John begins where Genesis begins, but goes further back."
          chevron={chevron}
          onPress={() => {}}
        />
        <NotesContextReferenceRow
          {...galleryTheme}
          label="Genesis 1:3"
          labelFamily="body"
          kind="Mention"
          preview="God said, “Let there be light,” and there was light."
          unlinked
          chevron={chevron}
          onPress={() => {}}
        />
        <NotesJournalEntry
          {...galleryTheme}
          title="Walking with John"
          titleTone="accent"
          date="12 Dec"
          metadata="Journal · 4 min"
          summary="What the first chapter leaves unsaid, and the seventh says."
          chevron={chevron}
          onPress={() => {}}
        />
      </View>
      <View>
        <NotesEditorSheetRow {...galleryTheme} label="Folder" value="Gospels" tone="accent" />
        <NotesEditorSheetRow {...galleryTheme} label="Changed" value="Yesterday at 21:14" />
        <NotesEditorSheetRow
          {...galleryTheme}
          multiline
          label="Mentions"
          value="John 1:5, Genesis 1:3, Isaiah 9:2 and two more places"
        />
      </View>
      <NotesEditorSheetChips>
        <NotesEditorSheetChip {...galleryTheme}>Light</NotesEditorSheetChip>
        <NotesEditorSheetChip {...galleryTheme}>Creation</NotesEditorSheetChip>
        <NotesEditorSheetChip {...galleryTheme} dashed>
          Add a theme
        </NotesEditorSheetChip>
      </NotesEditorSheetChips>
    </GallerySection>
  );
}
