import {
  type BibleChapterResponse,
  BibleChapterResponseSchema,
} from "../../contracts/scripture-chapter";
import {
  type CrossRefContextResponse,
  CrossRefContextResponseSchema,
  type DictionaryContextResponse,
  DictionaryContextResponseSchema,
  type LexiconContextResponse,
  LexiconContextResponseSchema,
} from "../../contracts/study-contexts";
import {
  type TranslationChapterRequestInput,
  TranslationChapterRequestSchema,
  type TranslationChapterResponse,
  TranslationChapterResponseSchema,
  type TranslationPassageRequestInput,
  TranslationPassageRequestSchema,
  type TranslationPassageResponse,
  TranslationPassageResponseSchema,
  type TranslationRuntimePolicyResponse,
  TranslationRuntimePolicyResponseSchema,
} from "../../contracts/translation-messages";
import type { ChapterLocation } from "../books";
import { type ApiRequestOptions, apiRequest } from "./api-request";

interface ChapterContextsRequest extends ChapterLocation {
  readonly type: string;
}

type ChapterContexts = LexiconContextResponse | CrossRefContextResponse | DictionaryContextResponse;

export async function fetchBibleChapter(
  { book, chapter }: ChapterLocation,
  options: ApiRequestOptions,
): Promise<BibleChapterResponse> {
  const query = new URLSearchParams({ book, chapter: String(chapter) });
  const reply = await apiRequest(`/api/v1/bible/verses?${query}`, { method: "GET" }, options);
  const result = BibleChapterResponseSchema.safeParse(reply);
  if (!result.success) throw new Error("Invalid bible chapter response");
  return result.data;
}

export async function fetchChapterContexts(
  { book, chapter, type }: ChapterContextsRequest,
  options: ApiRequestOptions,
): Promise<ChapterContexts> {
  const query = new URLSearchParams({ book, chapter: String(chapter), type });
  const reply = await apiRequest(`/api/v1/bible/contexts?${query}`, { method: "GET" }, options);
  const result = parseContexts(type, reply);
  if (!result.success) throw new Error(`Invalid ${type} context response`);
  return result.data;
}

export async function fetchTranslationChapter(
  request: TranslationChapterRequestInput,
  options: ApiRequestOptions,
): Promise<TranslationChapterResponse> {
  const body = TranslationChapterRequestSchema.parse(request);
  const reply = await post("/api/v1/translations/chapter", body, options);
  return TranslationChapterResponseSchema.parse(reply);
}

export async function fetchTranslationPassage(
  request: TranslationPassageRequestInput,
  options: ApiRequestOptions,
): Promise<TranslationPassageResponse> {
  const body = TranslationPassageRequestSchema.parse(request);
  const reply = await post("/api/v1/translations/passage", body, options);
  return TranslationPassageResponseSchema.parse(reply);
}

export async function fetchTranslationRuntimePolicy(
  options: ApiRequestOptions,
): Promise<TranslationRuntimePolicyResponse> {
  const reply = await apiRequest("/api/v1/translations/policy", { method: "GET" }, options);
  return TranslationRuntimePolicyResponseSchema.parse(reply);
}

function parseContexts(type: string, reply: unknown) {
  switch (type) {
    case "lexicon":
      return LexiconContextResponseSchema.safeParse(reply);
    case "crossRef":
      return CrossRefContextResponseSchema.safeParse(reply);
    case "dictionary":
      return DictionaryContextResponseSchema.safeParse(reply);
    default:
      throw new Error(`Unsupported context type: ${type}`);
  }
}

function post(path: string, body: object, options: ApiRequestOptions): Promise<unknown> {
  return apiRequest(path, { method: "POST", body: JSON.stringify(body) }, options);
}
