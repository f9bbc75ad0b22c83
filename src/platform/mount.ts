import type { ReactNode } from "react";
import { createRoot } from "react-dom/client";
import "./view/base.css";

export function mountApp(app: ReactNode): void {
  const root = document.getElementById("root");
  if (!root) throw new Error("The page has no place for the app.");
  // Not in React's strict mode: it restarts the effects of every screen that comes back into view, and
  // the navigators inside forget the way back.
  createRoot(root).render(app);
}

/** Takes away the picture that the page shows before any script has run. */
export function hideSplash(): void {
  document.getElementById("splash")?.remove();
}
