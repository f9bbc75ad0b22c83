import type { ReactNode } from "react";
import { HandleShareScreen } from "../../library/notes/share-screen";

export default function HandleShareRoute(): ReactNode {
  return <HandleShareScreen />;
}
