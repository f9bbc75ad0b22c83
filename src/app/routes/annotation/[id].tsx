import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../shell/screen/unbuilt-screen";

export default function AnnotationRoute(): ReactNode {
  return <UnbuiltScreen title="Annotation" sentence="The annotation editor is not built yet." />;
}
