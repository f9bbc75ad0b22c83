import type { ResourceEntry } from "../../../src/contracts/resource";
import { truncateText } from "../../../src/core/text";
import { toParagraphs, toPlainText } from "./article-text";
import { type EastonArticle, type EastonItem, naturalTerm } from "./easton";
import { capitalise } from "./naming";

export const EASTON = "Easton’s Bible Dictionary";

/** An article as the dictionary lists it: the parts that speak of one subject. */
export interface ArticleResource {
  readonly id: string;
  readonly articleId: string;
  readonly title: string;
  readonly summary: string;
  readonly html: string;
}

const MAX_SUMMARY = 260;
const MIN_SUMMARY = 70;

/** The part about a person or place, after what the article says of the name. */
export function describeItem(item: EastonItem, article: EastonArticle): ArticleResource {
  const [first] = article.items;
  const name = first && first !== item && first.number === 0 ? toParagraphs(first.text) : [];
  const intro = name.length === 1 ? name : [];
  const paragraphs = [...intro, ...toParagraphs(item.text)];
  const articleId = item.number === 0 ? article.id : `${article.id}.${item.number}`;
  return {
    id: `easton:${articleId}`,
    articleId,
    title: naturalTerm(article.term),
    summary: summarize(item.text),
    html: paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join(""),
  };
}

/** A whole article, or what is left of one whose other parts speak of people and places. */
export function describeArticle(article: EastonArticle): ArticleResource {
  const [first] = article.items;
  const parts = article.items.filter((item) => item.number > 0);
  const opening = article.items.filter((item) => item.number === 0);
  const list = parts.map((item) => `<li>${toParagraphs(item.text).join(" ")}</li>`).join("");
  const text = article.items.map((item) => item.text).join(" ");
  const articleId = opening.length > 0 ? article.id : `${article.id}.parts`;
  return {
    id: `easton:${articleId}`,
    articleId,
    title: naturalTerm(article.term),
    summary: summarize(toPlainText(first?.text ?? "").length < MIN_SUMMARY ? text : first?.text),
    html: [
      ...opening.flatMap((item) => toParagraphs(item.text)).map((html) => `<p>${html}</p>`),
      list && `<ol>${list}</ol>`,
    ].join(""),
  };
}

export function toResourceEntry(
  article: ArticleResource,
  linkedEntityIds: readonly string[],
): ResourceEntry {
  const [primaryEntityId] = linkedEntityIds;
  return {
    id: article.id,
    articleId: article.articleId,
    resourceKind: "dictionary",
    resourceCode: EASTON,
    title: article.title,
    summary: article.summary,
    bodyHtml: article.html,
    ...(primaryEntityId !== undefined && { primaryEntityId }),
    sourceLookupKeys: [`${EASTON}:reference:${article.articleId}`.toLowerCase()],
    linkedEntityIds: [...linkedEntityIds],
    sourceAttribution: [{ source: EASTON, articleTitle: article.title }],
  };
}

/** The first sentence, or two when it is short, without references and notes on the Hebrew. */
function summarize(text = ""): string {
  const plain = toPlainText(text)
    .replace(/\s*\((?:q\.v\.|[^()]*\d[^()]*)\)/gu, "")
    .replace(/^\([^()]*\)/u, "")
    .replace(/^[^\p{L}\p{N}“‘]+/u, "")
    .replace(/\s+([.,;:])/gu, "$1")
    .replace(/,,/gu, ",")
    .trim();
  const sentences = plain.match(/.+?[.!?]”?(?=\s+[“‘(]?\p{Lu}|$)/gu) ?? [plain];
  let summary = "";
  for (const sentence of sentences) {
    summary += sentence;
    if (summary.length >= MIN_SUMMARY) break;
  }
  return truncateText(capitalise(summary), MAX_SUMMARY);
}
