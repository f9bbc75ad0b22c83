import type { ReactNode } from "react";
import { LibraryCopiesScreen } from "../../backup/recovery/copies-screen";

export default function LibraryCopiesRoute(): ReactNode {
  return <LibraryCopiesScreen />;
}
