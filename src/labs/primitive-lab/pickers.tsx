import { Rows3 } from "lucide-react";
import { type ReactNode, useState } from "react";
import { Text } from "../../platform/view/text";
import { BibleLibraryPickerSheet } from "../../reader/books/picker-sheet";
import { FieldHeader } from "../../settings/primitives/field";
import { OptionCopy, PressableSurface } from "../../settings/primitives/options";
import { SurfaceCard } from "../../ui/common/surface-card";
import { LabSection, labStyles } from "./pieces";

export function Pickers(): ReactNode {
  const [isOpen, setOpen] = useState(false);
  const [{ book, chapter }, setSelection] = useState({ book: "John", chapter: 3 });
  return (
    <LabSection
      label="Choice & picker patterns"
      helper="Segmented first, sheet when depth is needed"
      icon={Rows3}
    >
      <SurfaceCard style={labStyles.card}>
        <FieldHeader label="Current rule" helper="No generic dropdown yet" />
        <Text style={labStyles.prose}>
          Selvandrine currently prefers segmented controls for small inline choice, popup menus for
          compact overflow, and sheets for deeper browse/search selection. There is no canonical
          generic dropdown/select primitive in the app today.
        </Text>
      </SurfaceCard>
      <PressableSurface active={false} onPress={() => setOpen(true)}>
        <OptionCopy
          label="Open picker sheet"
          body={`BibleLibraryPickerSheet demo · current selection ${book} ${chapter}`}
          active={false}
        />
      </PressableSurface>
      <BibleLibraryPickerSheet
        visible={isOpen}
        initialBook={book}
        highlightedChapter={chapter}
        onClose={() => setOpen(false)}
        onSelectChapter={(nextBook, nextChapter) => {
          setSelection({ book: nextBook, chapter: nextChapter });
          setOpen(false);
        }}
      />
    </LabSection>
  );
}
