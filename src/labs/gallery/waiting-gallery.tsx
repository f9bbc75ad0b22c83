import { type ReactNode, useState } from "react";
import { NoteEditorConsultDock } from "../../notes/editor/consult/dock";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { PassageTransclusionCarousel } from "../../study/panel/transclusions";
import type { DockConsultTab } from "../../ui/dock/types";
import { SelvaPanelLayoutView } from "../../ui/sheets/panels";
import { colors, fonts } from "../../ui/theme/theme";
import { GalleryNote, GallerySection } from "./gallery-section";

const PASSAGES = [
  { reference: "John 3:16", text: "For God so loved the world that he gave his only Son." },
  { reference: "Psalm 23:1", text: "The Lord is my shepherd; I shall lack nothing." },
];
const ROW: Style = { flexDirection: "row", gap: 8 };
const PANE: Style = {
  padding: 14,
  borderRadius: 12,
  backgroundColor: colors.surfaceElevated,
  fontFamily: fonts.sans,
  fontSize: 14,
  color: colors.text,
};

/** Pieces that no screen shows yet. */
export function WaitingGallery(): ReactNode {
  const [tab, setTab] = useState<DockConsultTab | null>(null);
  const [isOpen, setOpen] = useState(false);
  return (
    <GallerySection title="Waiting for a screen">
      <NoteEditorConsultDock
        activeTab={tab}
        outlineCount={2}
        onToggleTab={(next) => setTab(next === tab ? null : next)}
      >
        <GalleryNote>Each tab keeps its place.</GalleryNote>
      </NoteEditorConsultDock>
      <PassageTransclusionCarousel items={PASSAGES} onPressPassage={() => {}} />
      <View style={ROW}>
        <SelvaPanelLayoutView style={{ flex: 1 }}>
          <Pressable style={PANE} onPress={() => setOpen(!isOpen)}>
            <Text>{isOpen ? "Close the other pane" : "Open another pane"}</Text>
          </Pressable>
        </SelvaPanelLayoutView>
        {isOpen && (
          <SelvaPanelLayoutView style={{ flex: 1 }}>
            <Text style={PANE}>The other pane</Text>
          </SelvaPanelLayoutView>
        )}
      </View>
    </GallerySection>
  );
}
