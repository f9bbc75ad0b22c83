import { ChevronRight } from "lucide-react";
import { type ReactNode, useState } from "react";
import type { Annotation } from "../../contracts/annotation";
import type { Note } from "../../contracts/note";
import { readableReference } from "../../core/books";
import { Icon } from "../../platform/view/icon";
import { View } from "../../platform/view/view";
import { getAnnotationQuotePreview } from "../../storage/display/annotation-text";
import { getNoteHref } from "../../storage/links/app-links";
import { NotesContextReferenceRow, NotesJournalSectionLabel } from "../../ui/paper/notes-context";
import { fontFamilyMap, mobileTheme, paper } from "../../ui/theme/theme";
import { TransclusionExcerpt } from "../../ui/verse-cards/excerpt";

// What the annotation's screen and its preview both show.

interface AnchorExcerptProps {
  readonly annotation: Annotation;
  readonly reference: string;
  readonly testID: string;
}

export function AnchorExcerpt({ annotation, reference, testID }: AnchorExcerptProps): ReactNode {
  const [isExpanded, setIsExpanded] = useState(false);
  const toggle = () => setIsExpanded(!isExpanded);
  const text = getAnnotationQuotePreview(annotation);
  return (
    <TransclusionExcerpt
      item={{ id: annotation.id, reference: readableReference(reference), status: "ready", text }}
      state={isExpanded ? "expanded" : "collapsed"}
      onPress={toggle}
      onOpenMore={toggle}
      testID={testID}
    />
  );
}

interface ConnectedNotesProps {
  readonly heading: string;
  readonly notes: readonly Note[];
  readonly onOpen: (href: string) => void;
}

export function ConnectedNotes({ heading, notes, onOpen }: ConnectedNotesProps): ReactNode {
  const themed = { theme: mobileTheme, fontFamilyMap };
  const { colors } = paper;
  return (
    <View style={{ paddingTop: 10 }}>
      <NotesJournalSectionLabel {...themed}>{heading}</NotesJournalSectionLabel>
      {notes.map((note) => (
        <NotesContextReferenceRow
          {...themed}
          key={note.id}
          testID={`annotation-connected-note-${note.id}`}
          label={note.title}
          labelFamily="body"
          kind="Note"
          preview="Open linked note"
          chevron={<Icon glyph={ChevronRight} size={16} color={colors.inkGhost} />}
          bordered={note !== notes.at(-1)}
          onPress={() => onOpen(getNoteHref(note.id))}
        />
      ))}
    </View>
  );
}
