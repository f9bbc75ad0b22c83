import type { ReactNode } from "react";
import { useRegisterPrimaryTabNavigation } from "../tabs/primary-tab-provider";
import type { PrimaryTab } from "../tabs/primary-tabs";
import { MessagePage } from "./message-page";

interface UnbuiltScreenProps {
  readonly title: string;
  /** Says plainly that there is nothing here yet. */
  readonly sentence: string;
  readonly tab?: PrimaryTab | undefined;
}

/** Stands where a screen will be. */
export function UnbuiltScreen({ title, sentence, tab }: UnbuiltScreenProps): ReactNode {
  useRegisterPrimaryTabNavigation(tab ?? null);
  return <MessagePage testID="unbuilt-screen" title={title} sentence={sentence} />;
}
