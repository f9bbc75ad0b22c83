import { useEffect, useRef, useState } from "react";
import { afterDelay, whenIdle } from "../../platform/system/schedule";
import {
  isNavigationOnlyQuery,
  resolveScriptureCommandSurfaceResults,
  type ScriptureCommandSurfaceQuery,
  type ScriptureCommandSurfaceResults,
} from "../model/resolve";
import { prepareVerseSearch } from "../model/verse-search";

export interface Answer {
  readonly request: ScriptureCommandSurfaceQuery;
  /** Null when the search failed. */
  readonly results: ScriptureCommandSurfaceResults | null;
}

const TYPING_PAUSE_MS = 120;

/**
 * The newest answer, which is that of an earlier request while a person is still typing. A place is
 * answered within its key and a text after a pause; `answerNow` does not wait for that.
 */
export function useAnswer(
  request: ScriptureCommandSurfaceQuery,
): [Answer, answerNow: () => Answer] {
  const [answer, setAnswer] = useState(() => ask(request));
  const lastQuery = useRef(request.query);
  const isAnswered = answer.request === request;

  useEffect(() => {
    const isTyped = request.query !== lastQuery.current;
    lastQuery.current = request.query;
    if (isAnswered) return;
    const run = () => setAnswer(ask(request));
    if (isTyped && !attempt(() => isNavigationOnlyQuery(request))) {
      return afterDelay(TYPING_PAUSE_MS, run);
    }
    run();
  }, [request, isAnswered]);

  const answerNow = () => {
    const current = isAnswered ? answer : ask(request);
    setAnswer(current);
    return current;
  };
  return [answer, answerNow];
}

/** Reads the vocabulary in a quiet moment, once the sheet has come to rest. */
export function useSearchPreparation(isWanted: boolean): void {
  useEffect(() => (isWanted ? whenIdle(() => attempt(prepareVerseSearch)) : undefined), [isWanted]);
}

function ask(request: ScriptureCommandSurfaceQuery): Answer {
  return { request, results: attempt(() => resolveScriptureCommandSurfaceResults(request)) };
}

/** A damaged library must not take the reader down with the search. */
function attempt<T>(read: () => T): T | null {
  try {
    return read();
  } catch (error) {
    console.warn("[search] The verses could not be searched:", error);
    return null;
  }
}
