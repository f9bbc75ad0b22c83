import { groupBy } from "../../../src/core/group";
import type { BookArticle, BuildInput } from "../../pipeline/types";
import { readTyndaleDictionary } from "../../readers/tyndale-dictionary";
import { lookupKey } from "../../texts/links";
import type { Entity } from "../entities/entities";
import type { ArticleResource } from "../entities/resources";
import { divideBookArticle, findBookPiece } from "./book-articles";
import { describePiece, linkBlocks, TYNDALE_DICTIONARY } from "./describe";
import { matchPieces, readCitations } from "./matching";
import { cutIntoPieces, isSpelling, linksOf, type Piece, type Pieces } from "./pieces";
import { buildProfiles, type Profile } from "./profiles";
import { topicKey } from "./titles";

/** An article that is about no person, place or event of ours. */
export interface ModernTopic {
  readonly piece: Piece;
  readonly resource: ArticleResource;
  /** Titles that only point to it. */
  readonly otherNames: readonly string[];
  readonly cited: ReadonlySet<string>;
}

export interface ModernArticles {
  readonly ofEntities: ReadonlyMap<Entity, { resources: ArticleResource[]; spellings: string[] }>;
  readonly topics: readonly ModernTopic[];
  /** By OSIS book. */
  readonly ofBooks: ReadonlyMap<string, BookArticle>;
  /** What only links lead to, such as the whole article on all who are called Nadab. */
  readonly linked: readonly ArticleResource[];
  readonly profiles: readonly Profile[];
  /** Of every title that the dictionary lists, as `topicKey` gives them. */
  readonly titles: ReadonlySet<string>;
}

/** Cited in a passage of more verses than nine, a verse is the setting and not the subject. */
const CLOSELY_CITED = 1 / 3;

/** The dictionary and the profiles, each text given to what it is about. */
export function buildModernArticles(
  input: BuildInput,
  entities: readonly Entity[],
): ModernArticles {
  const { bible } = input;
  const pieces = cutIntoPieces(readTyndaleDictionary(input));
  const articles = pieces.all.filter(({ kind }) => kind === "article");
  const matched = matchPieces(bible, entities, pieces);
  const books = bible.books.flatMap((book) => {
    const piece = findBookPiece(book, articles);
    return piece ? [{ book, piece }] : [];
  });
  const pointers = groupBy(articles, (article) => pieces.explain(article));
  const pointersTo = (piece: Piece) => (pointers.get(piece) ?? []).filter((it) => it !== piece);

  const taken = new Set([...[...matched.values()].flat(), ...books.map(({ piece }) => piece)]);
  const ofNamesakes = new Set(
    [...taken].filter(({ kind }) => kind === "part").map(({ article }) => article),
  );
  const topics = [...pointers.keys()]
    .filter((piece) => piece !== null)
    .filter((piece) => !taken.has(piece) && piece.kind !== "part" && !ofNamesakes.has(piece.id));

  return {
    ofEntities: new Map(
      Array.from(matched, ([entity, own]) => [
        entity,
        {
          resources: own.map((piece) => describePiece(piece, pieces)),
          spellings: own
            .flatMap((piece) => [piece, ...pointersTo(piece).filter(isSpelling)])
            .flatMap(({ names }) => names),
        },
      ]),
    ),
    topics: topics.map((piece) => ({
      piece,
      resource: describePiece(piece, pieces, pointersTo(piece)),
      otherNames: pointersTo(piece).map(({ title }) => title),
      cited: new Set(
        [...readCitations(bible, piece.blocks)]
          .filter(([, weight]) => weight >= CLOSELY_CITED)
          .map(([osis]) => osis),
      ),
    })),
    ofBooks: new Map(
      books.map(({ book, piece }, index) => [
        book.osis,
        {
          title: piece.title,
          source: TYNDALE_DICTIONARY,
          // A key that two books claim would lead to neither.
          lookupKey:
            books.findIndex((other) => other.piece === piece) === index
              ? lookupKey(TYNDALE_DICTIONARY.code, piece.id)
              : null,
          sections: divideBookArticle(book, linkBlocks(piece, pieces)),
          maps: piece.blocks.flatMap(({ maps = [] }) => maps),
        },
      ]),
    ),
    linked: findLinked(pieces, [...taken, ...topics]).map((piece) => describePiece(piece, pieces)),
    profiles: buildProfiles(input, entities),
    titles: new Set(articles.flatMap(({ names }) => names.map(topicKey))),
  };
}

/** The further pieces that these link, and those that they link in turn. */
function findLinked(pieces: Pieces, written: readonly Piece[]): Piece[] {
  const reached = new Set(written);
  const count = reached.size;
  for (const piece of reached) {
    for (const { article, words } of linksOf(piece)) {
      const target = pieces.follow(article, words);
      if (target) reached.add(target);
    }
  }
  return [...reached].slice(count);
}
