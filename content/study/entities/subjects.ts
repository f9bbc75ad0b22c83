import type { DictionarySubject } from "../../../src/contracts/dictionary-subject";
import type { DictionarySubjectFamily } from "../../../src/contracts/entity";
import type { Bible } from "../../pipeline/types";
import type { EastonArticle, EastonItem } from "./easton";
import type { Entity } from "./entities";
import type { IdMaker } from "./ids";
import { findKeyPassages } from "./key-passages";
import { type Mentions, plainName } from "./mentions";
import type { Place } from "./places";
import { type ArticleResource, describeArticle, describeItem, EASTON } from "./resources";
import type { Topic } from "./topics";

/** An entry of the dictionary with the verses it belongs to. */
export interface Subject {
  readonly record: DictionarySubject;
  /** Families under which it is found; the record's own first. */
  readonly families: readonly DictionarySubjectFamily[];
  readonly entity: Entity | null;
  readonly articles: readonly ArticleResource[];
  readonly verses: readonly string[];
  readonly mentions: Mentions;
}

interface SubjectInput {
  readonly bible: Bible;
  readonly entities: readonly Entity[];
  readonly topics: readonly Topic[];
  readonly articles: readonly EastonArticle[];
  /** Ids of the entities that have relatives. */
  readonly related: ReadonlySet<string>;
  readonly makeId: IdMaker;
}

export function buildSubjects(input: SubjectInput): Subject[] {
  const articleOf = new Map(
    input.articles.flatMap((article) => article.items.map((item) => [item, article] as const)),
  );
  const describe = (item: EastonItem): ArticleResource[] => {
    const article = articleOf.get(item);
    return article ? [describeItem(item, article)] : [];
  };
  const { adopted, free } = adoptArticles(input.bible, input.entities, input.topics);
  return [
    ...input.entities.map((entity) =>
      buildEntitySubject(input, entity, [
        ...entity.articles.flatMap(describe),
        ...(adopted.get(entity) ?? []).map((topic) => describeArticle(topic.article)),
      ]),
    ),
    ...free.map((topic) => buildTopicSubject(input, topic)),
  ];
}

/**
 * What is left of an article under a person's or place's name belongs to the best known bearer,
 * unless the name is also a common word: Iron is a town, and a metal.
 */
function adoptArticles(bible: Bible, entities: readonly Entity[], topics: readonly Topic[]) {
  const words = new Set<string>();
  for (const { text } of bible.verses.values()) {
    for (const word of text.match(/(?<![\p{L}])\p{Ll}+/gu) ?? []) words.add(word);
  }
  const bearers = new Map<string, Entity>();
  for (const entity of entities) {
    const name = plainName(entity.title);
    const other = bearers.get(name);
    if (!other || entity.verses.length > other.verses.length) bearers.set(name, entity);
  }
  const adopted = new Map<Entity, Topic[]>();
  const free: Topic[] = [];
  for (const topic of topics) {
    const bearer = bearers.get(topic.title);
    if (topic.family !== "topic" || !bearer || words.has(topic.title.toLowerCase())) {
      free.push(topic);
    } else {
      adopted.set(bearer, [...(adopted.get(bearer) ?? []), topic]);
    }
  }
  return { adopted, free };
}

/** "1 Chr. 6:44." says less than the bare facts. */
const ONLY_REFERENCES = /^(?:(?:\d )?\p{L}+\.? \d+:[\d, -]+[;.]? ?)+$/u;

function buildEntitySubject(
  { bible, related }: SubjectInput,
  entity: Entity,
  articles: readonly ArticleResource[],
): Subject {
  const { id, family, title, alternateLabels, subtypes, verses, mentions, source } = entity;
  const [first] = articles;
  const lead = first && !ONLY_REFERENCES.test(first.summary) ? first : undefined;
  const usesArticle = entity.authoredSummary === null && lead !== undefined;
  const keyPassages = findKeyPassages(bible, source.kind === "event" ? source.row.verses : verses);
  const geography = source.kind === "place" ? locate(id, source.row) : null;
  const record: DictionarySubject = {
    id,
    entityId: id,
    family,
    title,
    summary: entity.authoredSummary ?? lead?.summary ?? entity.factSummary,
    summarySource: usesArticle
      ? { kind: "dictionary", resourceId: lead.id, articleId: lead.articleId }
      : { kind: "entity", entityId: id },
    alternateLabels: [...alternateLabels],
    subtypes: [...subtypes],
    ...(source.kind === "person" && family === "person" && { gender: source.row.gender }),
    keyPassages,
    resources: listResources(articles),
    ...(geography && { geography }),
    capabilities: {
      familyTree: related.has(id),
      atlas: geography !== null,
      keyPassages: keyPassages.length > 0,
      profile: false,
      dictionary: articles.length > 0,
    },
    stats: {
      // An event is told in passages; its verses would outnumber those that name a person.
      referenceCount: source.kind === "event" ? keyPassages.length : verses.length,
      profileCount: 0,
      dictionaryCount: articles.length,
    },
    sourceAttribution: [
      { source: "Theographic Bible Metadata" },
      ...(articles.length > 0 ? [{ source: EASTON }] : []),
      ...(entity.authoredSummary !== null ? [{ source: "Selvandrine" }] : []),
    ],
  };
  // Whoever looks for him among people or among deities finds him.
  const families: DictionarySubjectFamily[] =
    id === "person:Jesus" ? ["person", "deity"] : [family];
  return { record, families, entity, articles, verses, mentions };
}

function buildTopicSubject({ bible, makeId }: SubjectInput, topic: Topic): Subject {
  const article = describeArticle(topic.article);
  const { family, title, alternateLabels, verses } = topic;
  const keyPassages = findKeyPassages(bible, verses);
  const record: DictionarySubject = {
    id: makeId(family, title),
    family,
    title,
    summary: article.summary,
    summarySource: { kind: "dictionary", resourceId: article.id, articleId: article.articleId },
    alternateLabels: [...alternateLabels],
    subtypes: [],
    keyPassages,
    resources: listResources([article]),
    capabilities: {
      familyTree: false,
      atlas: false,
      keyPassages: keyPassages.length > 0,
      profile: false,
      dictionary: true,
    },
    stats: { referenceCount: verses.length, profileCount: 0, dictionaryCount: 1 },
    sourceAttribution: [{ source: EASTON, articleTitle: article.title }],
  };
  const mentions: Mentions = new Map();
  return { record, families: [family], entity: null, articles: [article], verses, mentions };
}

function listResources(articles: readonly ArticleResource[]): DictionarySubject["resources"] {
  return articles.map(({ id, articleId, title }, orderIndex) => ({
    resourceId: id,
    articleId,
    resourceCode: EASTON,
    title,
    kind: "dictionary",
    orderIndex,
    isLead: orderIndex === 0,
  }));
}

function locate(id: string, { position }: Place): DictionarySubject["geography"] | null {
  if (position === null) return null;
  return {
    atlasPlaceId: id,
    representativePoint: [position.point[0], position.point[1]],
    geometryKind: "point",
    geometryConfidence: position.confidence,
    matchMethod: "canonical-entity-link",
  };
}
