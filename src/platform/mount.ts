import { createElement, type ReactNode, StrictMode } from "react";
import { createRoot } from "react-dom/client";

export function mountApp(app: ReactNode): void {
  const root = document.getElementById("root");
  if (!root) throw new Error("The page has no place for the app.");
  createRoot(root).render(createElement(StrictMode, null, app));
}

/** Takes away the picture that the page shows before any script has run. */
export function hideSplash(): void {
  document.getElementById("splash")?.remove();
}
