import type { ReactNode } from "react";
import { HandleShareScreen } from "../../backup/notes/share-screen";

export default function HandleShareRoute(): ReactNode {
  return <HandleShareScreen />;
}
