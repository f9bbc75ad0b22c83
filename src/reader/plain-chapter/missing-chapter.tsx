import type { ReactNode } from "react";
import { router } from "../../platform/router/router";
import { MessagePage } from "../../shell/screen/message-page";

export function MissingChapter({ reason }: { readonly reason: string }): ReactNode {
  return (
    <MessagePage
      testID="missing-chapter"
      title="No text here"
      sentence={reason}
      action={{ label: "Choose another chapter", run: () => router.push("/bible/library") }}
    />
  );
}
