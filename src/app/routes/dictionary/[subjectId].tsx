import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../shell/screen/unbuilt-screen";

export default function DictionarySubjectRoute(): ReactNode {
  return <UnbuiltScreen title="Dictionary" sentence="The dictionary is not built yet." />;
}
