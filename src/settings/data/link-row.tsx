import { ExternalLink, type LucideIcon } from "lucide-react";
import type { ComponentProps, ReactNode } from "react";
import { showAlert } from "../../platform/system/alerts";
import { openLink } from "../../platform/system/links";
import { Icon } from "../../platform/view/icon";
import { SettingsActionRow } from "../primitives/action-row";
import { withoutScheme } from "./model/pack-texts";

interface LinkRowProps
  extends Pick<
    ComponentProps<typeof SettingsActionRow>,
    "title" | "detail" | "meta" | "divider" | "testID"
  > {
  readonly glyph: LucideIcon;
  readonly address: string;
}

/** A row that opens a page outside the app. */
export function LinkRow({ glyph, address, ...row }: LinkRowProps): ReactNode {
  return (
    <SettingsActionRow
      {...row}
      icon={<Icon glyph={glyph} size={18} />}
      trailing={<Icon glyph={ExternalLink} size={16} />}
      onPress={() => void openPage(address)}
    />
  );
}

async function openPage(address: string): Promise<void> {
  if (await openLink(address).catch(() => false)) return;
  showAlert({
    title: "Unable to open link",
    message: `Open ${withoutScheme(address)} in your browser.`,
  });
}
