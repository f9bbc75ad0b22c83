import type { ReactNode } from "react";
import { DictionarySubjectScreen } from "../../../entries/dictionary-subject/screen";

export default function DictionarySubjectRoute(): ReactNode {
  return <DictionarySubjectScreen />;
}
