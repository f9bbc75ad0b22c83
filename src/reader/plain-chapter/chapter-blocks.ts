import type { BibleVerseBreak } from "../../contracts/scripture-chapter";
import type { ScriptureVerse } from "../../repositories/scripture/scripture-repository";

/** What one verse gives to a paragraph or a line. */
export interface VersePiece {
  readonly verse: number;
  readonly text: string;
  /** The verse begins here, so its number stands before the text. */
  readonly isFirst: boolean;
}

export type ChapterBlock =
  | { readonly kind: "heading"; readonly level: number; readonly text: string }
  /** What stands above a psalm: its author, its occasion, its melody. */
  | { readonly kind: "superscription"; readonly text: string }
  | { readonly kind: "paragraph"; readonly pieces: readonly VersePiece[] }
  | {
      readonly kind: "line";
      /** 1 for the first line of a couplet, 2 for the one that answers it. */
      readonly indent: number;
      readonly startsStanza: boolean;
      readonly pieces: readonly VersePiece[];
    };

/** The chapter as it is set on the page. Verses run on until something begins anew. */
export function buildChapterBlocks(verses: readonly ScriptureVerse[]): ChapterBlock[] {
  const blocks: ChapterBlock[] = [];
  let open: VersePiece[] | null = null;
  const begin = ({ kind, indent }: Pick<BibleVerseBreak, "kind" | "indent">) => {
    const pieces: VersePiece[] = [];
    if (indent === 0) blocks.push({ kind: "paragraph", pieces });
    else blocks.push({ kind: "line", indent, startsStanza: kind === "paragraph", pieces });
    open = pieces;
    return pieces;
  };

  for (const verse of verses) {
    for (const { text, level } of verse.headings ?? []) {
      blocks.push({ kind: "heading", level, text });
      open = null;
    }
    if (verse.superscription) {
      blocks.push({ kind: "superscription", text: verse.superscription });
      open = null;
    }
    const text = textOf(verse);
    const breaks = verse.breaks ?? [];
    let isFirst = true;
    const add = (pieces: VersePiece[], start: number, end: number | undefined) => {
      const part = text.slice(start, end).trim();
      if (part === "") return;
      pieces.push({ verse: verse.verse, text: part, isFirst });
      isFirst = false;
    };
    const runsOnTo = breaks[0]?.at;
    if (runsOnTo !== 0) add(open ?? begin({ kind: "paragraph", indent: 0 }), 0, runsOnTo);
    for (const [index, next] of breaks.entries()) {
      add(begin(next), next.at, breaks[index + 1]?.at);
    }
  }
  return blocks.filter((block) => !("pieces" in block) || block.pieces.length > 0);
}

function textOf({ runs, textHtml }: ScriptureVerse): string {
  return runs?.length ? runs.map((run) => run.text).join("") : textHtml.replace(/<[^>]*>/g, "");
}
