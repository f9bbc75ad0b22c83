import { type ReactNode, useLayoutEffect, useRef } from "react";
import { useSharedValue } from "../../../../platform/motion/use-shared-value";
import type { Style, ViewHandle } from "../../../../platform/view/types";
import { View } from "../../../../platform/view/view";
import { useAdaptiveLayout } from "../../../../ui/theme/adaptive-layout";
import { useAppTheme } from "../../../../ui/theme/appearance";
import { NotesFolderPickerTray } from "../../../journal/folders/picker-tray";
import { useNoteFolder } from "../../../journal/folders/use-note-folder";
import type { NoteEditorScreenInputs } from "../../choice/screen-inputs";
import { useNoteSearchActivity } from "../../shared/frame/use-search-activity";
import { WordStudySheet } from "../../shared/frame/word-study-sheet";
import { getNoteEditorDocumentColumnAlignment } from "../../shared/model/layout";
import type { InitialPlace } from "../../shared/model/route-params";
import {
  NotePaperBackdrop,
  NotePaperHeaderBandDots,
  useNotePaper,
} from "../../shared/paper/note-paper";
import { useEditorScreenController } from "../controller/hooks";
import { EditorDocumentCanvas } from "./canvas";
import { ConsultDock } from "./consult-dock";
import { LiveComposer } from "./live-composer";
import { LiveHeader } from "./live-header";
import { useCloseKeys, useEditorPresence, useInitialPlace } from "./use-editor-presence";

interface EditorScreenViewProps {
  readonly inputs: NoteEditorScreenInputs;
  readonly initialPlace: InitialPlace | null;
  readonly onBack: () => void;
}

const FILL: Style = { flex: 1, minWidth: 0 };

export function EditorScreenView({
  inputs,
  initialPlace,
  onBack,
}: EditorScreenViewProps): ReactNode {
  const { openNote, previews, wordStudy } = useEditorScreenController();
  const { colors } = useAppTheme();
  const { isWide, isRegular, hasPersistentDetail } = useAdaptiveLayout();
  const embedded = Boolean(inputs.embedded);
  const hasWholeDesk = inputs.deskWidth?.state === "whole";
  const alignment = getNoteEditorDocumentColumnAlignment({
    embedded,
    hasPersistentDetail,
    hasWholeDesk,
  });
  const paper = useNotePaper();
  const scrollY = useSharedValue(0);
  const composer = useRef<ViewHandle>(null);
  const filing = useNoteFolder(openNote.noteId);
  useEditorPresence();
  useInitialPlace(initialPlace);
  useCloseKeys();
  useNoteSearchActivity(openNote);
  useLayoutEffect(
    () => previews.setDensity(isRegular ? "regular" : "compact"),
    [previews, isRegular],
  );

  return (
    <View
      style={[FILL, { overflow: "clip", backgroundColor: colors.background }]}
      role={embedded ? undefined : "main"}
      testID="note-editor-screen"
    >
      <NotePaperBackdrop {...paper} backgroundColor={colors.background} suppressDots />
      <View>
        <NotePaperHeaderBandDots {...paper} scrollY={scrollY} />
        <LiveHeader
          inputs={inputs}
          isWide={isWide}
          contentAlignment={alignment}
          folderName={filing.folderName}
          onBack={onBack}
        />
      </View>
      <View style={FILL}>
        <EditorDocumentCanvas
          alignment={alignment}
          scrollY={scrollY}
          composer={composer}
          noteFolder={{ name: filing.folderName, onPress: filing.openPicker }}
        />
        <LiveComposer viewRef={composer} />
      </View>
      {!embedded && <ConsultDock />}
      <WordStudySheet wordStudy={wordStudy} />
      <NotesFolderPickerTray
        visible={filing.isPickerOpen}
        isRecorded
        title="File in"
        testID="note-editor-folder-tray"
        folders={filing.folders}
        selectedFolderId={filing.folderId}
        onSelect={filing.selectFolder}
        onCreateFolder={filing.createFolder}
        onClose={filing.closePicker}
      />
    </View>
  );
}
