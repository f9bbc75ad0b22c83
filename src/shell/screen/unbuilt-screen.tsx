import type { ReactNode } from "react";
import { useRootDockDeclaration } from "../../ui/dock/use-dock-declaration";
import { buildPrimaryTabHref, type PrimaryTabKey } from "../tabs/primary-tabs";
import { MessagePage } from "./message-page";
import { MobileScreenShell } from "./screen-shell";

interface UnbuiltScreenProps {
  readonly title: string;
  /** Says plainly that there is nothing here yet. */
  readonly sentence: string;
  readonly tab?: PrimaryTabKey;
}

/** Stands where a screen will be. */
export function UnbuiltScreen({ title, sentence, tab }: UnbuiltScreenProps): ReactNode {
  const page = <MessagePage testID="unbuilt-screen" title={title} sentence={sentence} />;
  return tab ? <UnbuiltTab tab={tab}>{page}</UnbuiltTab> : page;
}

function UnbuiltTab(props: { readonly tab: PrimaryTabKey; readonly children: ReactNode }) {
  useRootDockDeclaration(buildPrimaryTabHref(props.tab));
  return (
    <MobileScreenShell activeTab={props.tab} scrollable={false}>
      {props.children}
    </MobileScreenShell>
  );
}
