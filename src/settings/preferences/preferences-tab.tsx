import type { ReactNode } from "react";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { DiscoverPreferenceToggle } from "./discover";
import { NoteEditorEngineControls } from "./note-editor";
import { NotePaperControls } from "./note-paper";
import { ReaderAppearanceControls } from "./reader-appearance";
import { ThemePreferenceToggle } from "./theme";
import { NoteInlineReferenceControls } from "./verse-links";
import { WordUnderlineControls } from "./word-underline";

const SECTIONS: Style = { gap: 30, paddingTop: 22 };

export function PreferencesTab(): ReactNode {
  return (
    <View style={SECTIONS}>
      <DiscoverPreferenceToggle />
      <ThemePreferenceToggle />
      <ReaderAppearanceControls />
      <WordUnderlineControls />
      <NoteEditorEngineControls />
      <NotePaperControls />
      <NoteInlineReferenceControls />
    </View>
  );
}
