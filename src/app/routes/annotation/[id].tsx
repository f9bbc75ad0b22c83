import type { ReactNode } from "react";
import { AnnotationEditorScreen } from "../../../notes/annotations/editor-screen";

export default function AnnotationRoute(): ReactNode {
  return <AnnotationEditorScreen />;
}
