import { ChevronDown, Settings } from "lucide-react";
import type { ReactNode } from "react";
import { router } from "../../platform/router/router";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { SelvaSheetMastheadAction } from "../../ui/sheets/chrome-button";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { colors } from "../../ui/theme/theme";
import { DetailHeaderTitle, EntryHeader } from "../common/header";
import {
  formatLongFormSectionNumber,
  type LongFormEntry,
  type LongFormEntrySection,
} from "./model/long-form-entry";

interface ReaderHeaderProps {
  readonly entry: LongFormEntry;
  readonly current: LongFormEntrySection | null;
  readonly onOpenOutline: () => void;
}

/** Names the section that is being read, and opens the outline. */
export function ReaderHeader({ entry, current, onOpenOutline }: ReaderHeaderProps): ReactNode {
  const title = current
    ? `${formatLongFormSectionNumber(current.order)} · ${current.title}`
    : entry.title;
  const settings = (
    <SelvaSheetMastheadAction
      accessibilityLabel="Open app settings"
      onPress={() => router.push("/settings")}
    >
      <Icon glyph={Settings} size={17} strokeWidth={1.9} color={colors.textMuted} />
    </SelvaSheetMastheadAction>
  );
  return (
    <EntryHeader trailing={settings}>
      {entry.sections.length === 0 ? (
        <DetailHeaderTitle title={title} />
      ) : (
        <Pressable
          accessibilityLabel="Open outline"
          accessibilityValue={title}
          onPress={onOpenOutline}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <DetailHeaderTitle title={title} />
          <Icon glyph={ChevronDown} size={15} color={colors.textMuted} />
        </Pressable>
      )}
    </EntryHeader>
  );
}

const styles = createThemedStyles(() => ({
  button: {
    maxWidth: "100%",
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    borderRadius: 10,
  },
  pressed: { opacity: 0.6 },
}));
