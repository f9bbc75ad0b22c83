import { useMemo } from "react";
import { useStore } from "zustand";
import { appUi$ } from "../../core/state/app-ui";
import { getScriptureChapterSync } from "../../repositories/scripture/scripture-repository";
import { buildChapterBlocks, type ChapterBlock } from "./chapter-blocks";

type ChapterContent =
  | { readonly kind: "ready"; readonly blocks: readonly ChapterBlock[] }
  /** The start-up cover still lies over everything. */
  | { readonly kind: "preparing" }
  | { readonly kind: "missing"; readonly reason: string }
  | { readonly kind: "library-closed"; readonly reason: string };

/** Reads the chapter in the frame that asks for it. */
export function useChapter(book: string, chapter: number): ChapterContent {
  const { status, error } = useStore(appUi$, ({ bootstrap }) => bootstrap);
  return useMemo(() => {
    if (status === "error") return { kind: "library-closed", reason: error ?? "" };
    if (status !== "ready") return { kind: "preparing" };
    return readChapter(book, chapter);
  }, [book, chapter, status, error]);
}

function readChapter(book: string, chapter: number): ChapterContent {
  try {
    const content = getScriptureChapterSync(book, chapter);
    return content
      ? { kind: "ready", blocks: buildChapterBlocks(content.verses) }
      : { kind: "preparing" };
  } catch (error) {
    return { kind: "missing", reason: error instanceof Error ? error.message : String(error) };
  }
}
