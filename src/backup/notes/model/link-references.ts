import { BIBLE_BOOKS, isValidChapter } from "../../../core/books";
import { tokenizeNoteContent } from "../../../core/note-text/mentions";
import { parseReference } from "../../../core/references";

const SHORT_NAMES = `Gen,Ex,Exod,Lev,Num,Deut,Josh,Judg,Ps,Psa,Psalm,Prov,Eccl,Song,SOS,Isa,Jer,Lam,
Ezek,Dan,Hos,Ob,Obad,Mic,Nah,Hab,Zeph,Hag,Zech,Mal,Mat,Matt,Mk,Lk,Luk,Jn,Joh,Ac,Rom,1 Cor,2 Cor,Gal,
Eph,Phil,Php,Col,1 Thes,2 Thes,1 Thess,2 Thess,1 Tim,2 Tim,Tit,Phm,Phlm,Heb,Jas,Jam,1 Pet,2 Pet,
1 Jn,2 Jn,3 Jn,Jude,Rev`.split(/,\s*/);

const NAMES = [...new Set([...BIBLE_BOOKS, ...SHORT_NAMES])].sort((a, b) => b.length - a.length);
const CANDIDATE = new RegExp(
  String.raw`(?<![a-z\d@])(${NAMES.join("|")})\s+(\d{1,3})[:.](\d{1,3})(?:\s*[-–—]\s*(\d{1,3}))?(?![a-z\d])`,
  "gi",
);

/** Turns "jn 3:16" into the mention "@John 3:16". */
export function linkPlainScriptureReferences(text: string): string {
  // Most lines name no verse, and this is far cheaper than trying every book.
  if (!/\d[:.]\d/.test(text)) return text;
  const mentions = tokenizeNoteContent(text).filter(({ type }) => type === "reference");
  return text.replace(
    CANDIDATE,
    (typed, book: string, chapter: string, verse: string, last: string | undefined, at: number) => {
      if (mentions.some(({ start, end }) => at >= start && at < end)) return typed;
      const found = parseReference(`${book} ${chapter}:${verse}${last ? `-${last}` : ""}`);
      if (!found || !isValidChapter(found.book, found.chapter)) return typed;
      const inOrder = found.verse >= 1 && (found.endVerse ?? found.verse) >= found.verse;
      return inOrder ? `@${found.fullRef}` : typed;
    },
  );
}
