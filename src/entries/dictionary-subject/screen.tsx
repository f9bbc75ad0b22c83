import { type ReactNode, useCallback } from "react";
import { firstParam, useLocalSearchParams } from "../../platform/router/hooks";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { DetailHeaderTitle, EntryHeader } from "../common/header";
import { EntryMessage } from "../common/message";
import { EntryScroller } from "../common/scroller";
import { type EntryLoadTexts, entryOf, useEntryLoad } from "../common/use-entry-load";
import { EntryWait } from "../common/wait";
import { SubjectBody } from "./body";
import { readSubjectPage } from "./model/subject-page";
import { parseTabKey } from "./model/tabs";

const TEXTS: EntryLoadTexts = {
  notFound: { title: "Entry not found.", body: "Try another Dictionary result." },
  failure: "Something went wrong loading this entry.",
};

const FILL: Style = { flex: 1 };
const MIDDLE: Style = { flexGrow: 1, alignItems: "center", justifyContent: "center" };

/** The page of a person, a place or anything else that the dictionary knows. */
export function DictionarySubjectScreen(): ReactNode {
  const params = useLocalSearchParams();
  const subjectId = firstParam(params, "subjectId");
  const load = useEntryLoad(
    useCallback(() => (subjectId ? readSubjectPage(subjectId) : null), [subjectId]),
    TEXTS,
  );
  const bundle = entryOf(load);
  return (
    <View testID="dictionary-subject-detail" style={FILL}>
      <EntryHeader testID="dictionary-subject-route-header" backTestID="dictionary-subject-back">
        <DetailHeaderTitle title={bundle?.subject.title ?? "Dictionary"} />
      </EntryHeader>
      {bundle ? (
        <SubjectBody key={subjectId} bundle={bundle} tab={parseTabKey(firstParam(params, "tab"))} />
      ) : (
        <EntryScroller contentContainerStyle={MIDDLE}>
          {"message" in load ? <EntryMessage {...load.message} /> : <EntryWait />}
        </EntryScroller>
      )}
    </View>
  );
}
