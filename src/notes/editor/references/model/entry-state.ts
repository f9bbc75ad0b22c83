import { getActiveMentionQuery, getActiveSlashQuery } from "../../../model/mentions/active-query";
import { filterReferenceBooks } from "../../../model/mentions/entry-draft";
import {
  buildMentionSuggestions,
  buildSlashSuggestions,
  type EditorSuggestion,
} from "../../../model/mentions/suggestions";
import type { NoteEditorChromeContext } from "../../composer/model/chrome-state";
import { projectReferencePopup } from "./popup";
import type {
  ExpandedVerseSelection,
  ReferencePopupProjection,
  ReferencePopupState,
} from "./popup-types";

interface TypedQueries {
  readonly activeSlashQuery: string | null;
  /** The mention as the text has it. */
  readonly externalMentionQuery: string | null;
}

/** What the composer shows of the mention or the command that is being typed. */
export interface NoteReferenceState extends TypedQueries {
  /** The mention as the popup has it, which leads the text while a rewrite is on its way. */
  readonly activeMentionQuery: string | null;
  readonly isMentionTriggerActive: boolean;
  readonly mentionSuggestions: readonly EditorSuggestion[];
  readonly slashSuggestions: readonly EditorSuggestion[];
  readonly activeComposerSuggestions: readonly EditorSuggestion[];
  /** What Return takes: the lit command or book, or the reference that is complete. */
  readonly primaryComposerSuggestion: EditorSuggestion | null;
  readonly primaryMentionReference: string | null;
  readonly referenceResolutionPhase: NoteEditorChromeContext["referenceResolutionPhase"];
  readonly mentionPreview: string | null;
  readonly mentionPreviewDisplayedTranslation: string | null;
  readonly isMentionPreviewLoading: boolean;
  readonly translationNotice: string | null;
  readonly expandedVerseSelection: ExpandedVerseSelection | null;
  readonly referencePopup: ReferencePopupProjection;
  readonly selectedTranslation: string;
}

export function readTypedQueries(content: string, caret: number): TypedQueries {
  const activeSlashQuery = getActiveSlashQuery(content, caret);
  const query = activeSlashQuery === null ? getActiveMentionQuery(content, caret) : null;
  return { activeSlashQuery, externalMentionQuery: query };
}

export function deriveNoteReferenceState(
  queries: TypedQueries,
  popup: ReferencePopupState,
): NoteReferenceState {
  const { preview, range, selectedTranslation } = popup;
  const isMentionTriggerActive = popup.state !== "closed" && queries.activeSlashQuery === null;
  const activeMentionQuery = isMentionTriggerActive ? popup.query : null;
  const slashSuggestions = buildSlashSuggestions(queries.activeSlashQuery);
  const mentionSuggestions = buildMentionSuggestions(activeMentionQuery);
  const suggestions = slashSuggestions.length > 0 ? slashSuggestions : mentionSuggestions;
  const isMentionPreviewLoading = popup.state === "preview.loading";
  return {
    ...queries,
    activeMentionQuery,
    isMentionTriggerActive,
    mentionSuggestions,
    slashSuggestions,
    activeComposerSuggestions: suggestions,
    primaryComposerSuggestion: findPrimarySuggestion(suggestions, popup),
    primaryMentionReference:
      mentionSuggestions.find(({ kind }) => kind === "reference")?.reference ?? null,
    referenceResolutionPhase: isMentionTriggerActive ? resolvePhase(popup, suggestions) : "idle",
    mentionPreview: preview?.text ?? null,
    mentionPreviewDisplayedTranslation:
      preview?.displayedTranslation ?? (isMentionPreviewLoading ? selectedTranslation : null),
    isMentionPreviewLoading,
    translationNotice: preview?.notice ?? range?.notice ?? null,
    expandedVerseSelection: range,
    referencePopup: projectReferencePopup(popup),
    selectedTranslation,
  };
}

/** Never a guess: a chapter or a verse is typed or tapped, and a lone digit names no book. */
function findPrimarySuggestion(
  suggestions: readonly EditorSuggestion[],
  { range, draft, historyMode, testamentFilter }: ReferencePopupState,
): EditorSuggestion | null {
  const [first = null] = suggestions;
  if (range || first?.kind === "command") return range ? null : first;
  if (draft?.stage === "resolved") return first;
  if (draft?.stage !== "book" || historyMode || !/\p{L}/u.test(draft.bookQuery)) return null;
  const [topBook] = filterReferenceBooks(draft.bookQuery, testamentFilter);
  return suggestions.find(({ kind, label }) => kind === "book" && label === topBook) ?? null;
}

function resolvePhase(
  { state, range, query }: ReferencePopupState,
  suggestions: readonly EditorSuggestion[],
): NoteReferenceState["referenceResolutionPhase"] {
  if (range) return "idle";
  if (state === "preview.loading") return "loading";
  if (state === "preview.error") return "error";
  if (suggestions.filter(({ kind }) => kind === "reference").length > 1) return "disambiguating";
  return suggestions.length === 0 && (query ?? "").trim().length >= 2 ? "empty" : "idle";
}
