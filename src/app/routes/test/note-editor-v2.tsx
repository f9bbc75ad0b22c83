import { NoteEditorV2DevScreen } from "../../../labs/note-editor/screen";

export default NoteEditorV2DevScreen;
