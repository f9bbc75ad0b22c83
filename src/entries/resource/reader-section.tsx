import { type ReactNode, type Ref, useMemo } from "react";
import { buildRichDocument } from "../../core/rich-document/build";
import { joinMetaLine } from "../../core/text";
import { LongFormRichDocument } from "../../longform/document";
import type { CaptureSection } from "../../longform/model/selection";
import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { Text } from "../../platform/view/text";
import type { ViewHandle } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { DETAIL_COUNT } from "../../ui/rich-text/detail-type";
import { createThemedStyles } from "../../ui/theme/live-styles";
import type { EntryCapture } from "../capture/use-entry-capture";
import { toCaptureSection } from "./model/guide-capture";
import {
  formatLongFormSectionNumber,
  formatLongFormSectionReadTime,
  type LongFormEntrySection,
} from "./model/long-form-entry";

interface LongFormSectionProps {
  readonly section: LongFormEntrySection;
  readonly showsDivider: boolean;
  readonly capture: EntryCapture;
  readonly viewRef: Ref<ViewHandle>;
}

export function LongFormSection(props: LongFormSectionProps): ReactNode {
  const { section, capture } = props;
  const { order, title, html, text, estimatedReadMinutes } = section;
  return (
    <View style={props.showsDivider && styles.divided}>
      <View viewRef={props.viewRef} style={styles.section}>
        <Text style={styles.meta}>
          {joinMetaLine([
            formatLongFormSectionNumber(order),
            formatLongFormSectionReadTime(estimatedReadMinutes),
          ])}
        </Text>
        <Text heading={2} style={styles.title}>
          {title}
        </Text>
        <SectionText
          html={html}
          text={text}
          section={toCaptureSection(section)}
          capture={capture}
        />
      </View>
    </View>
  );
}

interface SectionTextProps {
  readonly html: string | undefined;
  readonly text: string | undefined;
  readonly section: CaptureSection;
  readonly capture: EntryCapture;
}

export function SectionText({ html, text, section, capture }: SectionTextProps): ReactNode {
  const document = useMemo(() => buildRichDocument({ html, text }), [html, text]);
  return (
    <LongFormRichDocument
      {...capture.markSentences(section)}
      document={document}
      links={capture.text.links}
    />
  );
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  divided: { paddingTop: 26, borderTop: `${HAIRLINE_WIDTH}px solid ${colors.border}` },
  section: { gap: 8 },
  meta: { ...DETAIL_COUNT, fontFamily: fonts.sans, color: colors.accentInk },
  title: { fontFamily: fonts.serif, fontSize: 22, lineHeight: 28, color: colors.text },
}));
