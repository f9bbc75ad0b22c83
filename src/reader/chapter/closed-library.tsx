import type { ReactNode } from "react";
import { explainStartFailure } from "../../platform/start-failure";
import { reloadPage } from "../../platform/system/page";
import { MessagePage } from "../../shell/screen/message-page";

/** The start failed, and only the next one tries again. */
export function ClosedLibrary({ reason }: { readonly reason: string }): ReactNode {
  return (
    <MessagePage
      testID="closed-library"
      title="The library did not open"
      sentence={explain(reason)}
      action={{ label: "Try again", run: reloadPage }}
    />
  );
}

// What the browsers and the download say when the network fails.
const UNREACHABLE = /fetch|network|load failed|download|stalled/i;

function explain(reason: string): string {
  if (UNREACHABLE.test(reason)) {
    return "The text of the Bible is fetched once, before the first reading. Please check the connection.";
  }
  const failure = explainStartFailure(reason);
  return failure.kind === "did-not-start" ? reason : failure.sentence;
}
