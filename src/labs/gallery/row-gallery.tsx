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
import { GallerySection, useGalleryTheme } from "./gallery-section";

export function LedgerGallery(): ReactNode {
  const themed = useGalleryTheme();
  const [isSelected, setIsSelected] = useState(true);
  return (
    <GallerySection title="Ledger">
      <View>
        <NotesLedgerRow
          {...themed}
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
          {...themed}
          kind="annotation"
          reference="John 1:14"
          body="He pitched his tent among us."
          age="5 d"
          onPress={() => {}}
        />
        <NotesLedgerRow
          {...themed}
          kind="prayer"
          settled
          body="For Anna, and for the long road home."
          age="2 w"
          onPress={() => {}}
        />
        <NotesLedgerRow
          {...themed}
          kind="question"
          body="Why does the darkness not understand it?"
          references="John 1:5"
          onPress={() => {}}
        />
        <NotesLedgerRow
          {...themed}
          kind="note"
          title="To be moved"
          body="A row that is being chosen."
          selection={{ selected: isSelected }}
          bordered={false}
          onPress={() => setIsSelected(!isSelected)}
        />
      </View>
      <View style={{ flexDirection: "row", gap: 18, alignItems: "center" }}>
        <NotesLedgerKindGlyph kind="note" color={themed.theme.color.amberStrong} />
        <NotesLedgerKindGlyph kind="annotation" color={themed.theme.color.textSecondary} />
        <NotesLedgerKindGlyph kind="prayer" color={themed.theme.color.textSecondary} />
        <NotesLedgerKindGlyph kind="question" color={themed.theme.color.textSecondary} />
      </View>
    </GallerySection>
  );
}

type Tab = "outline" | "links";
const TABS: readonly NotesContextTab<Tab>[] = [
  { value: "outline", label: "Outline", count: 4 },
  { value: "links", label: "Links", count: 0 },
];

export function ContextGallery(): ReactNode {
  const themed = useGalleryTheme();
  const { textMuted, textSecondary } = themed.theme.color;
  const [tab, setTab] = useState<Tab>("outline");
  const chevron = <Icon glyph={ChevronRight} size={16} color={textMuted} />;
  return (
    <GallerySection title="Context rows">
      <NotesContextTabRail
        {...themed}
        tabs={TABS}
        active={tab}
        onChange={setTab}
        testID="gallery-tabs"
      />
      <View>
        <NotesJournalSectionLabel {...themed}>Connected notes</NotesJournalSectionLabel>
        <NotesContextReferenceRow
          {...themed}
          icon={<Icon glyph={Link} size={16} color={textSecondary} />}
          label="The light that shines"
          kind="Note"
          preview="John begins where Genesis begins, but goes further back."
          chevron={chevron}
          onPress={() => {}}
        />
        <NotesContextReferenceRow
          {...themed}
          label="Genesis 1:3"
          labelFamily="body"
          kind="Mention"
          preview="God said, “Let there be light,” and there was light."
          unlinked
          chevron={chevron}
          onPress={() => {}}
        />
        <NotesJournalEntry
          {...themed}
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
        <NotesEditorSheetRow {...themed} label="Folder" value="Gospels" tone="accent" />
        <NotesEditorSheetRow {...themed} label="Changed" value="Yesterday at 21:14" />
        <NotesEditorSheetRow
          {...themed}
          multiline
          label="Mentions"
          value="John 1:5, Genesis 1:3, Isaiah 9:2 and two more places"
        />
      </View>
      <NotesEditorSheetChips>
        <NotesEditorSheetChip {...themed}>Light</NotesEditorSheetChip>
        <NotesEditorSheetChip {...themed}>Creation</NotesEditorSheetChip>
        <NotesEditorSheetChip {...themed} dashed>
          Add a theme
        </NotesEditorSheetChip>
      </NotesEditorSheetChips>
    </GallerySection>
  );
}
