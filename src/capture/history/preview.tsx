import type { ReactNode } from "react";
import type { Annotation } from "../../contracts/annotation";
import { readableReference } from "../../core/books";
import { formatEditedDateLabel } from "../../core/dates";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { getAnnotationQuotePreview } from "../../storage/display/annotation-text";
import { formatAnnotationSourceLine } from "../../storage/display/source-context";
import { SheetPrimaryActionButton } from "../../ui/sheets/primary-action-button";
import { createThemedStyles } from "../../ui/theme/live-styles";

interface ContextHistoryPreviewProps {
  readonly annotation: Annotation;
  readonly onOpenAnnotation: (annotation: Annotation) => void;
}

export function ContextHistoryPreview(props: ContextHistoryPreviewProps): ReactNode {
  const { annotation, onOpenAnnotation } = props;
  const sourceLine = formatAnnotationSourceLine(annotation.sourceContext);
  const quote = getAnnotationQuotePreview(annotation);
  const text = annotation.text.trim();
  return (
    <View style={styles.preview}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.reference}>
          {readableReference(annotation.verseReference)}
        </Text>
        <Text style={styles.date}>{formatEditedDateLabel(annotation.updatedAt)}</Text>
      </View>
      {sourceLine && <Text style={styles.source}>{sourceLine}</Text>}
      {quote && <Text style={styles.quote}>“{quote}”</Text>}
      {text && (
        <Text selectable style={styles.text}>
          {text}
        </Text>
      )}
      <SheetPrimaryActionButton
        label="Open annotation"
        onPress={() => onOpenAnnotation(annotation)}
      />
    </View>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  preview: { gap: 16, paddingBottom: 20, fontFamily: fonts.sans, color: colors.textMuted },
  head: { flexDirection: "row", alignItems: "baseline", gap: 12 },
  reference: {
    flex: 1,
    fontSize: 12,
    fontWeight: 700,
    letterSpacing: 0.65,
    textTransform: "uppercase",
    color: colors.accentInk,
  },
  date: { fontSize: 11 },
  source: { fontSize: 12, fontWeight: 600 },
  quote: {
    fontFamily: fonts.readingItalic,
    fontSize: 19,
    lineHeight: 29,
    color: colors.textBody,
  },
  text: { fontFamily: fonts.reading, fontSize: 20, lineHeight: 30, color: colors.text },
}));
